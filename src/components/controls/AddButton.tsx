import { StyleSheet } from 'react-native';

import Button, { ButtonType } from './Button';
import Plus from './Plus';

/** Below a list: adds an entry. */
export const AddButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button type={ButtonType.outline} label={label} nextComponent={<Plus />} style={styles.button} onPress={onPress} />
);

const styles = StyleSheet.create({ button: { height: 54 } });
