import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { colors, font } from '@/components/look/theme';

import { VerticalLine, Box, HorizontalLine, Words, type Look } from './basics';

type AmountProps = { amount: string; look?: Look; unitLook?: Look; unit?: string; struck?: boolean };

/** An amount, followed by its unit in smaller letters. */
export const Amount = ({ amount, look = 'h1', unitLook = ['font12', 'bold'], unit = '원', struck }: AmountProps) => {
  const line = struck ? ({ textDecorationLine: 'line-through' } as const) : undefined;
  return (
    <Words look={look} style={line}>
      {amount}
      <Words look={unitLook} style={line}>
        {unit}
      </Words>
    </Words>
  );
};

type ValueRowProps = { label: ReactNode; look?: Look; labelLook?: Look; style?: ViewStyle; children: ReactNode };

/** A label on the left and its value on the right. */
export const ValueRow = ({ label, look, labelLook = 'textGray8', style, children }: ValueRowProps) => (
  <Box row style={[{ alignItems: 'flex-start', justifyContent: 'space-between', gap: 10, paddingVertical: 5 }, style]}>
    <Words look={labelLook} style={{ lineHeight: 21 }}>
      {label}
    </Words>
    <Box style={{ flex: 1, alignItems: 'flex-end' }}>
      {typeof children === 'string' ? (
        <Words look={look} style={{ textAlign: 'right', lineHeight: 21 }}>
          {children}
        </Words>
      ) : (
        children
      )}
    </Box>
  </Box>
);

/** The weekday and time of a class. */
const ClassTime = ({ look, color }: { look: Look; color: string }) => (
  <Box row style={{ flexWrap: 'wrap', justifyContent: 'flex-end' }}>
    <Words look={look}>매주 토요일</Words>
    <VerticalLine height={8} gap={10} color={color} />
    <Words look={look}>오후 06:00 ~ 오후 07:40</Words>
  </Box>
);

export const homeAddress = '경기도 옐루시 놀이읍 햇살로 25';
export const sampleRemark = '아이가 낯을 가려요. 친절하게 대해주세요.';

type ClassFactsProps = { place?: string; remark?: string; look?: Look };

/** The child, place, dates and time of a class. */
export function ClassFacts({ place = homeAddress, remark, look }: ClassFactsProps) {
  const facts: [string, ReactNode][] = [
    ['아이정보', '김하늘(30개월,남)'],
    ['수업장소', place],
    ['수업일정', '2022.03.01 ~ 2022.05.30'],
    ['수업시간', <ClassTime key="time" look={['font12', look]} color={look ? colors.grayA : colors.gray8} />],
  ];
  if (remark) facts.push(['특이사항', remark]);
  return (
    <Box look="bgGrayF" style={{ marginTop: 14, paddingVertical: 15, paddingHorizontal: 20, borderRadius: 6 }}>
      {facts.map(([label, value]) => (
        <Box key={label} row style={{ minHeight: 28, alignItems: 'flex-start' }}>
          <Words look={['font12', look || 'textGray8']} style={{ width: 50, lineHeight: 28 }}>
            {label}
          </Words>
          <Box style={{ flex: 1, minHeight: 28, alignItems: 'flex-end', justifyContent: 'center' }}>
            {typeof value === 'string' ? (
              <Words look={['font12', look]} style={{ lineHeight: 28, textAlign: 'right' }}>
                {value}
              </Words>
            ) : (
              value
            )}
          </Box>
        </Box>
      ))}
    </Box>
  );
}

export type SumRow = { label: string; amount: string; unit?: string; kind?: 'red' | 'small' };

/** The amounts of a payment; `children` follow below a thick line, usually a `Total`. */
export function PaymentRows({
  rows,
  unit = '원',
  children,
}: {
  rows: readonly SumRow[];
  unit?: string;
  children?: ReactNode;
}) {
  return (
    <Box>
      {rows.map(({ label, amount, kind }) => {
        const colour = kind === 'red' ? 'textRed' : kind === 'small' && 'textGray8';
        return (
          <Box key={label} spread style={{ paddingVertical: kind === 'small' ? 2 : 6 }}>
            <Words look={kind === 'small' && ['font12', 'textGray8']}>{label}</Words>
            <Amount
              amount={amount}
              unit={unit}
              look={[kind === 'small' ? 'font12' : 'h2n', colour]}
              unitLook={[kind === 'small' ? 'h5' : 'font12', colour]}
            />
          </Box>
        );
      })}
      {!!children && (
        <>
          <HorizontalLine color={colors.black} height={2} style={{ marginTop: 14, marginBottom: 18 }} />
          <Box style={{ gap: 10 }}>{children}</Box>
        </>
      )}
    </Box>
  );
}

/** The total below the amounts. */
export const Total = ({
  label,
  amount,
  unit = '원',
  unitLook = 'font12',
}: {
  label: string;
  amount: string;
  unit?: string;
  unitLook?: Look;
}) => (
  <Box spread look="flexWrap">
    <Words look={['h1', 'thin']}>{label}</Words>
    <Words look="bold" style={{ fontSize: font.tit, color: colors.black }}>
      {amount}
      <Words look={[unitLook, 'thin']}>{unit}</Words>
    </Words>
  </Box>
);
