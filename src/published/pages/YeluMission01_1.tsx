import { Sheet } from '../kit/Sheet';
import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Locked } from '../kit/events';

export default function YeluMission01_1() {
  return (
    <Sheet style={{ paddingBottom: 20 }}>
      <Box style={{ alignItems: 'center', gap: 14 }}>
        <Locked scale={1.14} />
        <Words look={['h2', 'textMain']}>
          1<Words look={['thin', 'textGray8']}>{' / 3'}</Words>
        </Words>
        <Words look="h1">소문내기 대장</Words>
        <Words look="textGray8" style={{ lineHeight: 21, textAlign: 'center' }}>
          {'상세 페이지 공유하기를 통해\n3회 이상 소문내 주세요! '}
        </Words>
        <FullButton kind="main" label="바로가기" style={{ alignSelf: 'stretch', marginTop: 10, borderRadius: 6 }} />
      </Box>
    </Sheet>
  );
}
