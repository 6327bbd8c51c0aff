import { StyleSheet, View } from 'react-native';

import Spinner from '@/components/overlays/Spinner';

import { PillButton, sampleStyles } from './PillButton';

export default function SpinnerSample() {
  const show = () => {
    Spinner.show();
    setTimeout(() => Spinner.hide(), 5000);
  };
  return (
    <View style={sampleStyles.screen}>
      <PillButton label="show spinner for 5 sec" style={styles.button} onPress={show} />
    </View>
  );
}

const styles = StyleSheet.create({ button: { height: 30, paddingVertical: 0, paddingHorizontal: 20 } });
