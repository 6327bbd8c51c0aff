/*
 * Presents the last booking step, choosing children. Registered children and an add row come
 * first, then a heavy rule, a summary of the chosen names with their count, and a notice about the
 * permitted ages.
 */
import { colors } from '@/components/look/theme';

import { Gap, DisabledButtonArea } from '../kit/bars';
import { Box, HorizontalLine, Words } from '../kit/basics';
import { AddChild, ChildRow, StepHead } from '../kit/booking';
import { Block, Page } from '../kit/Page';

/**
 * The question is a string expression because its trailing space must survive: JSX drops
 * whitespace before a line break, and the smaller limit text would then touch it. The count and
 * its unit are written without a gap, so 2 and 명 read as one figure in two sizes. The names and
 * the count are separate literals and have to be changed together, here four names beside 2.
 */
export default function YeluFind06_3() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <StepHead title="자녀 선택" step={3} of={3} />
        <Words look="large" style={{ marginBottom: 14 }}>
          {'OOO 선생님과 함께할 아이가 누군가요? '}
          <Words look={['font12', 'textGray8']}>(최대 4명)</Words>
        </Words>
        <ChildRow photo="logo" button="수정" />
        <ChildRow button="수정" />
        <AddChild />
        <HorizontalLine color={colors.black} height={2} style={{ marginTop: 30, marginBottom: 18 }} />
        <Box spread>
          <Words look={['h1', 'thin', 'flex1']}>
            선택자녀<Words look={['h4', 'textGray8']}>(김하늘, 김바다, 김하늘, 김바다)</Words>
          </Words>
          <Words look="bold" style={{ fontSize: 24 }}>
            2<Words look="h4">명</Words>
          </Words>
        </Box>
        <Box look="bgGrayF" style={{ marginTop: 20, padding: 20, borderWidth: 1, borderColor: colors.grayD }}>
          <Words look={['font12', 'bold']} style={{ marginBottom: 6 }}>
            꼭 확인해주세요!
          </Words>
          <Words look="font12" style={{ lineHeight: 20 }}>
            {
              '옐루홈 옐루쌤 서비스는 25개월부터 70개월까지 아동만 가능합니다.\n옐루챔프는 36개월부터 초등학교 6학년까지 수업이 가능합니다.'
            }
          </Words>
        </Box>
      </Block>
      <Gap />
      <DisabledButtonArea label="선택하기" />
    </Page>
  );
}
