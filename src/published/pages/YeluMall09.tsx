import { ProgrammeOrder } from '../kit/orders';

export default function YeluMall09() {
  return (
    <ProgrammeOrder
      place="옐루옐루 햇살점"
      addresses={['경기도 옐루시 놀이읍 햇살로 25\n햇살빌딩', '경기도 옐루시 놀이읍 햇살로 25']}
      remarks={['-', '아이가 낯을 가려요.']}
      consents
    />
  );
}
