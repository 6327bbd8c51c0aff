/*
 * Confirms that the password was reset and leads to the login. The title is a string expression
 * because JSX text would fold its line break into a space. Negative margins shift the character to
 * the right and 12 down towards the button.
 */
import { Page } from '../kit/Page';
import { Box, Pic, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';

export default function JoinMember10() {
  return (
    <Page padded>
      <Box look="center" style={{ flexGrow: 1, gap: 20, paddingTop: 60 }}>
        <Box look={['btnActive', 'center']} style={{ width: 76, height: 76, borderRadius: 38 }}>
          <Pic name="ic_check_on_10" />
        </Box>
        <Words look={['tit', 'title']} style={{ textAlign: 'center' }}>
          {'비밀번호 재설정이\n완료되었습니다.'}
        </Words>
      </Box>
      <Pic name="img_character" style={{ alignSelf: 'flex-end', marginRight: -10, marginBottom: -12 }} />
      <FullButton kind="main" label="로그인" />
    </Page>
  );
}
