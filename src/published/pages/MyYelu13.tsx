/*
 * Renders a static list of a child's classes below a bar with a filter icon, which goes in through
 * the top prop of Page. Each entry of the class list becomes a card with head, picture row,
 * schedule, notice and buttons.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Card } from '../kit/cards';
import { ClassHead, ClassNotice, green, PictureRow, Schedule } from '../kit/mypage';
import { Page } from '../kit/Page';

/**
 * The full button set, shared by the second and third class; the first lists two labels of its
 * own.
 */
const all = ['커뮤니티', '커리큘럼', '리뷰 작성\u200b'];
/**
 * The fields more, ended and lesson may be missing and then read as undefined: no ended gives
 * '진행중', and no lesson leaves out the line on this week's lesson.
 */
const classes = [
  {
    place: '옐루옐루 햇살점',
    flag: '옐루챔프',
    name: '놀이체육 첫걸음(20~24개월)',
    buttons: ['커뮤니티', '리뷰 작성\u200b'],
  },
  { place: '햇살백화점 옐루점', flag: '옐루챔프', name: '2022년도 봄학기', lesson: '우주여행', buttons: all },
  { more: '외 3명', place: '햇살백화점 옐루점', ended: true, flag: '미술', name: '콩콩쌤(이하나)', buttons: all },
];

/**
 * The text with '>' is a string in braces because a bare '>' is not allowed in JSX text.
 */
export default function MyYelu13() {
  return (
    <Page
      top={
        <Box
          look="bgWhite"
          style={{ alignItems: 'flex-end', padding: 14, borderBottomWidth: 1, borderColor: colors.grayD }}
        >
          <Tap label="필터">
            <Pic name="ic_filter" />
          </Tap>
        </Box>
      }
      padded
    >
      {classes.map(({ more, place, ended, flag, name, lesson, buttons }, index) => (
        <Card key={index} style={{ marginBottom: 14 }}>
          <ClassHead child="김하늘" more={more} place={place} state={ended ? '종강' : '진행중'} />
          <PictureRow flag={flag} name={name} look="h2">
            {lesson && (
              <Words look="body">
                {'금주 예정수업 > '}
                <Words look={['bold', 'textMain']}>{lesson}</Words>
              </Words>
            )}
          </PictureRow>
          <Schedule />
          <ClassNotice />
          <SmallButtons labels={buttons} width="31.5%" color={colors.black} border={colors.black} lastColor={green} />
        </Card>
      ))}
    </Page>
  );
}
