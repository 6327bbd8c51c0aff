/*
 * Renders a static list of purchases that can still be reviewed, under a pair of tabs. Class
 * entries share one local card component, while the product entry is written out in place because
 * its picture row wraps a quantity line and it has no schedule.
 */
import { colors } from '@/components/look/theme';

import { Tabs } from '../kit/bars';
import { Box, HorizontalLine } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Footer } from '../kit/Footer';
import { ChildAt, PictureRow, QuantityLine, ReviewCard, Schedule } from '../kit/mypage';
import { Page } from '../kit/Page';

/**
 * A plain function called inside braces, not a component; it wraps its one label in the array that
 * SmallButtons takes.
 */
const reviewButton = (label: string) => (
  <SmallButtons labels={[label]} color={colors.black} border={colors.black} round />
);
/**
 * Place goes to the child line, flag and name to the picture row; schedule and button label are
 * the same for each class.
 */
const ClassCard = ({ place, flag, name }: { place: string; flag: string; name: string }) => (
  <ReviewCard kinds={['수업리뷰']}>
    <ChildAt place={place} />
    <PictureRow flag={flag} name={name} />
    <HorizontalLine style={{ marginBottom: 10 }} />
    <Schedule lined={false} />
    {reviewButton('수업 리뷰 작성')}
  </ReviewCard>
);

export default function MyYelu09() {
  return (
    <Page top={<Tabs labels={['작성 가능한 리뷰 3', '내 리뷰 2']} />}>
      <Box style={{ padding: 20 }}>
        <ClassCard place="햇살백화점 옐루점" flag="옐루챔프" name="2022년도 봄학기" />
        <ReviewCard kinds={['제품리뷰']}>
          <PictureRow flag="옐루몰" name="옐루 친구들 인형">
            <QuantityLine />
          </PictureRow>
          {reviewButton('제품 리뷰 작성')}
        </ReviewCard>
        <ClassCard place="옐루홈" flag="음악" name="콩콩쌤(이하나)" />
        <ClassCard place="옐루옐루 햇살점" flag="옐루짐" name="놀이체육 첫걸음(20~24개월)" />
      </Box>
      <Footer />
    </Page>
  );
}
