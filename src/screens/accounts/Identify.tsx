import { useRef, useState } from 'react';

import Button, { ButtonType } from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import AppTheme from '@/components/look/theme';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { focusField } from '@/platform/keyboard';

import CertifiedPhone, { CertifiedType } from './CertifiedPhone';
import CustomTextInput from './CustomTextInput';
import { messageProps, type FieldMessage } from './fieldMessage';
import { missingCodeMessage, usePhoneCertification } from './usePhoneCertification';

/** A member whose phone is certified. `resStamp` proves it to the server. */
export type Identity = { mberId: string; moblphonNo: string; resStamp: string };

type IdentifyProps = {
  title?: string;
  /** Shown above the fields, on a screen whose title stands in the header. */
  heading?: string;
  /** The label of the id field. */
  label: string;
  placeholder: string;
  essential?: boolean;
  /** The only id that is accepted, for a member who is signed in. */
  ownId?: string;
  onIdentified: (identity: Identity) => void;
};

/** The first step to a new password: asks for the id and certifies the phone. */
export function Identify({
  title,
  heading,
  label,
  placeholder,
  essential = false,
  ownId,
  onIdentified,
}: IdentifyProps) {
  const phone = usePhoneCertification();
  const [id, setId] = useState('');
  /** The id that the code was requested for; the code identifies no other member. */
  const [certifiedId, setCertifiedId] = useState('');
  const [idMessage, setIdMessage] = useState<FieldMessage>({});
  const idField = useRef<TextInputHandle>(null);

  const refuseId = (message: string) => {
    focusField(idField.current);
    setIdMessage({ isError: true, message });
  };
  const identify = useGuardedPress(async () => {
    if (!id) return refuseId('아이디를 입력해주세요.');
    if (ownId !== undefined && id !== ownId) return refuseId('현재 로그인한 계정과 다른 아이디입니다.');
    const fault = phone.fault() ?? (certifiedId === id ? undefined : missingCodeMessage);
    if (fault) return phone.refusePhone(fault);
    try {
      await whileBusy(phone.confirm());
      onIdentified({ mberId: id, moblphonNo: phone.moblphonNo, resStamp: phone.resStamp! });
    } catch (failure) {
      phone.showFailure(failure);
    }
  });

  return (
    <FormPage
      title={title}
      footer={
        <Button
          label="비밀번호 재설정"
          type={id && phone.isComplete ? ButtonType.activatedBlack : ButtonType.disable}
          onPress={identify}
          isBottom
        />
      }
    >
      {heading && (
        <Text role="heading" style={[AppTheme.h1, AppTheme.mB20]}>
          {heading}
        </Text>
      )}
      <CustomTextInput
        ref={idField}
        label={label}
        labelEssential={essential}
        inputPlaceholder={placeholder}
        keyboardType="email-address"
        autoComplete="username"
        onChange={(text) => {
          setId(text);
          setIdMessage({});
        }}
        {...messageProps(idMessage)}
      />
      <CertifiedPhone
        certifiedType={CertifiedType.password}
        wrapStyle={AppTheme.mT10}
        id={id}
        essential={essential}
        onPressReceiveCertifiedNumber={() => setCertifiedId(id)}
        {...phone.fieldProps}
      />
    </FormPage>
  );
}
