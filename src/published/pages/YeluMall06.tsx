/*
 * Renders the cart's programme side, where classes rather than products are ordered. The top slot
 * stacks tabs, branch tags and the select-all row. Below come the bookable programmes, the ones
 * that can't be booked, and the sums with the branch's discount rules, ending in the order button.
 */
import { colors } from '@/components/look/theme';

import { Tabs, Tags } from '../kit/bars';
import { Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { CartProgramme, CartTop } from '../kit/cart';
import { Notes } from '../kit/orders';
import { Block, Page } from '../kit/Page';
import { PaymentRows, Total } from '../kit/values';

/**
 * Shown as notes directly under the discount policy row, whose arrow is turned by 180 degrees.
 */
const policies = [
  '학기제 수업 사전접수 시 : 10% 할인',
  '학기제 수업 2종목, 2클래스 (동일 종목, 시간이 다른 경우) 이상 접수 시 : 각각 10% 할인',
  '학기제 수업 + 월수업 수강 시 : 학기제 수업에 한하여 10% 할인 적용',
];

/**
 * The three programmes cover the tick values on, off and disabled. The sums are split in two: the
 * first PaymentRows lists the amounts, and the second gets an empty rows array just to hold the
 * total, which places the discount rules between amounts and total. Merging them would move the
 * total above the rules or the rules below it.
 */
export default function YeluMall06() {
  return (
    <Page
      background={colors.grayF}
      top={
        <>
          <Tabs labels={['옐루몰 3', '프로그램 3']} active={1} />
          <Tags labels={['옐루옐루 햇살점 2', '옐루옐루 어드벤처 1']} />
          <CartTop text="전체선택 (1/2)" />
        </>
      }
    >
      <Block first>
        <CartProgramme
          name={'옐루챔프 '.repeat(6).trim()}
          price="123,130,000"
          place={'경기도 옐루시 놀이읍\n햇살로 25'}
          tick="on"
        />
        <HorizontalLine style={{ marginVertical: 20 }} />
        <CartProgramme name="옐루짐" tick="off" />
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 26 }}>
          예약불가 프로그램
        </Words>
        <CartProgramme name="옐루챔프" tick="disabled" />
      </Block>
      <Block style={{ paddingTop: 23 }}>
        <PaymentRows
          rows={[
            { label: '제품 금액', amount: '272,000' },
            { label: '할인 금액', amount: '-272,000', kind: 'red' },
            { label: '학기제 수업 사전접수 할인', amount: '-272,000', kind: 'small' },
            { label: '학기제 + 월수업 수강 할인', amount: '-272,000', kind: 'small' },
          ]}
        />
        <Tap spread look={['dropDownBox', 'h45Box', 'mT20']}>
          <Words look={['font12', 'textGrayA']}>옐루옐루 직영점(햇살) 할인정책 안내</Words>
          <Pic name="ic_arrow_b_5_disable" turn={180} />
        </Tap>
        <Notes lines={policies} style={{ marginBottom: 6, borderTopWidth: 0 }} />
        <PaymentRows rows={[]}>
          <Total label="총 결제 예정금액" amount="456,456,456" />
        </PaymentRows>
        <Words look={['font12', 'textGray8']} style={{ textAlign: 'right', marginBottom: 40 }}>
          쿠폰은 주문서에서 사용 가능합니다.
        </Words>
        <FullButton label="주문하기 (3)" />
      </Block>
    </Page>
  );
}
