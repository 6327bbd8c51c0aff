/*
 * Draws the main page of the member's area with sample data: name and grade, shortcuts, current
 * classes, missions and the menu. The upper part is one large block written out by hand, while the
 * shortcuts and the menu below are drawn from the lists `quick` and `menu`, so an entry is added
 * there and not in the markup. The page holds no state and its taps have no handlers. Several
 * variants stand side by side on purpose of display, such as a class card together with the
 * message that there is no class.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, PlusSign, HorizontalLine, Tap, Words } from '../kit/basics';
import { Link, SmallButtons } from '../kit/buttons';
import { Card } from '../kit/cards';
import { Badge } from '../kit/events';
import { Count, PageDots } from '../kit/labels';
import { ClassHead, ClassNotice, green, PictureRow, Schedule } from '../kit/mypage';
import { Block, Page } from '../kit/Page';

/**
 * Each pair is a picture name and its caption, and the picture name also serves as key. `as const`
 * keeps the names as literals, which `Pic` needs for its `name`; as plain strings they would not
 * pass the type check. The shortcuts share the row equally, so a fifth one makes all of them
 * narrower.
 */
const quick = [
  ['ic_regist_class', '수업등록'],
  ['ic_like_list', 'MY찜'],
  ['ic_play_list', '플레이리스트'],
  ['ic_child_care', '자녀관리'],
] as const;
/**
 * Pairs of a heading and the entries under it. An empty list, as for 쿠폰함, gives a heading that
 * stands alone, without arrow or line. The type is spelled out because inference would mix strings
 * and lists in one array type, and `entries` would then not be known to be a list. Entries serve
 * as keys, so they must differ within a heading, and headings must differ from each other.
 */
const menu: [string, string[]][] = [
  ['주문&예약', ['제품주문내역\u200b', '수업결제내역\u200b']],
  ['쿠폰함', []],
  ['수업정보', ['내 수업정보', '수업 등록\u200b', '선생님 문의']],
  ['활동', ['제품&수업 리뷰', '1:1 문의 내역']],
  ['내 정보관리', ['주소 관리', '자녀 정보', '회원정보수정']],
];
/**
 * A section title that can be pressed as a whole, with the arrow at the far end. The title and the
 * count share an inner row so that `spread` keeps them together on the left instead of moving the
 * count to the middle. Without `count`, as for the missions, the title stands alone.
 */
const Heading = ({ count, children }: { count?: string; children: string }) => (
  <Tap spread style={{ marginTop: 30, marginBottom: 14 }}>
    <Box row style={{ gap: 6 }}>
      <Words look="h1">{children}</Words>
      {count && <Count>{count}</Count>}
    </Box>
    <Pic name="icon_arrow_back" />
  </Tap>
);

export default function MyYelu01() {
  // The menu tests `entries.length > 0` and not the bare length: for an empty list `0 && …` would
  // yield the number 0, which React Native would try to draw outside a text, and that fails on a
  // phone. The page dots are given a fixed count of 2 to match the heading's "2", not counted from
  // the cards, so the two numbers have to be changed together.
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Box spread>
          <Box style={{ gap: 6 }}>
            <Box row style={{ gap: 8 }}>
              <Words look={['h2', 'textMain']}>Premium 회원</Words>
              <Link look={['font12', 'textGray8']}>등급 안내</Link>
            </Box>
            <Words look="bold" style={{ fontSize: 24 }}>
              옐루맘
              <Words look="thin" style={{ fontSize: 24 }}>
                님
              </Words>
            </Words>
          </Box>
          <Tap label="설정">
            <Pic name="ic_setting" />
          </Tap>
        </Box>
        <Box row style={{ paddingVertical: 24, borderBottomWidth: 1, borderColor: colors.grayD }}>
          {quick.map(([icon, label]) => (
            <Tap key={icon} look="center" style={{ flex: 1, gap: 8 }}>
              <Pic name={icon} />
              <Words look="font12">{label}</Words>
            </Tap>
          ))}
        </Box>
        <Heading count="2">수업정보</Heading>
        <Card>
          <ClassHead child="김하늘" place="옐루옐루 햇살점" state="진행중" />
          <PictureRow flag="옐루챔프" name="놀이체육 첫걸음(20~24개월)">
            <Words look="body">
              {'금주 커리큘럼 > '}
              <Words look={['bold', 'textMain']}>우주여행</Words>
            </Words>
          </PictureRow>
          <Schedule from="2022.05.05" />
          <ClassNotice />
          <SmallButtons
            labels={['커뮤니티', '커리큘럼\u200b\u200b', '리뷰 작성\u200b']}
            color={colors.black}
            border={colors.black}
            lastColor={green}
            round
          />
          <SmallButtons labels={['리뷰 작성\u200b']} lastColor={green} round />
        </Card>
        <PageDots count={2} long style={{ marginVertical: 14 }} />
        <Tap look="center" style={{ gap: 10, padding: 20, borderWidth: 1, borderColor: colors.grayE, borderRadius: 6 }}>
          <Box row style={{ gap: 8 }}>
            <Words look="h2">수업등록</Words>
            <PlusSign />
          </Box>
          <Words look={['body', 'textGray8']} style={{ textAlign: 'center' }}>
            현재 진행중이거나 진행 예정인 수업 정보가 없습니다.
          </Words>
        </Tap>
        <Heading>{'옐루 MISSION\u200b'}</Heading>
        <Box row style={{ alignItems: 'flex-start' }}>
          <Badge number={1} caption={'우리동네\n옐루옐루'} />
          <Badge number={2} caption={'최애\n플레이 리스트'} />
          <Badge number={3} fresh={false} caption={'장보는\n옐루'} />
          <Badge number={4} on={false} faint={false} caption={'알림\nON'} />
        </Box>
        <Box spread style={{ marginTop: 20, padding: 20, borderRadius: 10, backgroundColor: '#f5fbe3' }}>
          <Box style={{ flex: 1, gap: 12 }}>
            <Words look="small">{'옐루옐루앱 내 다양한 활동을 통해\u200b\n미션을 달성하고 배지를 모아보세요!'}</Words>
            <Tap row style={{ gap: 6 }}>
              <Words look="bold">미션 확인하기</Words>
              <Pic name="icon_arrow_back" />
            </Tap>
          </Box>
          <Pic name="img_no_mission" />
        </Box>
      </Block>
      {menu.map(([heading, entries]) => (
        <Block key={heading} style={{ paddingVertical: 10 }}>
          <Tap spread style={{ minHeight: 44 }}>
            <Words look="h2">{heading}</Words>
            {entries.length > 0 && <Pic name="ic_arrow_b_5" />}
          </Tap>
          {entries.length > 0 && <HorizontalLine color={colors.grayF} />}
          {entries.map((entry) => (
            <Tap key={entry} look="jCenter" style={{ minHeight: 44 }}>
              <Words look="h2n">{entry}</Words>
            </Tap>
          ))}
        </Block>
      ))}
      <Block style={{ flexDirection: 'row', gap: 10 }}>
        {['FAQ', '1:1 문의하기'].map((label) => (
          <Tap
            key={label}
            look="center"
            style={{ flex: 1, height: 44, borderWidth: 1, borderColor: colors.grayD, borderRadius: 22 }}
          >
            <Words>{label}</Words>
          </Tap>
        ))}
      </Block>
    </Page>
  );
}
