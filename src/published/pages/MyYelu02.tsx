/*
 * Renders a static order list: a period picker, three blocks that each open with an order head, a
 * no-data element, and a legend that explains the order states. The component reads constants
 * built once at module load and takes no props.
 */
import { colors } from '@/components/look/theme';

import { Box, HorizontalLine, Words } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Flag } from '../kit/labels';
import { Nodata, OrderHead, OrderItem, Period, ReturnsNote } from '../kit/mypage';
import { Block, Page } from '../kit/Page';

/**
 * Pairs of label and meaning, unpacked by position in the legend. The label is also the React key,
 * so two rows must not share one.
 */
const states = [
  [
    '제품준비중',
    '주문, 결제 완료 후 배송을 위한 제품을 포장중입니다. 제품준비중 단계 이후에는 주문취소가 불가하고 고객센터를 통해 반품 및 환불 신청을 진행해주시기 바랍니다.',
  ],
  ['배송중', '상품을 고객님께 배송중입니다. 배송조회와 리뷰 작성이 가능합니다.'],
  ['배송완료', '상품이 고객님께 배송 완료된 단계입니다.'],
  ['주문취소', '주문취소 처리가 완료된 단계입니다.'],
];
/**
 * One element placed in two order blocks; an edit here changes both.
 */
const camera = (
  <OrderItem
    name="옐루옐루 어린이카메라 방수 충격방지 목걸이형 사진 동영상 셀프촬영"
    price="65,000"
    option="카메라 (핑크)"
    state={<Flag kind="main">상품준비중</Flag>}
  />
);
/**
 * Shared in the same way, under the play mat and under the second camera.
 */
const buttons = <SmallButtons labels={['리뷰쓰기', '배송조회']} />;

export default function MyYelu02() {
  return (
    <Page background={colors.grayF}>
      <Box look="bgWhite">
        <Period />
      </Box>
      <Block>
        <OrderHead />
        {camera}
        <HorizontalLine />
        <OrderItem name="옐루 놀이매트" price="135,000" state={<Flag kind="main">배송중</Flag>} />
        {buttons}
      </Block>
      <Block>
        <OrderHead />
        {camera}
        {buttons}
      </Block>
      <Block>
        <OrderHead />
        <OrderItem name="옐루 블록 세트" price="65,000" option="블록 (파랑)" state={<Flag>취소접수</Flag>} />
      </Block>
      <Nodata />
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          주문상태 안내
        </Words>
        <HorizontalLine />
        {states.map(([label, meaning]) => (
          <Box key={label} row style={{ alignItems: 'flex-start', paddingTop: 14 }}>
            <Words look={['small', 'textGray8']} style={{ width: '25%' }}>
              {label}
            </Words>
            <Words look={['small', 'flex1']}>{meaning}</Words>
          </Box>
        ))}
        <ReturnsNote />
      </Block>
    </Page>
  );
}
