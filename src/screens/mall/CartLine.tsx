import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import Check from '@/components/controls/Check';
import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { LinePrice } from '@/components/orders/OrderLine';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';

type CartLineProps = {
  /** The label of the check box. */
  name: string;
  picture: string | undefined;
  /** Why the line can't be ordered, shown over the whole picture. An empty text only darkens the picture. */
  veil?: string;
  /** The same in a strip at the bottom of the picture. */
  band?: string;
  /** The product's option, or the class. */
  note: string | undefined;
  price: number;
  /** The price before the discount, struck through. */
  before?: number;
  /** Can't be ordered any more: the line is grey, and can only be removed. */
  stopped: boolean;
  /** Can't be ordered in this quantity: fewer pieces may be possible. */
  blocked?: boolean;
  selected: boolean;
  onToggle: () => void;
  onRemove: () => void;
  onOpen: () => void;
  /** Shown beside the button that orders only this line. */
  stepper?: ReactNode;
  order: { label: string; disabled?: boolean; onPress: () => void };
  /** Shown below the line. */
  children?: ReactNode;
};

/** A line of the cart, product or class. */
export function CartLine({
  name,
  picture,
  veil,
  band,
  note,
  price,
  before,
  stopped,
  blocked = false,
  selected,
  onToggle,
  onRemove,
  onOpen,
  stepper,
  order,
  children,
}: CartLineProps) {
  return (
    <View style={styles.line}>
      <View style={styles.top}>
        <Check
          label={name}
          labelStyle={!stopped && AppTheme.textBlack}
          checked={selected}
          disabled={stopped || blocked}
          onChecked={onToggle}
          style={AppTheme.flex1}
        />
        <Touchable aria-label={`${name} 삭제`} hitSlop={8} style={styles.remove} onPress={onRemove}>
          <Image source={Images.ic_g_delete_12} style={Images.size.ic_g_delete_12} />
        </Touchable>
      </View>
      <View style={styles.middle}>
        <Touchable
          aria-label={`${name} ${veil || band || '보기'}`}
          disabled={stopped}
          style={styles.picture}
          onPress={onOpen}
        >
          <Picture uri={picture} fit="cover" />
          {veil !== undefined && (
            <View style={[styles.veil, styles.whole]}>
              <Text style={styles.reason}>{veil}</Text>
            </View>
          )}
          {band !== undefined && (
            <View style={[styles.veil, styles.band]}>
              <Text style={styles.reason}>{band}</Text>
            </View>
          )}
        </Touchable>
        <View style={styles.details}>
          <Text numberOfLines={2} style={styles.note}>
            {note ?? ''}
          </Text>
          <LinePrice price={price} before={before} faint={stopped} />
          {(stepper || !stopped) && (
            <View style={styles.actions}>
              {stepper}
              {!stopped && (
                <Touchable disabled={blocked || order.disabled} style={styles.order} onPress={order.onPress}>
                  <Text style={[AppTheme.h3, (blocked || order.disabled) && AppTheme.textGrayA]}>{order.label}</Text>
                </Touchable>
              )}
            </View>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: 12, paddingHorizontal: 20, paddingVertical: 16, backgroundColor: colors.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  remove: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  middle: { flexDirection: 'row', gap: 16 },
  picture: { width: 90, height: 90, overflow: 'hidden', backgroundColor: colors.grayF },
  veil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  whole: { top: 0 },
  band: { height: 26 },
  reason: { ...textSize.body, color: colors.white },
  details: { flex: 1, gap: 6 },
  note: { ...textSize.small, color: colors.gray8 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 4 },
  order: {
    marginLeft: 'auto',
    height: 42,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 4,
  },
});
