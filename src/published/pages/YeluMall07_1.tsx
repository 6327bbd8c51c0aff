/*
 * Offers delivery requests as choice cards in a sheet, with cancel and apply buttons.
 */
import { Sheet } from '../kit/Sheet';
import { Words } from '../kit/basics';
import { ButtonPair } from '../kit/buttons';
import { ChoiceCard } from '../kit/marks';

/**
 * Order matters: index 3, the entry for typing one's own text, is the one shown as chosen.
 */
const requests = [
  '부재 시 경비실에 맡겨주세요.',
  '부재 시 문 앞에 놓아주세요.',
  '배송 전 미리 연락주세요.',
  '직접 입력',
];

export default function YeluMall07_1() {
  return (
    <Sheet buttons={<ButtonPair labels={['취소', '적용']} />}>
      {requests.map((request, index) => (
        <ChoiceCard key={request} chosen={index === 3}>
          <Words look="h2n">{request}</Words>
        </ChoiceCard>
      ))}
    </Sheet>
  );
}
