import type { Ref } from 'react';

import { rules, validation } from '@/base/validation';
import AppTheme from '@/components/look/theme';
import type { TextInputHandle } from '@/components/text/TextInput';

import CustomTextInput from './CustomTextInput';
import { messageProps } from './fieldMessage';

type PasswordFieldsProps = {
  /** The member's id, which the password must not repeat. */
  id: string;
  password: string;
  again: string;
  onChangePassword: (text: string) => void;
  onChangeAgain: (text: string) => void;
  passwordRef?: Ref<TextInputHandle>;
  againRef?: Ref<TextInputHandle>;
  essential?: boolean;
};

/** A new password, typed twice. */
export function PasswordFields({
  id,
  password,
  again,
  onChangePassword,
  onChangeAgain,
  passwordRef,
  againRef,
  essential = true,
}: PasswordFieldsProps) {
  return (
    <>
      <CustomTextInput
        ref={passwordRef}
        label="비밀번호"
        labelEssential={essential}
        inputPlaceholder="비밀번호 입력"
        secureTextEntry
        autoComplete="new-password"
        onChange={onChangePassword}
        {...messageProps(validation(password, rules.password, id))}
      />
      <CustomTextInput
        ref={againRef}
        inputPlaceholder="비밀번호 재입력"
        secureTextEntry
        autoComplete="new-password"
        onChange={onChangeAgain}
        defaultBottomLabel="영문,숫자,특수문자 중 2가지 이상 의 문자조합 8-32자로 입력해주세요."
        {...messageProps(validation(again, rules.checkPassword, password))}
        wrapStyle={AppTheme.mT5}
      />
    </>
  );
}

/** The message about what is wrong with a new password, if anything; the first field's comes first. */
export const passwordFault = (id: string, password: string, again: string) =>
  [validation(password, rules.password, id), validation(again, rules.checkPassword, password)].find(
    (entry) => entry?.isError,
  )?.message;
