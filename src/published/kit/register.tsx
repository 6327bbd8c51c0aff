import type { ReactNode } from 'react';

import { colors } from '@/components/look/theme';

import { VerticalLine, Box, Words } from './basics';
import { ButtonPair, Link, SmallButtons } from './buttons';
import { Dropdown } from './fields';
import { Bubble } from './joining';

/** The place and time of the class that is being registered. */
export const ChosenClass = ({ button }: { button?: boolean }) => (
  <Box style={{ gap: 6, marginVertical: 14, padding: 16, borderWidth: 1, borderColor: colors.grayD, borderRadius: 6 }}>
    <Words look="h2n">햇살백화점 옐루점</Words>
    <Words look={['small', 'textGray8']}>{centreAddress}</Words>
    <Box row>
      <Words>토요일</Words>
      <VerticalLine />
      <Words>17:00시</Words>
    </Box>
    {button && <SmallButtons labels={['수정']} border={colors.grayE} />}
  </Box>
);

export const centreAddress = '서울특별시 옐루구 놀이로 12 (햇살동, 햇살백화점)';

/** The white bar with the buttons at the end of a step. */
export const ButtonBar = ({ children }: { children: ReactNode }) => (
  <Box look="bgWhite" style={{ boxShadow: '0 0 6px rgba(0, 0, 0, 0.16)' }}>
    {children}
  </Box>
);

export const BackNext = () => (
  <ButtonBar>
    <ButtonPair labels={['이전', '다음']} shares={[0.7, 1]} />
  </ButtonBar>
);

/** A link for parents who have lost their registration number. */
export const LostNumber = () => (
  <Box look={['aCenter', 'mT30']}>
    <Bubble>나만의 등록번호를 잃어버리셨나요?</Bubble>
    <Link look="font12">문의하기</Link>
  </Box>
);

type ChoiceProps = { label: string };

/** An empty select box with its label. */
export const Choice = ({ label }: ChoiceProps) => (
  <Box look="mB20">
    <Words look={['label', 'thin', 'textBlack']}>{label}</Words>
    <Dropdown text="선택" />
  </Box>
);
