import { HeaderShownContext } from '@react-navigation/elements';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/header/Header';
import { Text } from '@/components/Text';
import AppTheme, { colors } from '@/components/theme';
import { useNavigation } from '@/navigation/navigation';

/** Stands in for a screen that isn't built yet. */
export function NotReady() {
  const navigation = useNavigation();
  const hasHeader = use(HeaderShownContext);
  return (
    <View style={styles.screen}>
      {!hasHeader && <Header disableBack={!navigation.canGoBack()} />}
      <Text style={AppTheme.font16}>준비 중입니다.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
