/*
 * Builds the company introduction page from constant lists and a few fixed paragraphs. Section
 * gives each of the four topics the same heading and spacing, and Text gives paragraphs a common
 * line height. The lists at the top are tuples or plain strings that the page maps into rows,
 * columns and cards, so wording and pictures can be changed there without touching the layout. A
 * contact link and the footer close the page outside the sections.
 */
import { type ReactNode } from 'react';

import { colors } from '@/components/look/theme';

import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { Link } from '../kit/buttons';
import { Card, WidePicture } from '../kit/cards';
import { Footer } from '../kit/Footer';
import { Dot, PageDots } from '../kit/labels';
import { Page, HorizontalScroll } from '../kit/Page';

/**
 * Each line is also its React key, so two points may not share the same wording. The dot sits
 * beside a text with flex 1, which makes long points wrap next to the dot instead of under it.
 */
const points = [
  '전문 강사수 – 194명(전문 자격증 발급)',
  '140여개의 수업주제망과 연 2,000여개의 교구 자체 개발 ',
  '문화센터 영유아 수업 최초로 남자 선생님 출강',
  '옐루홈 앱 고객 수 - 20,080명',
];
/**
 * The outer level is the column, not the row: two pictures go left and three go right, each column
 * stacking on its own. A caption occurs in both columns, so the picture name is the key. The const
 * assertion keeps each pair a tuple with literal names instead of a widened string array.
 */
const photos = [
  [
    ['sample07', '열정적인 선생님'],
    ['sample08', '가정 및 영유아 교육기관에서 연계 가능한 학습'],
  ],
  [
    ['sample09', '열정적인 선생님'],
    ['sample10', '최고급 핸드메이드 교구'],
    ['sample12', '멀티미디어 콘텐츠'],
  ],
] as const;
/**
 * Order within an entry is icon, name, card colour, text, and the page destructures by position,
 * so a new field belongs at the end. The name is more than a label: the entry equal to '옐루홈' gets
 * the booking button beside its icon, and renaming it here alone would make that button disappear.
 */
const programmes = [
  [
    'ic_yelu_champ',
    '옐루챔프',
    '#fff9dd',
    '영유아의 성장 단계에 맞춘\n놀이스포츠 프로그램으로\n전국 문화센터에서 만나요.',
  ],
  [
    'ic_yelu_gym',
    '옐루짐',
    '#e8f7ec',
    '전국 1,700여개 유아교육기관에\n선생님이 직접 찾아가는\n방문 체육 프로그램입니다.',
  ],
  ['ic_yelu_home', '옐루홈', '#fdeaf3', '1:1부터 1:4 소그룹까지\n옐루 선생님이 우리 집으로\n찾아오는 수업입니다.'],
  [
    'ic_yelu_senior',
    '옐루시니어',
    '#e6ecff',
    '옐루옐루의 교구와 함께하는\n어르신을 위한\n신체·인지 활동 프로그램입니다.',
  ],
  [
    'ic_yelu_play',
    '꽃님이 놀이교실',
    '#ffeceb',
    '누리과정과 연계한 음악, 동작,\n언어, 수, 과학, 미술 놀이로\n또래 관계와 인성을 키워요.',
  ],
] as const;
/**
 * The last entry holds a line break and takes at least two lines. Rows are therefore aligned to
 * the top, and the check mark gets a small top margin to sit level with the first line.
 */
const reach = [
  '전국 사업국 16개',
  '전국 출강문화센터 350개',
  '전국 출강 어린이집/유치원 2,250개',
  '전국 데이케어센터(주야간보호센터) 및 요양원,\n지자체 노인복지관 등 출강',
];
/**
 * Picture, name and text by position, with the name as key. Cards start at 45% of the width and
 * grow: two take 90% plus the gap of 10, a third would need 135% and wraps, so six friends make
 * three rows.
 */
const friends = [
  ['mission_08_on', '옐루', '파란 몸에 노란 더듬이가\n달린 놀이 친구예요.\n무엇이든 먼저 해보고\n친구들을 이끌어요.'],
  ['mission_17_on', '꽃님', '향기로운 꽃잎을 가진\n다정한 친구예요.\n칭찬을 아주 잘하고\n노래를 좋아해요.'],
  ['mission_01_on', '네모', '반듯반듯한 네모는\n정리를 잘해요.\n블록을 쌓을 때면\n누구보다 신이 나요.'],
  ['mission_09_on', '뾰족이', '호기심 많은 탐험가예요.\n모르는 길도\n씩씩하게 걸어가며\n지도를 그려요.'],
  ['mission_11_on', '뭉게', '구름처럼 포근한 친구예요.\n이야기를 잘 들어주고\n속상한 친구를\n꼭 안아줘요.'],
  ['mission_18_on', '반짝이', '밤하늘에서 온 별이에요.\n춤추는 것을 좋아하고\n어디서나\n반짝반짝 빛나요.'],
] as const;

