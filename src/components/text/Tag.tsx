import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';

import { Text } from './Text';

export const TagType = { outline: 'outline', activatedBlue: 'activatedBlue' } as const;

type TagProps = {
  type?: keyof typeof TagType;
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A small label. A tap on it never presses the card around it, even if the label has no `onPress`. */
export default function Tag({ type, label, onPress, style }: TagProps) {
  const press = useGuardedPress(() => onPress?.());
  const look = [styles.tag, type === TagType.outline ? styles.outline : styles.filled, style];
  const text = <Text style={[AppTheme.h5, AppTheme.textMain]}>{label}</Text>;
  if (!onPress)
    return (
      <Pressable accessible={false} tabIndex={-1} style={look}>
        {text}
      </Pressable>
    );
  return (
    <Touchable hitSlop={12} style={look} onPress={press}>
      {text}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: { height: 21, paddingHorizontal: 7, alignItems: 'center', justifyContent: 'center' },
  outline: { marginHorizontal: 2, borderWidth: 1, borderColor: colors.main, borderRadius: 6 },
  filled: { backgroundColor: 'rgba(76,117,255,.15)' },
});
