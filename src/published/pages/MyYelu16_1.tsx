/*
 * Shows search results for a district as two cards, with the heading as the page's top and
 * BackNext as its bottom. The address comes from the register kit, which MyYelu17 also reads.
 */
import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { Count } from '../kit/labels';
import { ChoiceCard } from '../kit/marks';
import { BackNext, centreAddress } from '../kit/register';

/**
 * The mapped booleans are both the chosen flag and, as text, the keys "true" and "false". Count
 * shows its own literal 2, so it has to change together with the array.
 */
export default function MyYelu16_1() {
  return (
    <Page
      padded
      top={
        <Box row style={{ alignItems: 'flex-start', gap: 4, padding: 20 }}>
          <Words look="font20">
            <Words look="bold">서울 옐루구</Words>에 대한 검색결과
          </Words>
          <Count>2</Count>
        </Box>
      }
      bottom={<BackNext />}
    >
      {[true, false].map((chosen) => (
        <ChoiceCard key={String(chosen)} chosen={chosen}>
          <Box style={{ flex: 1, gap: 6 }}>
            <Words look="h2n">햇살백화점 옐루점</Words>
            <Words look={['small', 'textGray8']}>{centreAddress}</Words>
          </Box>
        </ChoiceCard>
      ))}
    </Page>
  );
}
