import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { colors } from '@/components/theme';

export type PrefixedInputProps = Omit<ComponentProps<typeof TextInput>, 'value' | 'children' | 'multiline'> & {
  /** Drawn in colour before the text; `onChangeText` gets both. */
  prefix: string;
  text: string;
};

/** A text of several lines that can begin with a name. */
export const PrefixedInput = ({ prefix, text, ...props }: PrefixedInputProps) => (
  <TextInput multiline {...props}>
    {prefix !== '' && <Text style={styles.prefix}>{prefix}</Text>}
    <Text>{text}</Text>
  </TextInput>
);

const styles = StyleSheet.create({ prefix: { fontWeight: 'bold', color: colors.main } });
