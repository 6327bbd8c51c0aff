import { useEffect, useEffectEvent, useState, type Ref } from 'react';

import { Block } from '@/components/orders/Block';
import type { CheckedBlock } from '@/components/orders/useOrderPayment';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import { ContactFields } from './ContactFields';

export type OrdererInfo = { name: string; phone: string; email: string };

const NAME = '주문하시는 분 이름을 입력해주세요';
const PHONE = '주문하시는 분 휴대폰 번호를 입력해주세요';

type OrdererProps = { ref?: Ref<CheckedBlock>; onChangeUserInfo: (orderer: OrdererInfo) => void };

/** The fields about the parent who orders. */
export function ShopOrderSheetOrdererInfo({ ref, onChangeUserInfo }: OrdererProps) {
  const { moblphonNo, email } = useAppSelector(getUserInfo);
  const [name, setName] = useState('');
  const [phone, setPhone] = useState(moblphonNo ?? '');

  const report = useEffectEvent(onChangeUserInfo);
  useEffect(() => report({ name, phone, email }), [name, phone, email]);

  return (
    <Block title="주문자 정보">
      <ContactFields
        ref={ref}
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
