import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AddressRecord } from '@/api/types';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import type { Placed } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { useWindow } from '@/platform/useWindow';

import { AddressCard } from './AddressCard';
import { isSameAddress } from './addressChoice';

type FindYeluAddressListProps = {
  isLogin: boolean;
  datas: readonly AddressRecord[];
  selectedAddress: AddressRecord | undefined;
  onSelect: (address: AddressRecord) => void;
  /** Brings the chosen address into view. */
  scrollTo: (part: Placed) => void;
};

/** The height that the bar with the button covers, and a little more. */
const FOOTER_HEIGHT = 100;

/** The addresses to choose from. */
export function FindYeluAddressList({ isLogin, datas, selectedAddress, onSelect, scrollTo }: FindYeluAddressListProps) {
  const navigation = useNavigation();
  const { height } = useWindow();
  const card = useRef<View>(null);
  const chosenNo = datas.find((entry) => isSameAddress(selectedAddress, entry))?.adresNo;
  const showChosen = useEffectEvent(() => {
    card.current?.measureInWindow((_x, y, _width, cardHeight) => {
      if (y + cardHeight > height - FOOTER_HEIGHT) scrollTo(card.current);
    });
  });
  useEffect(() => showChosen(), [chosenNo]);

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text role="heading" style={AppTheme.h2}>
          주소 목록
        </Text>
        {isLogin && (
          <Touchable hitSlop={12} onPress={() => navigation.navigate('AddressManagement', { mode: 'NORMAL' })}>
            <Text style={styles.link}>내 주소 관리</Text>
          </Touchable>
        )}
      </View>
      <View role="radiogroup" style={styles.cards}>
        {datas.map((entry) => (
          <View key={entry.adresNo} ref={entry.adresNo === chosenNo ? card : undefined} collapsable={false}>
            <AddressCard address={entry} active={entry.adresNo === chosenNo} onPress={() => onSelect(entry)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 20 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { ...textSize.body, color: colors.gray8 },
  cards: { marginTop: 16, rowGap: 12 },
});
