import { useEffect, useEffectEvent, useState, type Ref } from 'react';

import { ClassType } from '@/base/constants';
import Input from '@/components/forms/Input';
import AppTheme from '@/components/look/theme';
import { Block } from '@/components/orders/Block';
import type { CheckedBlock } from '@/components/orders/useOrderPayment';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import { ContactFields } from './ContactFields';

export type ApplicantInfo = { name: string; phone: string; email: string; carNum: string };

const NAME = '신청하시는 분(보호자) 이름을 입력해주세요\u200b';
const PHONE = '신청하시는 분(보호자) 휴대폰 번호를 입력해주세요';

type ApplicantProps = {
  ref?: Ref<CheckedBlock>;
  /** A value of `ClassType`. */
  classType: string;
  onChangeUserInfo: (applicant: ApplicantInfo) => void;
};

/** The fields about the parent who books, with the car's number for places that let cars in. */
export function ClassOrderSheetApplicantInfo({ ref, classType, onChangeUserInfo }: ApplicantProps) {
  const { moblphonNo, email } = useAppSelector(getUserInfo);
  const [name, setName] = useState('');
  const [phone, setPhone] = useState(moblphonNo ?? '');
  const [carNum, setCarNum] = useState('');

  const report = useEffectEvent(onChangeUserInfo);
  useEffect(() => report({ name, phone, email, carNum }), [name, phone, email, carNum]);

  return (
    <Block title="신청자 정보">
      <ContactFields
        ref={ref}
        name={name}
        phone={phone}
        namePlaceholder={NAME}
        missingName={`${NAME}.`}
        phonePlaceholder={PHONE}
        onChangeName={setName}
        onChangePhone={setPhone}
      />
      {classType === ClassType.Advanture && (
        <>
          <Text style={AppTheme.h3}>
            <Text style={AppTheme.textMain}>[추가정보]</Text> 비투숙객 차량번호 등록
          </Text>
          <Input
            aria-label="차량 번호"
            value={carNum}
            onChangeText={setCarNum}
            maxLength={15}
            placeholder="차량 번호 전체 입력(ex.000가 0000)"
          />
        </>
      )}
    </Block>
  );
}
