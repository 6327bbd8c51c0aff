import { colors } from '@/components/look/theme';

import { BottomBar, TopButton } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { Page, HorizontalScroll } from '../kit/Page';
import { Thumbnail, VideoFlags, VideoTags } from '../kit/video';

const Shelf = ({ heading, first }: { heading: string; first?: boolean }) => (
  <Box look="bgWhite" style={{ marginBottom: 10, paddingTop: first ? 20 : 30, paddingBottom: 30 }}>
    <Box row style={{ marginBottom: 12, paddingLeft: 20 }}>
      <Words look="h2" style={{ flex: 3 }}>
        {heading}
      </Words>
      <Tap label="더보기" style={{ flex: 1, alignItems: 'flex-end', paddingRight: 20 }}>
        <Pic name="icon_arrow_back" />
      </Tap>
    </Box>
    <HorizontalScroll style={{ gap: 13, paddingHorizontal: 20 }}>
      {[1, 2, 3, 4].map((card) => (
        <Tap key={card} style={{ width: 133 }}>
          <Thumbnail wide />
          <VideoFlags />
          <Words look="body">엄마와 함께 부르는 신나는 유아동요</Words>
        </Tap>
      ))}
    </HorizontalScroll>
  </Box>
);

export default function YeluTube01() {
  return (
    <Page background={colors.grayF} top={<VideoTags active={0} />} bottom={<BottomBar />} overlay={<TopButton />}>
      <Shelf heading="학기별 영상" first />
      <Shelf heading="옐루프렌즈송" />
      <Shelf heading="율동체조" />
    </Page>
  );
}
