/*
 * Shows three cancel reasons as unchosen cards in a sheet with two buttons; the reason text
 * doubles as React key, so reasons must differ.
 */
import { Sheet } from '../kit/Sheet';
import { Words } from '../kit/basics';
import { ButtonPair } from '../kit/buttons';
import { ChoiceCard } from '../kit/marks';

export default function MyYelu04_1() {
  return (
    <Sheet buttons={<ButtonPair labels={['취소', '적용']} />}>
      {['단순 변심', '주문 실수', '기타'].map((reason) => (
        <ChoiceCard key={reason} chosen={false}>
          <Words look="h2n">{reason}</Words>
        </ChoiceCard>
      ))}
    </Sheet>
  );
}
