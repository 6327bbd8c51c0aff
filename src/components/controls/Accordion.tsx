import { useState, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

/** A minus, or a plus with its second bar. */
const Mark = ({ isPlus = false }: { isPlus?: boolean }) => (
  <View style={styles.mark}>
    <View style={styles.bar} />
    {isPlus && <View style={[styles.bar, styles.upright]} />}
  </View>
);

const defaultHeader = () => <Text>renderHeader</Text>;
const minus = () => <Mark />;
const plus = () => <Mark isPlus />;

type AccordionProps = {
  renderHeader?: (open: boolean) => ReactNode;
  renderContent?: () => ReactNode;
  /** The icon at the end of the header while the box is open. */
  expand?: () => ReactNode;
  /** The icon while the box is closed. */
  fold?: () => ReactNode;
  startsOpen?: boolean;
  /** Only the header opens and closes the box, for content with controls of its own. */
  pressOnHeader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A box that a tap opens and closes. */
export default function Accordion({
  renderHeader = defaultHeader,
  renderContent,
  expand = minus,
  fold = plus,
  startsOpen = false,
  pressOnHeader = false,
  containerStyle,
  headerStyle,
  contentStyle,
}: AccordionProps) {
  const [open, setOpen] = useState(startsOpen);
  const press = {
    'aria-expanded': open,
    dimmed: 0.7,
    onPress: () => {
      LayoutAnimation.easeInEaseOut();
      setOpen(!open);
    },
  };
  const header = (
    <>
      {renderHeader(open)}
      {open ? expand() : fold()}
    </>
  );
  const content = open && <View style={[styles.content, contentStyle]}>{renderContent?.()}</View>;
  if (pressOnHeader) {
    return (
      <View style={[styles.box, containerStyle]}>
        <Touchable {...press} style={[styles.header, headerStyle]}>
          {header}
        </Touchable>
        {content}
      </View>
    );
  }
  return (
    <Touchable {...press} style={[styles.box, containerStyle]}>
      <View style={[styles.header, headerStyle]}>{header}</View>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.grayD },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  content: { borderTopWidth: 1, borderTopColor: colors.grayD },
  mark: { width: 13, height: 13, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', width: 13, height: 1.5, backgroundColor: colors.black },
  upright: { transform: [{ rotate: '90deg' }] },
});
