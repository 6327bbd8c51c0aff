import { StyleSheet, View } from 'react-native';

import Check from '@/components/controls/Check';
import Radio from '@/components/controls/Radio';
import { Text } from '@/components/text/Text';

import { sampleStyles } from './PillButton';

const rightItem = (
  <View>
    <Text>custom component</Text>
    <Text>custom component</Text>
  </View>
);

const variants = [
  {},
  { checked: true },
  { checked: true, label: 'label' },
  { disabled: true, label: 'disabled' },
  { checked: true, disabled: true, label: 'checked disabled' },
  { checked: true, rightItem },
];

export default function CheckAndRadio() {
  return (
    <View style={sampleStyles.screen}>
      <View style={styles.column}>
        {[Check, Radio].flatMap((Control, kind) =>
          variants.map((variant, index) => <Control key={`${kind}/${index}`} {...variant} />),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 6 } });
