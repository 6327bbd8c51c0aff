import { StyleSheet, TouchableOpacity, type StyleProp, type TextStyle, type TouchableOpacityProps } from 'react-native';

import { Text } from '@/components/text/Text';

type ButtonProps = TouchableOpacityProps & { textStyle?: StyleProp<TextStyle> };

/** The panel's button: white and round. A text inside it is shown in small letters. */
export function Button({ style, children, textStyle, ...touchable }: ButtonProps) {
  const isCaption = ['string', 'number'].includes(typeof children);
  return (
    <TouchableOpacity role="button" {...touchable} style={[styles.pill, style]}>
      {isCaption ? <Text style={[styles.caption, textStyle]}>{children}</Text> : children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 25,
    minHeight: 25,
    margin: 2,
    paddingHorizontal: 4,
    borderRadius: 100,
    backgroundColor: '#fff',
  },
  caption: { fontSize: 8, color: 'black' },
});
