/*
 * Explains what a member loses by leaving and asks for confirmation, with a check mark above the
 * leave button. The button is fixed to its disable kind; the check row is not linked to it.
 */
import { Page, Spacer } from '../kit/Page';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { CheckMark } from '../kit/marks';

/**
 * The picture is clipped to a circle: the radius of 70 is half the 140 side, and the hidden
 * overflow cuts the corners.
 */
export default function Withdrawal01_1() {
  return (
    <Page padded>
      <Box style={{ alignItems: 'center', gap: 24, paddingTop: 60 }}>
        <Box look={['center', 'bgGrayF']} style={{ width: 140, height: 140, overflow: 'hidden', borderRadius: 70 }}>
          <Pic name="img_withdrawal" />
        </Box>
        <Words look="large" style={{ textAlign: 'center' }}>
          {
            '회원 탈퇴를 하시면 더 이상 옐루옐루 회원만의\n특별한 혜택을 APP에서 받으실 수 없습니다.\n회원 탈퇴를 하시겠습니까?'
          }
        </Words>
      </Box>
      <Spacer />
      <Tap row look={['asCenter', 'mB20']}>
        <CheckMark />
        <Words look="textGrayA">내용을 확인했습니다.</Words>
      </Tap>
      <FullButton kind="disable" label="탈퇴하기" />
    </Page>
  );
}
