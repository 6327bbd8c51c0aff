import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';

type FieldLabelProps = { text: string; essential: boolean; style?: StyleProp<TextStyle> };

/** The name of a form field, with a red "*" where it must be filled. */
export const FieldLabel = ({ text, essential, style }: FieldLabelProps) => (
  <Text style={[AppTheme.label, style]}>
    {text}
    {essential && <Text style={AppTheme.textRed}>*</Text>}
  </Text>
);
