import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** Stands before the name of a teacher. */
export const TeacherIcon = () => (
  <View accessible role="img" aria-label="선생님" style={styles.teacher}>
    <Text style={styles.letter}>T</Text>
  </View>
);

/** Replaces the name of the administrator. */
export const AdminIcon = () => (
  <Image accessible role="img" aria-label="옐루" source={Images.logo_black} style={styles.admin} />
);

const styles = StyleSheet.create({
  teacher: {
    width: 16,
    height: 16,
    marginRight: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(56, 195, 222, 0.8)',
  },
  letter: { fontSize: 11, lineHeight: 14, fontWeight: 'bold', color: colors.white },
  admin: { width: 63.1, height: 19.4, resizeMode: 'contain' },
});
