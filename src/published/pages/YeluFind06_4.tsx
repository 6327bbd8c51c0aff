/*
 * Draws a dialog saying that no teacher is available, with a customer-centre call button and a
 * confirm button, over a dimmed full-screen backdrop.
 */
import { Box, Tap, Words } from '../kit/basics';

/**
 * overflow hidden on the card clips the square confirm button to the rounded bottom corners. The
 * dimming is in the backdrop's colour, not its opacity, so the card itself stays opaque.
 */
export default function YeluFind06_4() {
  return (
    <Box style={{ flex: 1, padding: 20, backgroundColor: 'rgba(0,0,0,0.6)' }}>
      <Box look="bgWhite" style={{ overflow: 'hidden', borderRadius: 6, boxShadow: '0 0 8px rgba(0, 0, 0, 0.16)' }}>
        <Box style={{ alignItems: 'center', gap: 20, paddingVertical: 30, paddingHorizontal: 10 }}>
          <Words look="large" style={{ textAlign: 'center' }}>
            {'예약가능한 선생님이 없어요\n수업장소를 변경해서 다시 선택해주세요'}
          </Words>
          <Words look={['small', 'textGray8']} style={{ textAlign: 'center' }}>
            {'만약 찾으시는 수업이 없으실 경우,\n1588-0000 로 문의해주시면\n매칭될 수 있도록 도와드리겠습니다.'}
          </Words>
          <Tap look={['btnRound', 'bgMain', 'center']} style={{ height: 33 }}>
            <Words look={['font12', 'textWhite']}>고객센터 전화하기</Words>
          </Tap>
        </Box>
        <Tap look={['btnFull', 'bgBlack']}>
          <Words look={['h2n', 'textWhite']}>확인</Words>
        </Tap>
      </Box>
    </Box>
  );
}
