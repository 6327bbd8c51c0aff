import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors, textSize } from '@/components/theme';

import Input from './Input';

type LongInputProps = Omit<ComponentProps<typeof Input>, 'multiline' | 'value'> & { value: string; maxLength: number };

/** A box for a longer text, which tells how much of its room is used. */
export const LongInput = ({ value, maxLength, inputContainerStyle, inputStyle, ...input }: LongInputProps) => (
  <Input
    {...input}
    multiline
    value={value}
    maxLength={maxLength}
    inputContainerStyle={[styles.box, inputContainerStyle]}
    inputStyle={[styles.text, inputStyle]}
    rightInnerComponet={
      <View style={styles.count}>
        <Text style={styles.number}>
          {value.length}/{maxLength}
        </Text>
      </View>
    }
  />
);

const styles = StyleSheet.create({
  box: { minHeight: 200, alignItems: 'stretch', paddingBottom: 34 },
  text: { maxHeight: undefined, fontSize: 14, lineHeight: 22 },
  count: { position: 'absolute', right: 14, bottom: 10, pointerEvents: 'none' },
  number: { ...textSize.small, color: colors.gray8 },
});
