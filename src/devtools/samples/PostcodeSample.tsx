import { StyleSheet, View } from 'react-native';

import Popup from '@/components/overlays/Popup';
import { PostcodeSearch } from '@/screens/finder/PostcodeSearch';

export default function PostcodeSample() {
  return (
    <View style={styles.screen}>
      <PostcodeSearch
        options={{ animation: true }}
        onSelected={(result) => Popup.show({ title: '주소', message: JSON.stringify(result), buttons: ['확인'] })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
