/*
 * Lists people to choose from as cards between a fixed heading block and BackNext, followed by
 * AddChild and LostNumber. The heading block goes in through the page's top and not among its
 * children. Nothing is stored here; the chosen state is written into the mapped array.
 */
import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { AddChild, StepHead } from '../kit/booking';
import { Photo } from '../kit/cards';
import { ChoiceCard } from '../kit/marks';
import { BackNext, ChosenClass, LostNumber } from '../kit/register';

/**
 * One boolean drives both chosen and glow, so the first card has both and the second neither.
 */
export default function MyYelu18() {
  return (
    <Page
      padded
      top={
        <Box style={{ padding: 20, paddingBottom: 0 }}>
          <StepHead title={'선생님 선택\u200b'} step={3} of={4} />
          <ChosenClass button />
          <Words look="large">{'수강하신 선생님을 선택해 주세요. '}</Words>
          <Words look="large">{'해당 수업에 참여하는 자녀를 선택해 주세요.\u200b'}</Words>
        </Box>
      }
      bottom={<BackNext />}
    >
      {[true, false].map((chosen) => (
        <ChoiceCard key={String(chosen)} chosen={chosen} glow={chosen}>
          <Photo />
          <Box style={{ flex: 1, gap: 6, marginLeft: 14 }}>
            <Words look="h2n">김하늘</Words>
            <Words look={['font12', 'textGray8']}>2019.03.30 / 36개월 남아</Words>
          </Box>
        </ChoiceCard>
      ))}
      <AddChild />
      <LostNumber />
    </Page>
  );
}
