import { StyleSheet, View } from 'react-native';

import { Profile } from './Profile';

export default function ProfileSample() {
  return (
    <View style={styles.screen}>
      <Profile type="list" />
      <Profile type="detail" />
      <Profile type="simple" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 40, padding: 20, backgroundColor: 'darkblue' },
});
