/*
 * Renders a teacher's profile page out of fixed content, taking no props and holding no state.
 * Four blocks follow each other inside the page: the greeting with photo and badge, the areas for
 * home classes with a booking box, the class venues, and the reviews. The constants feed the
 * second and third blocks through map calls, while the review cards come ready-made from the
 * booking kit. Only the first block carries the first flag, so it must stay at the top if blocks
 * are moved.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { TeacherReview } from '../kit/booking';
import { Card, Photo } from '../kit/cards';
import { Flag, Subjects } from '../kit/labels';
import { Block, Page } from '../kit/Page';

/**
 * Pairs a city with its districts. The city doubles as the React key, so it may appear once only.
 * The districts are joined with line breaks, so the first entry prints five lines beside one city
 * name and the second prints two.
 */
const areas: [string, string[]][] = [
  ['서울특별시', ['옐루구 > 전체', '햇살구 > 전체', '놀이구 > 전체', '하늘구 > 전체', '바다구 > 햇살동']],
  ['인천광역시', ['옐루구 > 전체', '항구구 > 놀이동']],
];
/**
 * The first two addresses are equal, so an address can't serve as a React key and the cards use
 * their index instead. That holds while the list is fixed; a list that gets sorted or filtered
 * would need a real id.
 */
const classAddresses = [
  '서울특별시 옐루구 놀이로 12',
  '서울특별시 옐루구 놀이로 12',
  '경기도 옐루시 햇살로 25 (햇살동, 햇살몰)',
];
/**
 * Shared frame of the booking box and the area list. The list adds a vertical padding of 0 after
 * it, because its rows bring 16 of their own; the side padding of 16 stays.
 */
const box = { marginTop: 14, padding: 16, borderWidth: 1, borderColor: colors.grayE, borderRadius: 6 };

/**
 * Dividers between areas are drawn as top borders: index 0 is falsy and gets width 0, index 1 gets
 * width 1, so no line doubles up with the frame above the first row.
 */
export default function YeluFind10() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Box row style={{ alignItems: 'flex-start', gap: 16 }}>
          <Photo size={100} name="sample01" play />
          <Box style={{ flex: 1, gap: 8 }}>
            <Box spread>
              <Words look="textGray8">반갑습니다.</Words>
              <Box row style={{ gap: 4 }}>
                <Pic name="ic_like" size={[12.2, 10.8]} />
                <Words look={['font12', 'textGrayA']}>500</Words>
              </Box>
            </Box>
            <Box row style={{ gap: 6 }}>
              <Words look="h2n">콩콩쌤</Words>
              <Words look="textGray8">이하나선생님입니다.</Words>
            </Box>
            <Subjects />
            <Flag>옐루홈 예약이 가능한 선생님입니다.</Flag>
          </Box>
        </Box>
        <Box look="bgGrayF" style={{ marginTop: 16, padding: 16, borderRadius: 6 }}>
          <Words look="small" style={{ textAlign: 'center' }}>
            {'아이가 주인공인 즐거운 수업,\n웃음이 가득한 시간을 만들어요.'}
          </Words>
        </Box>
      </Block>
      <Block>
        <Words look="h2">옐루홈 가능지역</Words>
        <Box style={box}>
          <Box row style={{ gap: 14, marginBottom: 16 }}>
            <Pic name="ic_find" size={[18.5, 22.3]} />
            <Box style={{ flex: 1, gap: 4 }}>
              <Words look="h2n">
                내 위치 <Words look={['h2', 'textMain']}>예약가능</Words>
              </Words>
              <Words>서울특별시 옐루구 놀이로 12</Words>
            </Box>
          </Box>
          <Tap look={['btn54', 'bgMain']} style={{ borderRadius: 6 }}>
            <Words look={['h2n', 'textWhite']}>옐루홈 예약하기</Words>
          </Tap>
        </Box>
        <Box style={[box, { paddingVertical: 0 }]}>
          {areas.map(([city, districts], index) => (
            <Box
              key={city}
              row
              style={{
                alignItems: 'flex-start',
                paddingVertical: 16,
                borderTopWidth: index ? 1 : 0,
                borderColor: colors.grayD,
              }}
            >
              <Words look={['bold', 'flex1']}>{city}</Words>
              <Words style={{ flex: 1.6, lineHeight: 22 }}>{districts.join('\n')}</Words>
            </Box>
          ))}
        </Box>
      </Block>
      <Block>
        <Words look="h2">옐루옐루 수업장소/커리큘럼</Words>
        {classAddresses.map((address, index) => (
          <Card key={index} pressable style={{ gap: 6, marginTop: 14 }}>
            <Flag>문화센터</Flag>
            <Words look="h2n">햇살백화점 옐루점</Words>
            <Words look="textGray8">{address}</Words>
          </Card>
        ))}
        <Tap row look={['btnFull', 'bgBlack']} style={{ gap: 10, marginTop: 20 }}>
          <Words look={['btnFullText', 'textWhite']}>커리큘럼 확인</Words>
          <Pic name="icon_arrow_back_white" />
        </Tap>
      </Block>
      <Block>
        <Box
          row
          style={{
            alignItems: 'flex-start',
            gap: 4,
            paddingBottom: 14,
            borderBottomWidth: 1,
            borderColor: colors.grayD,
          }}
        >
          <Words look="h2">리뷰</Words>
          <Words look={['font12', 'bold']}>50</Words>
        </Box>
        <TeacherReview />
        <HorizontalLine color={colors.grayF} />
        <TeacherReview pressable />
      </Block>
    </Page>
  );
}
