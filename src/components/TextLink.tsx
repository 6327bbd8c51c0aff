import { Text } from './Text';
import AppTheme from './theme';
import { Touchable } from './Touchable';

type TextLinkProps = { label: string; onPress: () => void };

/** A quiet action: grey and underlined. */
export const TextLink = ({ label, onPress }: TextLinkProps) => (
  <Touchable hitSlop={14} onPress={onPress}>
    <Text style={AppTheme.btnTxtUnderline}>{label}</Text>
  </Touchable>
);
