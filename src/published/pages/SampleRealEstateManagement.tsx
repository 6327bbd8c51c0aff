/*
 * Shows an agent's listings under a tab bar, with a total, filter and sort controls, and one
 * ListingRow per entry. Each entry of listings names its status labels and switches optional parts
 * on, and states turns a label into colours. Nothing is stateful: the selected tab and the open
 * menu are fixed by the data and by index.
 */
import { Page } from '../kit/Page';
import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { Dot } from '../kit/labels';

/**
 * Maps a status label to background, border and text colour, in that order. The key doubles as the
 * text shown in the badge, so renaming a key changes the page. For example, 결제대기 is white text on
 * a filled grey badge, while 서비스중 is blue text and border on white.
 */
const states = {
  임시저장: ['#fff', '#ccc', '#666'],
  거래완료: ['#fff', '#ccc', '#666'],
  확인실패: ['#fff', '#E5313B', '#E5313B'],
  결제대기: ['#aaa', '#aaa', '#fff'],
  접수증빙: ['#fff', '#607992', '#607992'],
  서비스중: ['#fff', '#1d63cf', '#1d63cf'],
  노출종료: ['#4b5055', '#4b5055', '#fff'],
} as const;
/**
 * Every row that shows portals draws this same full set; a listing cannot choose among them.
 */
const portals = [
  'icon_114_md',
  'icon_naver_md',
  'icon_villa_md_orange',
  'icon_bangcall_md_blue',
  'icon_kb_md',
] as const;

/**
 * Labels are limited to the keys of states, so a status without colours fails to compile. The
 * flags are optional, and a missing one counts as false.
 */
type Listing = { labels: (keyof typeof states)[]; menu?: boolean; portals?: boolean; proof?: boolean };
/**
 * The entries exercise different row shapes: the first has no footer, the second has an open menu
 * and a proof note but no portals, the third has both portals and proof. Keys are indexes, which
 * works while the order is fixed.
 */
const listings: Listing[] = [
  { labels: ['임시저장'] },
  { labels: ['확인실패'], menu: true, proof: true },
  { labels: ['결제대기', '접수증빙'], portals: true, proof: true },
  { labels: ['거래완료', '접수증빙'], portals: true },
  { labels: ['서비스중'], portals: true },
  { labels: ['노출종료', '접수증빙'], portals: true },
];

/**
 * An element built once when the module loads, not a component, so it takes no props and is passed
 * to the page as it is. Index 0 is drawn as the selected tab.
 */
const tabs = (
  <Box row look="bgWhite" style={{ height: 57.6, borderBottomWidth: 1, borderColor: '#e1e1e1' }}>
    {['매물리스트', '사진관리', '공동중개관리'].map((label, index) => (
      <Tap key={label} style={{ flex: 1, height: '100%', alignItems: 'center', justifyContent: 'flex-end' }}>
        <Words
          look="h2n"
          style={{
            paddingBottom: 12,
            borderBottomWidth: index ? 0 : 2,
            borderColor: '#222',
            color: index ? '#999' : '#222',
          }}
        >
          {label}
        </Words>
      </Tap>
    ))}
  </Box>
);

/**
 * The portals flag is renamed to shown so that the module's portals array stays reachable inside.
 * The open menu is absolutely positioned and can hang below its row, and later rows have a white
 * background; the raised zIndex keeps them from covering it. The footer is drawn only when there
 * are portals or proof, so its top margin never leaves an empty gap. The automatic left margin
 * pushes the last button to the right edge.
 */
const ListingRow = ({ labels, menu, portals: shown, proof }: Listing) => (
  <Box
    style={{
      zIndex: menu ? 1 : 0,
      paddingTop: 20,
      paddingBottom: 15,
      borderBottomWidth: 1,
      borderColor: '#e1e1e1',
      backgroundColor: 'white',
    }}
  >
    <Box spread>
      <Box row style={{ gap: 4 }}>
        {labels.map((label) => {
          // The names match the style properties, so the tuple can be used in shorthand: the first
          // two go to the box, the third to the text.
          const [backgroundColor, borderColor, color] = states[label];
          return (
            <Box
              key={label}
              look="center"
              style={{ minWidth: 49, paddingHorizontal: 3, borderWidth: 1, backgroundColor, borderColor }}
            >
              <Words look={['font12', 'bold']} style={{ lineHeight: 24, color }}>
                {label}
              </Words>
            </Box>
          );
        })}
      </Box>
      <Tap look="center" label="더보기" style={{ width: 30, height: 30, gap: 3 }}>
        <Dot />
        <Dot />
        <Dot />
      </Tap>
    </Box>
    <Box row style={{ gap: 8, marginTop: 10 }}>
      <Words look="h2">아파트</Words>
      <Dot color="#ccc" />
      <Words look="h2">매매 5억 3,000만원</Words>
    </Box>
    <Words style={{ marginTop: 4, color: '#666' }}>서울특별시 옐루구 놀이로 12</Words>
    {(shown || proof) && (
      <Box row style={{ flexWrap: 'wrap', gap: 4, marginTop: 22 }}>
        {shown && (
          <Box row style={{ gap: 12 }}>
            {portals.map((name) => (
              <Tap key={name} label="부동산 사이트">
                <Pic name={name} />
              </Tap>
            ))}
          </Box>
        )}
        {proof && (
          <Words look="bold" style={{ fontSize: 11, color: '#607992' }}>
            [접수증빙]
          </Words>
        )}
        {shown && (
          <Tap
            look="center"
            style={{ width: 90, height: 36, marginLeft: 'auto', borderWidth: 1, borderColor: '#E5313B' }}
          >
            <Words look={['font12', 'bold']} style={{ color: '#E5313B' }}>
              공동중개
            </Words>
          </Tap>
        )}
      </Box>
    )}
    {menu && (
      <Box
        look="bgWhite"
        style={{
          position: 'absolute',
          top: 53,
          right: 0,
          width: 100,
          gap: 16,
          padding: 14,
          borderWidth: 1,
          borderColor: '#d1d1d1',
          boxShadow: '0 2px 8px rgba(0,0,0,.16)',
        }}
      >
        {['거래완료', '노출종료', '수정', '삭제'].map((label) => (
          <Tap key={label} look="center">
            <Words style={{ color: '#222' }}>{label}</Words>
          </Tap>
        ))}
      </Box>
    )}
  </Box>
);

/**
 * The explicit space before the red number is needed because JSX drops whitespace at a line break.
 * The total 1,234 is a literal and does not follow the six entries of listings.
 */
export default function SampleRealEstateManagement() {
  return (
    <Page top={tabs} style={{ paddingHorizontal: 20, paddingVertical: 40 }}>
      <Box spread style={{ alignItems: 'flex-end', marginBottom: 10 }}>
        <Words look="bold">
          총{' '}
          <Words look="bold" style={{ color: '#E5313B' }}>
            1,234
          </Words>
          건
        </Words>
        <Box row style={{ gap: 8 }}>
          {(
            [
              ['icon_filter', '검색필터'],
              ['icon_sort', '최신순'],
            ] as const
          ).map(([icon, label]) => (
            <Tap key={icon} row style={{ gap: 4 }}>
              <Pic name={icon} />
              <Words look={['font12', 'bold']}>{label}</Words>
            </Tap>
          ))}
        </Box>
      </Box>
      <HorizontalLine color="#222" />
      {listings.map((listing, index) => (
        <ListingRow key={index} {...listing} />
      ))}
    </Page>
  );
}