/**
 * Frames a topic with a heading row, a line, the content and a closing line. Children are stacked
 * with a gap of 16, so content passed in needs no outer margins of its own; several direct
 * children, as in the list of channels, are each spaced this way.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box look="pH20">
    <Tap spread style={{ minHeight: 60 }}>
      <Words look="h2n">{title}</Words>
      <Pic name="ic_arrow_b_5" />
    </Tap>
    <HorizontalLine color={colors.grayF} />
    <Box style={{ gap: 16, paddingVertical: 20 }}>{children}</Box>
    <HorizontalLine color={colors.grayF} />
  </Box>
);
/**
 * Paragraph with a line height of 22. It accepts nodes and not just strings, so a coloured phrase
 * can be nested inside a sentence.
 */
const Text = ({ children }: { children: ReactNode }) => <Words style={{ lineHeight: 22 }}>{children}</Words>;

/**
 * The programme cards have a fixed width of 240 and sit in a horizontal scroller, so adding one
 * lengthens the scroll rather than narrowing the others. Stretch alignment gives them equal height
 * although their texts differ in length.
 */
export default function YeluIntroduction01() {
  return (
    <Page>
      <WidePicture name="sample11" />
      <Section title="옐루옐루 소개">
        <Text>
          옐루옐루는 <Words look="textMain">‘놀이로 자라는 우리 아이’</Words>
          {'라는 뜻을 담은 이름입니다.\n1세~7세 아이를 위한 다양한 신체 활동 교육 프로그램을 만듭니다.'}
        </Text>
        <Text>지금까지 300만명이 넘는 아이들이 함께했으며, 전국 2,000여 교육기관에 프로그램을 제공하고 있습니다.</Text>
        <Box style={{ gap: 8 }}>
          {points.map((point) => (
            <Box key={point} row style={{ gap: 8 }}>
              <Dot color={colors.main} />
              <Words style={{ flex: 1, lineHeight: 21 }}>{point}</Words>
            </Box>
          ))}
        </Box>
        <Box row style={{ alignItems: 'flex-start', gap: 10 }}>
          {photos.map((column, index) => (
            <Box key={index} style={{ flex: 1, gap: 14 }}>
              {column.map(([picture, caption]) => (
                <Box key={picture} style={{ gap: 8 }}>
                  <WidePicture name={picture} />
                  <Words look="small" style={{ textAlign: 'center' }}>
                    {caption}
                  </Words>
                </Box>
              ))}
            </Box>
          ))}
        </Box>
      </Section>
      <Section title="옐루옐루 주요 서비스">
        <Text>{'영유아 놀이교육을 이끌어가는 브랜드\n옐루옐루의 주요 서비스를\n소개합니다.'}</Text>
        <HorizontalScroll style={{ alignItems: 'stretch', gap: 12, padding: 6 }}>
          {programmes.map(([icon, name, tint, text]) => (
            <Card key={icon} style={{ width: 240, gap: 10, backgroundColor: tint }}>
              <Box spread>
                <Pic name={icon} />
                {name === '옐루홈' && (
                  <Tap look="btnBorder" style={{ padding: 6 }}>
                    <Words look="font12">옐루홈 예약하러 가기</Words>
                  </Tap>
                )}
              </Box>
              <Words look="h2">{name}</Words>
              <Words look="small">{text}</Words>
            </Card>
          ))}
        </HorizontalScroll>
        <PageDots long />
      </Section>
      <Section title="교육 채널 및 출강 현황">
        {reach.map((line) => (
          <Box key={line} row style={{ alignItems: 'flex-start', gap: 10 }}>
            <Pic name="ic_check_on_10" size={[13, 8.5]} style={{ marginTop: 6 }} />
            <Words style={{ flex: 1, lineHeight: 21 }}>{line}</Words>
          </Box>
        ))}
        <Words look="textGray8" style={{ textAlign: 'center' }}>
          누리교육 사업 포함 / 2022년 3월 기준
        </Words>
        <WidePicture name="img_map" />
      </Section>
      <Section title="옐루프렌즈 캐릭터 소개">
        <Text>
          옐루프렌즈는 옐루옐루가 직접 만든 캐릭터입니다. 수업 커리큘럼과 교구, 공연, 영상 콘텐츠에 함께하며 2022년
          파일럿을 시작으로 애니메이션과 캐릭터 라이선스 사업도 펼치고 있습니다.
        </Text>
        <Box row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
          {friends.map(([picture, name, text]) => (
            <Card key={name} style={{ flexBasis: '45%', flexGrow: 1, alignItems: 'center', gap: 8 }}>
              <Box style={{ width: '100%', maxWidth: 114 }}>
                <WidePicture name={picture} />
              </Box>
              <Words look="h2">{name}</Words>
              <Words look="small" style={{ textAlign: 'center' }}>
                {text}
              </Words>
            </Card>
          ))}
        </Box>
      </Section>
      <Box style={{ alignItems: 'center', gap: 16, paddingVertical: 40 }}>
        <Words look="textGray8" style={{ lineHeight: 21, textAlign: 'center' }}>
          {'옐루옐루는 영·유아 신체 활동 교육을 위한 출강,\n프로모션 및 마케팅 제휴 문의를 기다립니다.'}
        </Words>
        <Link look={['h2', 'textMain']}>사업제휴 및 문의하러 가기</Link>
      </Box>
      <Footer />
    </Page>
  );
}
