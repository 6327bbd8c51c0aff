import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';

import { Text } from './Text';

type TextLinkProps = { label: string; onPress: () => void };

/** A link for a less important action: grey and underlined. */
export const TextLink = ({ label, onPress }: TextLinkProps) => (
  <Touchable hitSlop={14} onPress={onPress}>
    <Text style={AppTheme.btnTxtUnderline}>{label}</Text>
  </Touchable>
);
