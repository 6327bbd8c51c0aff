/*
 * Builds a property agent's home page from constant data: a red banner with the date, greeting and
 * appointment cards, then white sections for listings, a verification card, notices and links. The
 * arrays below are mapped straight into rows, and Section supplies the shared frame and heading.
 * Figures such as the 1 / 7 in the banner are literals, not counts of those arrays, so they must
 * be edited separately.
 */
import { type ReactNode } from 'react';

import { Page, HorizontalScroll } from '../kit/Page';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { Link } from '../kit/buttons';
import { Dot } from '../kit/labels';

/**
 * Shared by the banner panel and the TODAY badge on the appointment cards, so both change
 * together.
 */
const RED = '#E5313B';

/**
 * The bottom padding replaces the general 20 on that side only. A normal section ends with 30 of
 * padding and a 16 gap that lets the grey page show through; the last one has 53 of padding and no
 * gap.
 */
const Section = ({
  title,
  button,
  last,
  children,
}: {
  title: string;
  /**
   * Sits in the same row as the title; when omitted, the title stands there alone.
   */
  button?: ReactNode;
  /**
   * Meant for the bottom section only, since it removes the gap to whatever follows.
   */
  last?: boolean;
  children: ReactNode;
}) => (
  <Box look="bgWhite" style={{ marginBottom: last ? 0 : 16, padding: 20, paddingBottom: last ? 53 : 30 }}>
    <Box spread style={{ marginBottom: 16 }}>
      <Words look={['font20', 'bold']}>{title}</Words>
      {button}
    </Box>
    {children}
  </Box>
);

/**
 * Each entry is time, title, note, in the order the card destructures them. The time is also the
 * React key, so two appointments at the same time would clash. Titles are cut at two lines, which
 * a line break inside the text already uses up.
 */
const appointments = [
  ['오전 10:30 ~', '놀이공원역 아파트\n전세 계약', '김하늘 고객님, 방문 예약'],
  ['오후 02:00 ~', '시청 앞 상가 매매', '박바다 고객님, 전화 예약'],
];
/**
 * Each entry is picture name, label, count. The const assertion keeps the picture names as literal
 * types instead of widening them to string. Counts are text, so '0' is drawn like the others, and
 * the 999 inside the circle is a separate literal that is not summed from these.
 */
const portals = [
  ['icon_naver', '네이버', '999'],
  ['icon_114', '매물나라', '999'],
  ['icon_bangcall', '방부름', '10'],
  ['icon_villa', '빌라마을', '0'],
] as const;
/**
 * Order matters: the first notice gets the icon, bold text and the dark colour, the rest a grey
 * dot and grey text. The text is the key, so each notice must be unique.
 */
const notices = [
  '매물 등록 화면이 바뀌었습니다',
  '설 연휴 휴무 안내',
  '허위매물 신고 방법 안내',
  '검증 수수료 안내',
  '시스템 점검 안내',
];
/**
 * Three tiles of 33.33 percent add up to 99.99, so they fit one row and the six links wrap into
 * two. Only a row gap is set; a column gap would push the third tile onto the next line.
 */
const links = [
  ['link_naver', '네이버 부동산'],
  ['link_114', '매물나라'],
  ['link_calc', '부동산계산기'],
  ['link_call', '방부름'],
  ['link_iros', '인터넷등기소'],
  ['link_gov', '정부24'],
] as const;

/**
 * The red panel is absolutely positioned and comes first in its box, so the date, greeting and
 * cards are painted over it. In the verification card, the marker and its caption are children of
 * the 70 percent fill and hang from its right edge, so changing the width moves both. The offsets
 * -18.5 and -16.5 centre a 37 by 37 picture on the end of the 4-high bar, as -16.5 + 18.5 = 2.
 */
