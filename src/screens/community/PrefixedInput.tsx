import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { TextInput } from '@/components/text/TextInput';

export type PrefixedInputProps = Omit<ComponentProps<typeof TextInput>, 'value' | 'children' | 'multiline'> & {
  /** Drawn in colour before the text; `onChangeText` gets both. */
  prefix: string;
  text: string;
};

/** A text of several lines that can begin with a name. */
export function PrefixedInput({ prefix, text, onChangeText, ...props }: PrefixedInputProps) {
  // A phone's field takes up only what is drawn differently than before. Where the owner restores a damaged prefix, that
  // is nothing but the kind of a line that isn't there.
  const [line, setLine] = useState<'solid' | 'dotted'>('solid');
  return (
    <TextInput
      multiline
      {...props}
      isEmpty={prefix + text === ''}
      onChangeText={(full) => {
        onChangeText?.(full);
        if (!full.startsWith(prefix)) setLine(line === 'solid' ? 'dotted' : 'solid');
      }}
    >
      {prefix !== '' && <Text style={[styles.prefix, { textDecorationStyle: line }]}>{prefix}</Text>}
      <Text>{text}</Text>
    </TextInput>
  );
}

const styles = StyleSheet.create({ prefix: { fontWeight: 'bold', color: colors.main } });
