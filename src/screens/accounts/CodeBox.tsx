import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { rules, validation } from '@/base/validation';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';

import CountdownTimer, { type CountdownHandle } from './CountdownTimer';
import { FieldNote } from './FieldNote';
import type { FieldMessage } from './fieldMessage';

type CodeBoxProps = {
  timer: Ref<CountdownHandle>;
  seconds: number;
  /** Shown instead of this component's own message. */
  forcedMessage: FieldMessage;
  onChange: (code: string) => void;
  onSendAgain: () => void;
  onEnd: () => void;
};

/** The field for the code that was sent to the phone, with the time that is left to type it. */
export function CodeBox({ timer, seconds, forcedMessage, onChange, onSendAgain, onEnd }: CodeBoxProps) {
  const [fault, setFault] = useState<FieldMessage>();
  const [focused, setFocused] = useState(false);
  const { message, isError } = forcedMessage.message ? { ...forcedMessage, isError: true } : (fault ?? {});
  return (
    <View style={styles.part}>
      <View style={[styles.box, focused && AppTheme.inputFocus, isError && AppTheme.inputError]}>
        <TextInput
          aria-label="인증번호"
          placeholder="인증번호 입력"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={6}
          onChangeText={(code) => {
            setFault(validation(code, rules.certifiedNumber));
            onChange(code);
          }}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[AppTheme.h2, AppTheme.thin, styles.field]}
        />
        <CountdownTimer ref={timer} initialSeconds={seconds} onEnd={onEnd} textStyle={AppTheme.textRed} />
        <Text style={[AppTheme.font12, AppTheme.textRed]}> 남음</Text>
      </View>
      <FieldNote message={message} isError={isError} />
      <View style={styles.question}>
        <Text style={[AppTheme.font12, AppTheme.textGray8]}>인증번호가 도착하지 않았나요?</Text>
        <Touchable hitSlop={12} onPress={onSendAgain}>
          <Text style={[AppTheme.font12, AppTheme.textRed, AppTheme.textUnderline]}>다시 받기</Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { marginTop: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    paddingRight: 20,
    borderWidth: 1,
    borderColor: colors.grayD,
  },
  field: { flex: 1, minWidth: 0, height: 52, paddingHorizontal: 20 },
  question: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
});
