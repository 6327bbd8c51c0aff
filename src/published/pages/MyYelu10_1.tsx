/*
 * Renders a static review detail page: a large photo, the review with stars, writer, text,
 * keywords and a reply, then one block on the class and one on the product. The component holds no
 * state; the reply text is imported sample data, while the review text is written in the markup.
 */
import { colors } from '@/components/look/theme';

import { Box, HorizontalLine, Words } from '../kit/basics';
import { sampleReply } from '../kit/booking';
import { Reply } from '../kit/cards';
import { Flag } from '../kit/labels';
import { Stars } from '../kit/marks';
import { ChildAt, PictureRow, QuantityLine, ReviewCard, Schedule } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { BigPhoto, Keywords, Writer } from '../kit/reviews';
import { ValueRow } from '../kit/values';

/**
 * The class and product blocks reuse ReviewCard with the raised prop. The class card puts the
 * teacher row after the schedule, and the product card nests the quantity line inside its picture
 * row. The long review text may wrap in the source, since JSX folds a line break between words
 * into one space.
 */
export default function MyYelu10_1() {
  return (
    <Page background={colors.grayF}>
      <BigPhoto />
      <Block first style={{ gap: 14 }}>
        <Flag kind="best">Best</Flag>
        <Box spread>
          <Stars />
          <Writer />
        </Box>
        <Words style={{ lineHeight: 21 }}>
          낯을 많이 가리는 아이라 걱정했는데 선생님께서 먼저 눈을 맞추고 기다려주셔서 금세 적응했어요. 교구가 매번
          달라서 지루할 틈이 없고, 집에 와서도 배운 노래를 따라 부릅니다. 다음 학기에도 꼭 다시 신청하려고 해요.
        </Words>
        <Keywords wrap />
        <Reply text={sampleReply} date="2022.03.02" />
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          수업정보
        </Words>
        <ReviewCard raised kinds={['수업정보']}>
          <ChildAt place="햇살백화점 옐루점" />
          <PictureRow flag="옐루챔프" name="2022년도 봄학기" />
          <HorizontalLine style={{ marginBottom: 10 }} />
          <Schedule lined={false} />
          <ValueRow label="선생님">콩콩쌤</ValueRow>
        </ReviewCard>
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          제품정보
        </Words>
        <ReviewCard raised kinds={['제품리뷰']}>
          <PictureRow flag="옐루몰" name="옐루 친구들 인형">
            <QuantityLine />
          </PictureRow>
        </ReviewCard>
      </Block>
    </Page>
  );
}
