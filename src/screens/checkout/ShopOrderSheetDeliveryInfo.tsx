import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AddressRecord, ChoiceCode } from '@/api/types';
import { useAddressChooser } from '@/components/addresses/useAddressChooser';
import { ChoiceWithText } from '@/components/forms/ChoiceWithText';
import AppTheme from '@/components/look/theme';
import { Block } from '@/components/orders/Block';
import type { CheckedBlock } from '@/components/orders/useOrderPayment';
import Toast from '@/components/overlays/Toast';
import { Touchable } from '@/components/pressing/Touchable';
import type { PageHandle } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';

import { AddressBox } from './AddressBox';
import { ContactFields } from './ContactFields';
import type { OrdererInfo } from './ShopOrderSheetOrdererInfo';
import { useDeliveryAddress } from './useDeliveryAddress';

export type DeliveryInfo = {
  address: AddressRecord | undefined;
  /** True while the saved addresses load, one of which is then chosen. */
  isLoading: boolean;
  /** The recipient's name and phone number. */
  name: string;
  phone: string;
  message: string | undefined;
  messageCode: string | undefined;
};

const NAME = '받는분 이름을 입력해주세요';
const PHONE = '받는분 휴대폰 번호를 입력해주세요';

/** The message about what an address lacks for a delivery, if anything. */
function addressProblem(address: AddressRecord | undefined) {
  if (!address?.adres1) return '받는 주소를 선택해주세요';
  if (!address.adres2) {
    return address.adresNo ? '주소 관리에서 상세주소를 입력해주세요' : '상세주소를 입력해주세요';
  }
  return address.zipNo ? undefined : '받는 주소를 선택해주세요';
}

type DeliveryProps = {
  ref?: Ref<CheckedBlock>;
  scrollToRef: PageHandle['scrollTo'];
  orderUserInfo: Partial<OrdererInfo>;
  deliveryMessageList: ChoiceCode[];
  onChangeDeliveryInfo: (delivery: DeliveryInfo) => void;
};

/** The fields about the delivery: address, message to the courier and recipient. */
export function ShopOrderSheetDeliveryInfo({
  ref,
  scrollToRef,
  orderUserInfo,
  deliveryMessageList,
  onChangeDeliveryInfo,
}: DeliveryProps) {
  const { address, setAddress, state, failure, reload } = useDeliveryAddress();
  const [message, setMessage] = useState<string>();
  const [messageCode, setMessageCode] = useState<string>();
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const block = useRef<View>(null);
  const recipient = useRef<CheckedBlock>(null);

  const report = useEffectEvent(onChangeDeliveryInfo);
  const isLoading = !address && state === 'loading';
  useEffect(
    () => report({ address, isLoading, name, phone, message, messageCode }),
    [address, isLoading, name, phone, message, messageCode],
  );

  const openAddresses = useAddressChooser((chosen) => {
    if (chosen.zipNo) setAddress(chosen);
    else Toast.show('선택할 수 없는 주소입니다.');
  });

  useImperativeHandle(ref, () => ({
    checkValidation: () => {
      const problem = addressProblem(address);
      if (problem) return { message: problem, callback: () => scrollToRef(block.current) };
      return recipient.current?.checkValidation();
    },
  }));

  const ordererKnown = Boolean(orderUserInfo.name || orderUserInfo.phone);
  return (
    <Block ref={block} title="배송정보">
      <AddressBox
        address={address}
        state={state}
        failure={failure}
        onPress={() => openAddresses(address)}
        onTryAgain={reload}
      />
      <ChoiceWithText
        options={deliveryMessageList}
        own="직접 입력"
        value={message}
        placeHolder="배송 시 요청사항을 선택해주세요."
        textPlaceholder="내용을 직접 입력해주세요."
        maxLength={20}
        onChange={(text, code) => {
          setMessage(text);
          if (code !== undefined) setMessageCode(code);
        }}
      />
      <View style={styles.recipient}>
        <Text role="heading" style={[AppTheme.h1, AppTheme.flex1]}>
          받는분 정보
        </Text>
        <Touchable
          disabled={!ordererKnown}
          hitSlop={6}
          style={[AppTheme.btnTag, !ordererKnown && styles.disabled]}
          onPress={() => {
            setName(orderUserInfo.name ?? '');
            setPhone(orderUserInfo.phone ?? '');
          }}
        >
          <Text style={[AppTheme.btnTagText, !ordererKnown && AppTheme.textGrayA]}>주문자와 동일</Text>
        </Touchable>
      </View>
      <ContactFields
        ref={recipient}
        name={name}
        phone={phone}
        namePlaceholder={NAME}
        phonePlaceholder={PHONE}
        onChangeName={setName}
        onChangePhone={setPhone}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  recipient: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  disabled: { borderColor: AppTheme.colors.grayD },
});
