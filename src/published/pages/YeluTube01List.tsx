import { colors } from '@/components/look/theme';

import { BottomBar, LimitPill, ListTop, TopButton } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { Page } from '../kit/Page';
import { VideoRow, VideoTags } from '../kit/video';

const rows = [
  { selected: true, liked: true, title: '옐루옐루' },
  { title: '신나는 노래 신나는 율동 신나는 체조 신나는 하루 신나는 친구들' },
  { selected: true, title: '엄마와함께부르는유아동요' },
  { selected: true, title: '엄마와 함께 부르는 유아 동요' },
  { title: '봄학기에배우는율동체조' },
  { title: '잠들기전에듣는자장가모음' },
];

export default function YeluTube01List() {
  return (
    <Page
      background={colors.grayF}
      top={<VideoTags active={1} />}
      bottom={
        <>
          <Box look="floatBtn">
            <Tap row>
              <Pic name="ic_play" />
              <Words look={['h2', 'textWhite', 'txtplay']}>재생하기</Words>
              <Box look="countBox">
                <Words look="count">12</Words>
              </Box>
            </Tap>
          </Box>
          <BottomBar />
        </>
      }
      overlay={
        <>
          <Box look="btmAlertLikeBox" style={{ marginVertical: 0 }}>
            <Words look="txtAlert">선택하신 영상이 내 플레이리스트에 추가되었습니다.</Words>
          </Box>
          <LimitPill />
          <TopButton />
        </>
      }
    >
      <Box look="bgWhite" style={{ marginBottom: 10, paddingTop: 20, paddingBottom: 14 }}>
        <ListTop />
        {rows.map((row) => (
          <VideoRow key={row.title} {...row} short />
        ))}
      </Box>
    </Page>
  );
}
