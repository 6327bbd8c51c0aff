import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlName } from '@/components/controls/controlNames';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { HeaderButton } from '@/components/header/HeaderButton';
import { colors } from '@/components/look/theme';
import { TextInput } from '@/components/text/TextInput';
import { useGoBack } from '@/navigation/navigation';

type SearchHeaderProps = {
  value: string;
  onChangeText: (text: string) => void;
  onSearch: (text: string) => void;
  onFocus?: () => void;
};

/** The header of a search screen. Its field has the focus from the start. */
export function SearchHeader({ value, onChangeText, onSearch, onFocus }: SearchHeaderProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const search = () => onSearch(value);
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <HeaderButton name={ControlName.back} image="GNB_TIT_X" onPress={goBack} />
      <View style={styles.box}>
        <TextInput
          autoFocus
          isDisposable
          placeholder="검색어를 입력하세요."
          returnKeyType="search"
          enterKeyHint="search"
          submitBehavior="submit"
          value={value}
          style={styles.field}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onSubmitEditing={search}
        />
        <HeaderButton name={ControlName.search} image="ic_gnb_srh" onPress={search} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 11, backgroundColor: colors.white },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginRight: 9,
    borderBottomWidth: 1,
    borderBottomColor: colors.black,
  },
  field: { flex: 1, minWidth: 0, height: 44, paddingHorizontal: 5, fontSize: 16, color: colors.black },
});
