import type { ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

import { CollapsibleHeading, Gap } from './bars';
import { VerticalLine, Box, Pic, type PictureName, HorizontalLine, Words } from './basics';
import { FullButton } from './buttons';
import { Frame } from './cards';
import { Entry } from './fields';
import { ConsentRow } from './marks';
import { Block, Page } from './Page';
import { ClassFacts, homeAddress, sampleRemark, type SumRow, PaymentRows, Total, Amount } from './values';

/** A list of notes, each with a short dash in front. */
export const Notes = ({ lines, style }: { lines: readonly string[]; style?: ViewStyle }) => (
  <Box look="bgGrayF" style={[{ padding: 20, borderWidth: 1, borderColor: colors.grayD }, style]}>
    {lines.map((line) => (
      <Box key={line} row style={{ alignItems: 'flex-start' }}>
        <Box look="bgBlack" style={{ width: 3, height: 1, marginTop: 11, marginRight: 3 }} />
        <Words look="font12" style={{ flex: 1, lineHeight: 24 }}>
          {line}
        </Words>
      </Box>
    ))}
  </Box>
);

/** The label of the main address. */
export const MainAddress = () => (
  <Box
    row
    style={{
      gap: 3,
      paddingHorizontal: 7,
      paddingVertical: 3,
      borderRadius: 10,
      backgroundColor: 'rgba(76, 117, 255,0.15)',
    }}
  >
    <Pic name="ic_star_20" size={[9, 9]} />
    <Words look={['h5', 'textMain']}>대표</Words>
  </Box>
);

type OrderedProps = { name: string; picture: PictureName; line: string; listPrice: string; quantity?: string };

/** An ordered product or class, with its picture and price. */
const Ordered = ({ name, picture, line, listPrice, quantity }: OrderedProps) => (
  <Box style={{ gap: 14 }}>
    <Words>{name}</Words>
    <Box row style={{ gap: 16 }}>
      <Frame name={picture} />
      <Box style={{ flex: 1, gap: 6 }}>
        <Words look={['font12', 'textGray8']}>{line}</Words>
        <Box row style={{ flexWrap: 'wrap', columnGap: 6 }}>
          <Amount amount="130,000" />
          <Amount amount={listPrice} look={['font12', 'textGrayA']} unitLook={['h5', 'textGrayA']} struck />
        </Box>
        {quantity && <Words look={['font12', 'textGray8']}>{quantity}</Words>}
      </Box>
    </Box>
  </Box>
);

export const OrderedProduct = () => (
  <Ordered name="옐루옐루 어린이카메라" picture="sample02" line="옵션 : 핑크/2T" listPrice="69,000" quantity="1개" />
);

/** The coupon discount, then the total with the amounts that it consists of. */
export const OrderSums = ({ amount, rows }: { amount: string; rows: readonly SumRow[] }) => (
  <>
    <Gap />
    <CollapsibleHeading label="쿠폰적용" turn={-90}>
      <Words look="textRed">2,000원 할인</Words>
    </CollapsibleHeading>
    <Gap />
    <CollapsibleHeading label="총 결제금액">
      <Amount amount={amount} look="h2" unitLook="font12" />
    </CollapsibleHeading>
    <Box look={['bgWhite', 'pH20', 'pB20']}>
      <PaymentRows rows={rows}>
        <Total label="총 결제 금액" amount="456,456,456" />
      </PaymentRows>
    </Box>
  </>
);

/** The pay button of an order sheet; `agreed` adds the sentence of consent above it. */
export const PayBlock = ({ agreed, amount }: { agreed?: boolean; amount: string }) => (
  <Box look="bgWhite" style={{ gap: 20, padding: 20 }}>
    {agreed && (
      <Words look="large" style={{ textAlign: 'center' }}>
        주문내용을 확인하였으며, 결제에 동의합니다.
      </Words>
    )}
    <FullButton>
      <Words look={['btnFullText', 'textWhite']}>
        <Words look={['btnFullText', 'bold', 'textWhite']}>{amount}</Words>
        <Words look={['font12', 'textWhite']}>원</Words> 결제하기
      </Words>
    </FullButton>
  </Box>
);

type ProgrammeOrderProps = {
  place: string;
  /** The text next to each picture; by default the place. */
  line?: string;
  addresses?: readonly [string, string];
  remarks?: readonly [string, string];
  /** Shows a check box for each of the place's terms, instead of one sentence above the button. */
  consents?: boolean;
  /** Asks for the licence plate of the visitor's car. */
  car?: boolean;
};

/** The order sheet of two classes. */
export const ProgrammeOrder = ({
  place,
  line = place,
  addresses = [homeAddress, homeAddress],
  remarks = [sampleRemark, sampleRemark],
  consents,
  car,
}: ProgrammeOrderProps) => (
  <Page background={colors.grayF}>
    <CollapsibleHeading label="프로그램 확인">
      <Box row>
        <Words>{place}</Words>
        <VerticalLine color={colors.gray8} />
        <Amount amount="2" look="h2" unit="개" unitLook={['font12', 'thin']} />
      </Box>
    </CollapsibleHeading>
    <Block>
      {addresses.map((address, index) => (
        <Box key={index} style={{ gap: 14 }}>
          {index > 0 && <HorizontalLine style={{ marginTop: 20, marginBottom: 6 }} />}
          <Ordered name="옐루챔프 봄학기 놀이체육" picture="sample04" line={line} listPrice="169,000" />
          <ClassFacts place={address} remark={remarks[index]} />
        </Box>
      ))}
    </Block>
    <Block style={{ gap: 10 }}>
      <Words look="h2">신청자 정보</Words>
      <Entry placeholder={'신청하시는 분(보호자) 이름을 입력해주세요\u200b.'} />
      <Entry placeholder="-없이 숫자만 입력" />
      {car && (
        <Box look="mT10">
          <Words look={['label', 'thin', 'textBlack']}>
            <Words look="textMain">[추가정보]</Words> 비투숙객 차량번호 등록
          </Words>
          <Entry placeholder="차량 번호 전체 입력(ex.000가 0000)" />
        </Box>
      )}
    </Block>
    <OrderSums
      amount="104,000"
      rows={[
        { label: '제품 금액', amount: '272,000' },
        { label: '할인 금액', amount: '-272,000', kind: 'red' },
        { label: '학기제 수업 사전접수 할인', amount: '-272,000', kind: 'small' },
      ]}
    />
    {consents && (
      <>
        <Gap />
        <CollapsibleHeading label="주문 동의" turn={0} />
        <Box look={['bgWhite', 'pH20']}>
          <ConsentRow ticked text={`[필수] ${place} 이용약관\u200b`} arrow="turned" />
          <ConsentRow text="[필수] 개인정보수집 및 활용 동의" arrow="plain" />
          <ConsentRow text="[선택] 마케팅 정보 수신 동의" arrow="plain" />
        </Box>
        <Gap />
      </>
    )}
    <PayBlock agreed={!consents} amount="104,000" />
  </Page>
);
