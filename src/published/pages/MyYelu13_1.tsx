/*
 * Renders a static detail page for one class. The first block shows place, running state, class
 * name, schedule, notice and buttons, followed by two teacher rows; the second block shows two
 * child cards. The component takes no props and holds no state, and its texts are literals or come
 * from the kit components.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { Link, SmallButtons } from '../kit/buttons';
import { Photo, TeacherName } from '../kit/cards';
import { Flag, Subjects } from '../kit/labels';
import { ClassNotice, green, PictureRow, Schedule } from '../kit/mypage';
import { Block, Page } from '../kit/Page';

/**
 * Shared frame for the schedule area and the child cards, so a change to its spacing or border
 * reaches both.
 */
const box = { marginTop: 14, padding: 16, borderWidth: 1, borderColor: colors.grayD, borderRadius: 6 };

/**
 * The arrays [1, 2] just set how many rows are drawn and supply their keys; the numbers are not
 * shown, and the rows of a list are alike. Teacher rows are parted by a bottom border, while child
 * cards use the shared frame. Passing the frame in an array with { gap: 16 } adds the gap for the
 * child cards without changing the shared object, which the schedule area uses as it stands.
 */
export default function MyYelu13_1() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Box spread>
          <Box row style={{ gap: 8 }}>
            <Words look="h2">옐루옐루 햇살점</Words>
            <Pic name="icon_arrow_back" />
          </Box>
          <Flag kind="main" round>
            진행중
          </Flag>
        </Box>
        <PictureRow flag="옐루챔프" name="놀이체육 첫걸음(20~24개월)" look="h2" />
        <Box style={box}>
          <Schedule lined={false} />
          <ClassNotice />
        </Box>
        <SmallButtons
          labels={['커뮤니티', '리뷰 작성\u200b']}
          width="31.5%"
          color={colors.black}
          border={colors.black}
          lastColor={green}
        />
        <Words look={['h2n', 'mT30']}>선생님 정보</Words>
        {[1, 2].map((teacher) => (
          <Box
            key={teacher}
            row
            style={{ gap: 16, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.grayD }}
          >
            <Photo play pressable />
            <Box style={{ flex: 1, gap: 8 }}>
              <Box spread>
                <TeacherName />
                <Link look="h3">문의하기</Link>
              </Box>
              <Subjects />
            </Box>
          </Box>
        ))}
      </Block>
      <Block>
        <Words look="h2n">자녀 정보</Words>
        {[1, 2].map((child) => (
          <Box key={child} row style={[box, { gap: 16 }]}>
            <Photo />
            <Box style={{ flex: 1, gap: 6 }}>
              <Box spread>
                <Words look="h2n">김하늘</Words>
                <Tap row style={{ gap: 6 }}>
                  <Words>출석현황</Words>
                  <Pic name="icon_arrow_back" />
                </Tap>
              </Box>
              <Words look={['font12', 'textGray8']}>2019.03.30 / 36개월 남아</Words>
            </Box>
          </Box>
        ))}
      </Block>
    </Page>
  );
}
