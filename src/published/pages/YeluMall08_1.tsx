/*
 * Shows coupons to pick from in a sheet, once unchosen and once chosen.
 */
import { Sheet } from '../kit/Sheet';
import { Box, Words } from '../kit/basics';
import { ButtonPair } from '../kit/buttons';
import { ChoiceCard } from '../kit/marks';

/**
 * Maps over the two states themselves, so the flag drives both chosen and glow. It is turned into
 * a string because a React key can't be typed as a boolean.
 */
export default function YeluMall08_1() {
  return (
    <Sheet buttons={<ButtonPair labels={['취소', '적용']} />}>
      {[false, true].map((chosen) => (
        <ChoiceCard key={String(chosen)} chosen={chosen} glow={chosen}>
          <Box style={{ flex: 1, gap: 4 }}>
            <Words look="large">[장바구니 할인] 2,000원 할인쿠폰</Words>
            <Words look={['font12', 'textGrayA']}>2022.02.14 ~ 2022.02.24</Words>
          </Box>
        </ChoiceCard>
      ))}
    </Sheet>
  );
}
