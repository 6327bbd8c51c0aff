import { Page } from '../kit/Page';
import { BottomBar, LimitPill, ListTop, TopButton } from '../kit/bars';
import { Box } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { EmptyList } from '../kit/cards';
import { VideoRow } from '../kit/video';

const rows = [
  { liked: true, title: '엄마와함께부르는유아동요모음집' },
  { liked: true, title: '옐루옐루' },
  { title: '신나는 노래 신나는 율동 신나는 체조 신나는 하루' },
  { liked: true, title: '봄학기에배우는율동체조모음집' },
  { liked: true, title: '옐루옐루' },
];

export default function YeluTube04PlayList() {
  return (
    <Page
      bottom={<BottomBar />}
      overlay={
        <>
          <TopButton bottom={130} />
          <LimitPill />
        </>
      }
    >
      <ListTop />
      {rows.map((row, index) => (
        <VideoRow key={index} {...row} />
      ))}
      <EmptyList>{'자주 보는 영상을\n플레이리스트로 만들어 보세요!'}</EmptyList>
      <Box style={{ paddingHorizontal: 20, paddingBottom: 120 }}>
        <FullButton label="영상 찜하러 가기" />
      </Box>
    </Page>
  );
}
