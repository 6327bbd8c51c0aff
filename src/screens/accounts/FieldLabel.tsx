import type { StyleProp, TextStyle } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type FieldLabelProps = { text: string; essential: boolean; style?: StyleProp<TextStyle> };

/** The name of a form field, with a red "*" where it must be filled. */
export const FieldLabel = ({ text, essential, style }: FieldLabelProps) => (
  <Text style={[AppTheme.label, style]}>
    {text}
    {essential && <Text style={AppTheme.textRed}>*</Text>}
  </Text>
);
