/*
 * Forms the entry screen for booking a home lesson. It runs from the venue, through a choice of
 * starting with a date or with a teacher, to a block with a teacher and a date button. The framed
 * buttons in all three blocks build on one style constant, and the two starting choices are drawn
 * from a tuple list.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, PlusSign, Tap, Words } from '../kit/basics';
import { HomeTeacher } from '../kit/booking';
import { Entry } from '../kit/fields';
import { Block, Page } from '../kit/Page';

/**
 * Used first in each style array so that later entries can override it: the address button
 * replaces the grayE border with #e4e4e4 but keeps the width, radius and shadow.
 */
const soft = { borderWidth: 1, borderColor: colors.grayE, borderRadius: 6, boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)' };
/**
 * Each entry holds question, icon and label in that order. as const keeps them as fixed three-item
 * tuples with literal types, so destructuring yields exact icon names instead of plain strings.
 * The icon is also the React key and must differ per entry.
 */
const ways = [
  ['옐루홈이 처음이거나\n특별한 날이라면?', 'ic_calendar', '예약날짜'],
  ['만나고 싶은\n선생님이 있다면?', 'ic_blue_teacher', '선생님'],
] as const;

/**
 * The heading under the picture is pulled up by 14 and overlaps its lower edge; zIndex 1 keeps the
 * text in front there. maxWidth with resizeMode contain lets the picture shrink on narrow screens
 * without being cropped. The two choices both have flex: 1 and so split the row evenly, less the
 * gap of 10.
 */
export default function YeluFind06() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Words look={['title', 'textBlack26']}>옐루홈 수업 예약을 도와드릴게요</Words>
        <Pic
          name="img_five_characters"
          style={{ alignSelf: 'center', maxWidth: '100%', marginTop: -4, resizeMode: 'contain' }}
        />
        <Words look="h2n" style={{ zIndex: 1, marginTop: -14, marginBottom: 14, textAlign: 'center' }}>
          옐루홈 수업장소를 확인해주세요
        </Words>
        <Tap row look={['btnFull', 'bgWhite']} style={[soft, { gap: 8, borderColor: '#e4e4e4' }]}>
          <Words look="bold">주소등록</Words>
          <PlusSign size={11} />
        </Tap>
        <Box spread style={{ gap: 10, marginTop: 20, marginBottom: 10 }}>
          <Box style={{ flex: 1, gap: 4 }}>
            <Words look="h2n">우리집</Words>
            <Words look="body">서울특별시 옐루구 놀이로 12</Words>
          </Box>
          <Tap look="bgGrayF" style={{ paddingVertical: 8, paddingHorizontal: 14, borderRadius: 20 }}>
            <Words>다른 장소 선택</Words>
          </Tap>
        </Box>
        <Entry placeholder="상세주소를 입력해주세요" />
      </Block>
      <Block style={{ flexDirection: 'row', gap: 10 }}>
        {ways.map(([question, icon, label]) => (
          <Box key={icon} style={{ flex: 1, gap: 14 }}>
            <Words look="h2n" style={{ lineHeight: 22 }}>
              {question}
            </Words>
            <Tap look={['center', 'bgWhite']} style={[soft, { gap: 8, paddingVertical: 24 }]}>
              <Pic name={icon} />
              <Words look="bold" style={{ color: '#000' }}>
                {label}
              </Words>
              <Words look={['font12', 'textGray8']}>먼저선택</Words>
            </Tap>
          </Box>
        ))}
      </Block>
      <Block>
        <Words look="h2n" style={{ marginBottom: 14 }}>
          옐루홈 선생님
        </Words>
        <HomeTeacher play />
        <Words look="h2n" style={{ marginTop: 30, marginBottom: 14 }}>
          선생님과 함께 할 날짜를 선택해주세요
        </Words>
        <Tap look={['center', 'bgWhite']} style={[soft, { gap: 8, paddingVertical: 20 }]}>
          <Pic name="ic_calendar" size={[25, 25]} />
          <Words style={{ color: '#000' }}>예약날짜 선택</Words>
        </Tap>
      </Block>
    </Page>
  );
}
