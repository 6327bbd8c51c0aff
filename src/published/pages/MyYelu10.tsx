/*
 * Renders a static list of the user's written reviews under the second of two tab labels: one
 * class review and one product review. Both cards embed the same review body and the same edit and
 * delete buttons, and differ in the head above and in the keywords, which the class card adds.
 */
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';
import { Tabs } from '../kit/bars';
import { Box, HorizontalLine, Words } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Frame } from '../kit/cards';
import { Flag } from '../kit/labels';
import { Stars } from '../kit/marks';
import { ChildAt, QuantityLine, ReviewCard, Schedule } from '../kit/mypage';
import { Keywords } from '../kit/reviews';

/**
 * A fragment, so its parts become direct children of the card without a wrapper. The +3 badge is
 * positioned absolutely, 4 from the right and bottom edges of the picture; a radius of 9 is just
 * over half the line height of 17, which rounds its ends fully.
 */
const review = (
  <>
    <HorizontalLine style={{ marginVertical: 14 }} />
    <Box spread>
      <Stars />
      <Words look="textGray8">2022.03.01</Words>
    </Box>
    <Box row style={{ alignItems: 'flex-start', gap: 14, marginVertical: 14 }}>
      <Words style={{ flex: 1, lineHeight: 21 }}>
        매주 기다리는 시간이에요. 아이가 집에서도 배운 대로 따라 하며 즐거워해요. 다음에도 또 함께하고 싶습니다...
      </Words>
      <Frame name="sample04">
        <Box
          style={{
            position: 'absolute',
            right: 4,
            bottom: 4,
            paddingHorizontal: 7,
            borderRadius: 9,
            backgroundColor: 'rgba(17,17,17,0.6)',
          }}
        >
          <Words look={['h5', 'textWhite']} style={{ lineHeight: 17 }}>
            +3
          </Words>
        </Box>
      </Frame>
    </Box>
  </>
);
/**
 * Shared by both cards, so a changed label shows in both.
 */
const buttons = <SmallButtons labels={['수정', '삭제']} />;

export default function MyYelu10() {
  return (
    <Page top={<Tabs labels={['작성 가능한 리뷰 3', '내 리뷰 2']} active={1} />}>
      <Box style={{ padding: 20 }}>
        <ReviewCard kinds={['Best', '수업리뷰']}>
          <ChildAt place="햇살백화점 옐루점" />
          <Box style={{ gap: 8, marginVertical: 14 }}>
            <Flag>옐루챔프</Flag>
            <Words look="h1">2022년도 봄학기</Words>
          </Box>
          <Schedule lined={false} />
          {review}
          <Keywords />
          {buttons}
        </ReviewCard>
        <ReviewCard kinds={['제품리뷰']}>
          <Box style={{ gap: 8 }}>
            <Flag>옐루몰</Flag>
            <Words look="h1">옐루 친구들 인형</Words>
            <QuantityLine />
          </Box>
          {review}
          {buttons}
        </ReviewCard>
      </Box>
      <Footer />
    </Page>
  );
}
