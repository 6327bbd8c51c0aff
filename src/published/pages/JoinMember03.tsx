/*
 * Confirms a finished sign-up and offers two next steps, registering a child or looking for places
 * nearby. The title drops its bottom margin because the surrounding box already puts a gap of 12
 * between its items.
 */
import { Page, Spacer } from '../kit/Page';
import { Box, Pic, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { Bubble } from '../kit/joining';

export default function JoinMember03() {
  return (
    <Page padded>
      <Box style={{ alignItems: 'center', gap: 12, paddingTop: 80 }}>
        <Pic name="img_joinfin" />
        <Words look={['tit', 'bold']} style={{ marginBottom: 0 }}>
          회원가입 완료!
        </Words>
        <Words look={['h2n', 'textGray8']}>옐루옐루 회원이 되신것을 환영해요.</Words>
        <Link look="h2">메인으로</Link>
      </Box>
      <Spacer />
      <Bubble>자녀 등록하고 다양한 혜택을 받아보세요!</Bubble>
      <FullButton kind="main" label="자녀 등록" style={{ marginBottom: 10 }} />
      <FullButton kind="borderG" label="내 주변 옐루 찾아보기" />
    </Page>
  );
}
