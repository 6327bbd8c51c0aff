import { StyleSheet } from 'react-native';

import Button, { ButtonType } from './Button';
import Plus from './Plus';

/** The button below a list that adds an entry. */
export const AddButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button type={ButtonType.outline} label={label} nextComponent={<Plus />} style={styles.button} onPress={onPress} />
);

const styles = StyleSheet.create({ button: { height: 54 } });
