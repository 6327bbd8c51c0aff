/*
 * Renders a static order detail page, running from order number and date through the ordered items
 * and the payment summary to the delivery address. The component takes no props; the address rows
 * come from a constant and the rest is written in the markup.
 */
import { colors } from '@/components/look/theme';

import { Gap } from '../kit/bars';
import { HorizontalLine, Words } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Footer } from '../kit/Footer';
import { Flag } from '../kit/labels';
import { OrderItem, OrderNumber, OrderPayment } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { ValueRow } from '../kit/values';

/**
 * Label and value pairs, shown in this order with the label as React key, so labels must differ.
 * The two \n in the address split it into three lines: postcode, street, building.
 */
const delivery = [
  ['받는분', '김옐루'],
  ['주소', '[00000]\u200b\n서울시 옐루구 햇살동 12-3\n햇살빌딩 3층'],
  ['휴대폰번호', '010-0000-0000'],
  ['배송 시 요청사항', '부재 시 문 앞에 놓아주세요.'],
];

/**
 * Buttons follow their item as siblings, so an item and its button row have to be moved together.
 */
export default function MyYelu03() {
  return (
    <Page background={colors.grayF}>
      <Block first style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <OrderNumber />
        <Words look="textGray8">2022-03-30</Words>
      </Block>
      <Block>
        <OrderItem
          name="옐루옐루 어린이카메라"
          price="65,000"
          quantity="수량 : 2개"
          option="카메라 (핑크)"
          note={'수량 1건 부분취소\u200b'}
          state={<Flag kind="main">상품준비중</Flag>}
        />
        <SmallButtons labels={['주문취소']} />
        <HorizontalLine style={{ marginVertical: 20 }} />
        <OrderItem name="옐루 놀이매트" price="135,000" state={<Flag kind="main">배송중</Flag>} />
        <SmallButtons labels={['리뷰쓰기', '배송조회']} />
      </Block>
      <OrderPayment />
      <Block>
        <Words look={['h2', 'mB10']}>배송지 정보</Words>
        {delivery.map(([label, value]) => (
          <ValueRow key={label} label={label}>
            {value}
          </ValueRow>
        ))}
      </Block>
      <Gap />
      <Footer />
    </Page>
  );
}
