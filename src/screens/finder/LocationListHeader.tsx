import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AddressRecord } from '@/api/types';
import { ControlName } from '@/components/controls/controlNames';
import { HeaderButton } from '@/components/header/HeaderButton';
import { HEADER_HEIGHT } from '@/components/header/useDimensionInsets';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useGoBack, useNavigation } from '@/navigation/navigation';
import type { LocationFilter } from '@/navigation/routes';

import { isSearch } from './locationFilter';
import { StandardAddressBox } from './StandardAddressBox';

type LocationListHeaderProps = {
  address: AddressRecord | undefined;
  filter: LocationFilter;
  onFindAddress: () => void;
};

/** The search word of a list; without a search, the address that the list is around, and a search button. */
export function LocationListHeader({ address, filter, onFindAddress }: LocationListHeaderProps) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <HeaderButton name={ControlName.back} image="GNB_TIT_X" style={styles.close} onPress={goBack} />
      {isSearch(filter) ? (
        <Text numberOfLines={1} style={[AppTheme.h2, styles.title]}>
          {filter.srchwrd ?? '검색 결과'}
        </Text>
      ) : (
        <>
          <StandardAddressBox address={address} onPress={onFindAddress} />
          <HeaderButton
            name={ControlName.search}
            image="ic_gnb_srh"
            style={styles.search}
            onPress={() => navigation.navigate('SearchLocation', { standardAddress: address })}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', left: 11 },
  title: { textAlign: 'center' },
  search: { position: 'absolute', right: 11 },
});
