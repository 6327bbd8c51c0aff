import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectArea } from '@/components/addresses/SelectArea';
import { CustomTabView } from '@/components/list/CustomTabView';
import { colors } from '@/components/look/theme';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useNavigation, useParams } from '@/navigation/navigation';
import type { LocationFilter } from '@/navigation/routes';

import { SearchLocationInstructor } from './SearchLocationInstructor';

const WORD = 'search_location_place';
const tabs = [
  { key: WORD, title: '장소/선생님 검색', icon: { on: 'ic_spot_active', off: 'ic_spot' } },
  { key: 'search_location_area', title: '지역 검색', icon: { on: 'ic_area_active', off: 'ic_area' } },
] as const;

/** Looks for places and teachers by a word or by an area. */
export default function SearchLocation() {
  const navigation = useNavigation();
  const { standardAddress } = useParams<'SearchLocation'>();
  const [index, setIndex] = useState(0);

  const submit = useGuardedPress((search: LocationFilter) => {
    const params = { standardAddress, filter: { ...search, srchTy: 'S' } };
    // Without an address the list replaces this screen, so that the back button doesn't return to it.
    if (standardAddress) navigation.push('LocationList', params);
    else navigation.replace('LocationList', params);
  });
  return (
    <View style={styles.screen}>
      <CustomTabView
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) =>
          key === WORD ? (
            <SearchLocationInstructor onSubmit={submit} />
          ) : (
            <SelectArea
              buttonTitle="검색"
              onSubmit={({ subArea: { areaCode, fullArea } }) =>
                submit({ searchAreaCode: areaCode, srchwrdDisplay: fullArea.replaceAll(' ', ' > ') })
              }
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
