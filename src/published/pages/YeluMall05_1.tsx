/*
 * Shows the cart without products: the tabs stay and a message replaces the list.
 */
import { Page } from '../kit/Page';
import { Tabs } from '../kit/bars';
import { EmptyList } from '../kit/cards';

export default function YeluMall05_1() {
  return (
    <Page top={<Tabs labels={['옐루몰 3', '프로그램 2']} />}>
      <EmptyList style={{ paddingTop: 110 }}>장바구니에 담긴 제품이 없습니다.</EmptyList>
    </Page>
  );
}
