import { HorizontalScroll } from './Page';
import { VerticalLine, Box, Pic, Tap, Words, type Look } from './basics';
import { PageDots } from './labels';

const keywords = [
  ['ic_data', '다양한 자료로 수업해요'],
  ['ic_credit', '칭찬을 잘해주세요'],
  ['ic_fun', '아이가 재미있어해요'],
  ['ic_class_blue', '수업 구성이 좋아요'],
  ['ic_like_blue', '아이들이 마음을 잘 헤아려주세요'],
] as const;

type KeywordsProps = { wrap?: boolean; pressable?: boolean };

/** The keywords that parents chose in a review, in one scrolling row; with `wrap`, in several rows. */
export function Keywords({ wrap, pressable }: KeywordsProps) {
  const Chip = pressable ? Tap : Box;
  const chips = keywords.map(([icon, label]) => (
    <Chip
      key={icon}
      row
      style={{ height: 32, gap: 6, paddingHorizontal: 12, borderRadius: 16, backgroundColor: 'rgba(76,117,255,0.08)' }}
    >
      <Pic name={icon} />
      <Words look="font12">{label}</Words>
    </Chip>
  ));
  return wrap ? (
    <Box row style={{ flexWrap: 'wrap', gap: 8 }}>
      {chips}
    </Box>
  ) : (
    <HorizontalScroll style={{ gap: 8, paddingRight: 20 }}>{chips}</HorizontalScroll>
  );
}

/** The author and date of a review. */
export const Writer = ({ look = 'textGray8' }: { look?: Look }) => (
  <Box row>
    <Words look={look}>ylyl******</Words>
    <VerticalLine gap={15} />
    <Words look="textGray8">2022.03.01</Words>
  </Box>
);

/** The first of five photos, at full width. `share` is its height in relation to the width. */
export const BigPhoto = ({ share = 1 }: { share?: number }) => (
  <Box look="center" style={{ width: '100%', aspectRatio: 1 / share, overflow: 'hidden' }}>
    <Pic name="sample01" style={{ width: '100%', height: '100%', resizeMode: share === 1 ? 'cover' : 'contain' }} />
    <PageDots gap={10} style={{ position: 'absolute', bottom: 30 }} />
  </Box>
);
