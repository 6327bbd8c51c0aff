import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import Input from './Input';

type TextBoxProps = Pick<
  ComponentProps<typeof Input>,
  'ref' | 'title' | 'isMandatory' | 'placeholder' | 'invalidate' | 'onChangeText' | 'style'
> & { value: string; maxLength: number; height?: number };

/** A field for a longer text, with a counter of the typed characters. */
export const TextBox = ({ value, maxLength, height = 270, ...field }: TextBoxProps) => (
  <Input
    multiline
    {...field}
    value={value}
    maxLength={maxLength}
    inputStyle={[styles.text, { height: height - COUNTER_HEIGHT - 2 }]}
    rightInnerComponet={
      <View style={styles.corner}>
        <Text style={[AppTheme.font12, AppTheme.textGray8]}>
          <Text style={value.length > maxLength ? AppTheme.textRed : AppTheme.textBlack}>{value.length}</Text>
          {`/${maxLength}`}
        </Text>
      </View>
    }
  />
);

/** Height of the line with the counter. */
const COUNTER_HEIGHT = 34;

const styles = StyleSheet.create({
  text: { minHeight: 0, maxHeight: undefined, marginBottom: COUNTER_HEIGHT, paddingBottom: 0, lineHeight: 24 },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
});
