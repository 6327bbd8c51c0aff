import { useImperativeHandle, useRef, type Ref } from 'react';

import Input from '@/components/forms/Input';
import type { TextInputHandle } from '@/components/TextInput';

const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, 15);

type ContactFieldsProps = {
  ref?: Ref<{ focusName: () => void; focusPhone: () => void }>;
  name: string;
  phone: string;
  namePlaceholder: string;
  phonePlaceholder: string;
  onChangeName: (name: string) => void;
  onChangePhone: (phone: string) => void;
};

/** Name and mobile number of somebody who orders or receives. */
export function ContactFields({ ref, ...contact }: ContactFieldsProps) {
  const name = useRef<TextInputHandle>(null);
  const phone = useRef<TextInputHandle>(null);
  useImperativeHandle(
    ref,
    () => ({ focusName: () => name.current?.focus(), focusPhone: () => phone.current?.focus() }),
    [],
  );
  return (
    <>
      <Input
        ref={name}
        value={contact.name}
        onChangeText={contact.onChangeName}
        maxLength={50}
        placeholder={contact.namePlaceholder}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phone.current?.focus()}
      />
      <Input
        ref={phone}
        value={contact.phone}
        valueFormat={digitsOf}
        onChangeText={contact.onChangePhone}
        inputMode="tel"
        keyboardType="phone-pad"
        placeholder={contact.phonePlaceholder}
      />
    </>
  );
}
