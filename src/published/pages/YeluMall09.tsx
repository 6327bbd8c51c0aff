/*
 * Programme order at a branch, with two addresses, the first adding a building line.
 */
import { ProgrammeOrder } from '../kit/orders';
import { homeAddress } from '../kit/values';

export default function YeluMall09() {
  return (
    <ProgrammeOrder
      place="옐루옐루 햇살점"
      addresses={[`${homeAddress}\n햇살빌딩`, homeAddress]}
      remarks={['-', '아이가 낯을 가려요.']}
      consents
    />
  );
}
