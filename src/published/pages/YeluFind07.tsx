/*
 * Summarises a booking before ordering: venue, schedule, teacher, children and the expected price.
 * Titled parts go through the local Section wrapper, while the first and last blocks use Block
 * directly, one because it needs the first flag and the other because it has no title.
 */
import { type ReactNode } from 'react';

import { colors } from '@/components/look/theme';

import { DisabledButtonArea } from '../kit/bars';
import { Box, Pic, HorizontalLine, Words } from '../kit/basics';
import { ChildRow, HomeTeacher } from '../kit/booking';
import { Block, Page } from '../kit/Page';
import { Total, ValueRow, Amount } from '../kit/values';

/**
 * The margin of 14 separates a frame from the title above it, since Section adds no space of its
 * own.
 */
const box = { marginTop: 14, padding: 16, borderWidth: 1, borderColor: colors.grayE, borderRadius: 6 };
/**
 * Puts children straight under the title, so each caller supplies the gap: the schedule through
 * box, the teacher and children parts through a spacer 14 high.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Block>
    <Words look="h2n">{title}</Words>
    {children}
  </Block>
);

/**
 * The two count rows come from an inline array typed as string[][], where strict index checks make
 * a destructured item possibly undefined; the assertion on amount relies on each row having three
 * items. The label is the key. The total of 66,000 is a literal of its own and isn't computed from
 * the counts.
 */
export default function YeluFind07() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Words look={['title', 'textBlack26', 'mB30']}>{'옐루홈 수업 예약 정보를\n확인해주세요'}</Words>
        <Words look="h2n">옐루홈 수업장소</Words>
        <Box row style={[box, { gap: 16 }]}>
          <Pic name="ic_find" />
          <Box style={{ flex: 1, gap: 4 }}>
            <Words look="h2n">우리집</Words>
            <Words style={{ lineHeight: 21 }}>{'서울특별시 옐루구 놀이로 12\n햇살빌딩'}</Words>
          </Box>
        </Box>
      </Block>
      <Section title="수업 일정">
        <Box style={box}>
          <ValueRow label="수업일정">1회차 : 2022.03.01(화)</ValueRow>
          <ValueRow label="수업시간">오후 06:00 ~ 오후 06:40</ValueRow>
        </Box>
      </Section>
      <Section title="선택한 선생님">
        <Box style={{ height: 14 }} />
        <HomeTeacher />
      </Section>
      <Section title="자녀 정보">
        <Box style={{ height: 14 }} />
        <ChildRow photo="logo" />
        <ChildRow />
      </Section>
      <Block>
        {[
          ['수업횟수', '1', '회'],
          ['선택자녀', '2', '명'],
        ].map(([label, amount, unit]) => (
          <Box key={label} spread style={{ paddingVertical: 6 }}>
            <Words>{label}</Words>
            <Amount amount={amount!} unit={unit} look="h2n" unitLook="font12" />
          </Box>
        ))}
        <HorizontalLine color={colors.black} height={2} style={{ marginVertical: 16 }} />
        <Total label="예상 결제금액" amount="66,000" unitLook="h4" />
      </Block>
      <DisabledButtonArea label="주문하기" />
    </Page>
  );
}
