import { useRef } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DebounceTime } from '@/base/constants';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';

import { Text } from './Text';

export const TagType = { outline: 'outline', activatedBlue: 'activatedBlue' } as const;

type TagProps = {
  type?: keyof typeof TagType;
  label?: string;
  /** Runs once, a second after the last tap. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A small label. It keeps taps from what lies around it, also when it does nothing itself. */
export default function Tag({ type, label, onPress, style }: TagProps) {
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined);
  const look = [styles.tag, type === TagType.outline ? styles.outline : styles.filled, style];
  const text = <Text style={[AppTheme.h5, AppTheme.textMain]}>{label}</Text>;
  if (!onPress)
    return (
      <Pressable accessible={false} tabIndex={-1} style={look}>
        {text}
      </Pressable>
    );
  return (
    <Touchable
      hitSlop={12}
      style={look}
      onPress={() => {
        clearTimeout(wait.current);
        wait.current = setTimeout(onPress, DebounceTime);
      }}
    >
      {text}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: { height: 21, paddingHorizontal: 7, alignItems: 'center', justifyContent: 'center' },
  outline: { marginHorizontal: 2, borderWidth: 1, borderColor: colors.main, borderRadius: 6 },
  filled: { backgroundColor: 'rgba(76,117,255,.15)' },
});
