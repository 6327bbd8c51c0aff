/*
 * Renders a static list of customer inquiries with a button above it for asking a new one. The
 * same inquiry component appears twice, first closed and waiting, then open and answered.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Triangle, Words } from '../kit/basics';
import { Flag } from '../kit/labels';
import { Page } from '../kit/Page';

/**
 * Shown in the open inquiry alone, below its answer time.
 */
const answer =
  '안녕하세요, 옐루옐루입니다. 옐루홈 수업은 25개월부터 70개월까지의 아이가 참여할 수 있습니다. 가까운 곳에 선생님이 없거나 이미 모든 시간이 예약된 경우에는 예약 가능한 수업이 보이지 않을 수 있습니다. 고객센터로 원하시는 수업을 알려주시면 담당 지점에 전달해 드리며, 지점에서 다시 연락드리겠습니다.';
/**
 * The open prop decides flag colour and text, the triangle's turn and colour, and whether question
 * and answer are drawn. Left out, it is undefined, which gives the waiting flag, a turn of 0 and
 * no body. It is a prop and not state, so a tap does not toggle it. The margin of -20 widens the
 * grey answer area on both sides, and the padding of 20 moves its text back in line.
 */
const Inquiry = ({ open }: { open?: boolean }) => (
  <Box style={{ borderBottomWidth: 1, borderColor: colors.grayD }}>
    <Tap style={{ gap: 10, paddingVertical: 18 }}>
      <Box row style={{ gap: 8 }}>
        <Flag kind={open ? 'tint' : 'gray'}>{open ? '답변완료' : '대기중'}</Flag>
        <Words look={['font12', 'textGrayA']}>2022.03.01 10:30</Words>
      </Box>
      <Box spread style={{ gap: 10 }}>
        <Words look={['h2', 'flex1']}>[수업] 옐루홈 수업을 예약하고 싶어요</Words>
        <Triangle turn={open ? 180 : 0} color={open ? colors.grayA : colors.black} />
      </Box>
    </Tap>
    {open && (
      <>
        <Words style={{ marginBottom: 14, lineHeight: 21 }}>
          {'안녕하세요. 저희 동네에서도 옐루홈 수업이 가능한가요?\n예약 가능한 선생님이 보이지 않습니다.'}
        </Words>
        <Box look="bgGrayF" style={{ gap: 12, marginHorizontal: -20, padding: 20 }}>
          <Box spread>
            <Words
              look={['h5', 'textWhite', 'bgMain']}
              style={{ overflow: 'hidden', paddingHorizontal: 8, borderRadius: 9, lineHeight: 18 }}
            >
              답변
            </Words>
            <Words look={['font12', 'textGrayA']}>2022.03.01 14:00</Words>
          </Box>
          <Words style={{ lineHeight: 21 }}>{answer}</Words>
        </Box>
      </>
    )}
  </Box>
);

/**
 * Pass open to show an inquiry as answered.
 */
export default function MyYelu12() {
  return (
    <Page padded>
      <Tap row look={['btnBorder', 'asEnd']} style={{ gap: 8, marginBottom: 10, padding: 10 }}>
        <Words>1:1문의하기</Words>
        <Pic name="icon_arrow_back" />
      </Tap>
      <Inquiry />
      <Inquiry open />
    </Page>
  );
}