export default function SampleMainBiz() {
  return (
    <Page background="#f5f5f5">
      <Box look={['bgWhite', 'pT20']}>
        <Box style={{ position: 'absolute', top: 0, left: 0, right: 0, height: 308.9, backgroundColor: RED }} />
        <Box row style={{ justifyContent: 'flex-end', paddingHorizontal: 20 }}>
          <Words look={['h2', 'textWhite']}>
            02.14<Words look={['h3', 'thin', 'textWhite']}> 월</Words>
          </Words>
          <Words
            look={['font12', 'bold', 'textWhite', 'bgGrayA']}
            style={{ marginLeft: 14, paddingHorizontal: 6, paddingVertical: 2 }}
          >
            음력 01. 14
          </Words>
        </Box>
        <Words look="textWhite" style={{ paddingHorizontal: 20, fontSize: 28, lineHeight: 42 }}>
          <Words look="bold" style={{ fontSize: 28, textDecorationLine: 'underline' }}>
            김옐루님
          </Words>
          {'\n업무일정을 확인하세요!'}
        </Words>
        <Words look="textWhite" style={{ paddingHorizontal: 20, fontSize: 15 }}>
          <Words look="bold" style={{ fontSize: 39, color: '#efff60' }}>
            1
          </Words>
          {' / 7'}
        </Words>
        <HorizontalScroll style={{ gap: 20, padding: 20 }}>
          {appointments.map(([time, title, note]) => (
            <Box
              key={time}
              look="bgWhite"
              style={{
                width: 190,
                height: 190,
                gap: 8,
                alignItems: 'flex-start',
                padding: 16,
                boxShadow: '0 4px 16px rgba(0,0,0,.3)',
              }}
            >
              <Words
                look={['font12', 'bold']}
                style={{ paddingHorizontal: 6, borderWidth: 1, borderColor: RED, color: RED }}
              >
                TODAY
              </Words>
              <Words look="h2n" style={{ marginTop: 2, color: '#222' }}>
                {time}
              </Words>
              <Words look="h1" lines={2} style={{ lineHeight: 24 }}>
                {title}
              </Words>
              <Words style={{ color: '#999' }}>{note}</Words>
            </Box>
          ))}
        </HorizontalScroll>
      </Box>
      <Section
        title="서비스 중인 내 매물"
        button={
          <Tap>
            <Words look="bold">매물등록</Words>
          </Tap>
        }
      >
        <Box spread>
          <Box look="center" style={{ width: 149, height: 149 }}>
            <Pic name="circle" size={[149, 149]} style={{ position: 'absolute' }} />
            <Words look="bold" style={{ fontSize: 42 }}>
              999
            </Words>
            <Words style={{ fontSize: 13, color: '#666' }}>서비스 중 매물</Words>
          </Box>
          <Box style={{ flexShrink: 1, gap: 5 }}>
            {portals.map(([icon, name, count]) => (
              <Box key={icon} spread style={{ width: 157, maxWidth: '100%' }}>
                <Box row style={{ gap: 6 }}>
                  <Pic name={icon} />
                  <Words look="font12" style={{ color: '#666' }}>
                    {name}
                  </Words>
                </Box>
                <Words look="font22" style={{ color: '#222' }}>
                  {count}
                </Words>
              </Box>
            ))}
          </Box>
        </Box>
      </Section>
      <Section title="네이버 검증 매물">
        <Box look="bgWhite" style={{ padding: 24, borderRadius: 20, boxShadow: '0 2px 12px rgba(0,0,0,.12)' }}>
          <Box row style={{ gap: 4 }}>
            <Pic name="icon_naver" />
            <Words look={['font12', 'bold']} style={{ color: '#4b5055' }}>
              2200012345
            </Words>
          </Box>
          <Box row style={{ gap: 8, marginTop: 16 }}>
            <Words look="h1">아파트</Words>
            <Dot size={6} />
            <Words look="h1">매매 5억 3,000만원</Words>
          </Box>
          <Words style={{ marginTop: 8, color: '#666' }}>서울특별시 옐루구 놀이로 12</Words>
          <Box style={{ height: 4, marginTop: 39, marginBottom: 37, borderRadius: 2, backgroundColor: '#ffeadc' }}>
            <Box style={{ width: '70%', height: 4, borderRadius: 2, backgroundColor: '#f15849' }}>
              <Pic name="progress_dot" style={{ position: 'absolute', right: -18.5, top: -16.5 }} />
              <Words
                look={['font12', 'bold']}
                style={{ position: 'absolute', right: -22, top: 23, width: 60, textAlign: 'right' }}
              >
                등본확인
              </Words>
            </Box>
          </Box>
        </Box>
        <Box row style={{ alignSelf: 'center', gap: 8, marginTop: 16 }}>
          <Dot size={8} color="#999" />
          <Dot size={8} color="#e1e1e1" />
          <Dot size={8} color="#e1e1e1" />
        </Box>
      </Section>
      <Section title="공지사항" button={<Link look="bold">더보기</Link>}>
        <Box style={{ gap: 15 }}>
          {notices.map((notice, index) => (
            <Tap key={notice} row style={{ gap: 9 }}>
              {index ? <Dot color="#666" /> : <Pic name="icon_noti" />}
              <Words lines={1} look={!index && 'bold'} style={{ flex: 1, color: index ? '#666' : '#222' }}>
                {notice}
              </Words>
            </Tap>
          ))}
        </Box>
      </Section>
      <Section title="유용한 링크 모음" last>
        <Box row style={{ flexWrap: 'wrap', rowGap: 24 }}>
          {links.map(([icon, label]) => (
            <Tap key={icon} look="center" style={{ width: '33.33%', gap: 8 }}>
              <Pic name={icon} />
              <Words>{label}</Words>
            </Tap>
          ))}
        </Box>
      </Section>
    </Page>
  );
}
