import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import AppTheme, { colors } from '@/components/theme';

import Input from './Input';

type TextBoxProps = Pick<
  ComponentProps<typeof Input>,
  'ref' | 'title' | 'isMandatory' | 'placeholder' | 'invalidate' | 'onChangeText' | 'style'
> & { value: string; maxLength: number };

/** A high field for a whole text, which counts what is typed. */
export const TextBox = ({ value, maxLength, style, ...field }: TextBoxProps) => (
  <Input
    multiline
    {...field}
    value={value}
    maxLength={maxLength}
    style={style}
    inputStyle={styles.text}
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

const styles = StyleSheet.create({
  text: { height: 234, maxHeight: 234, marginBottom: 34, paddingBottom: 0, lineHeight: 24 },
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
