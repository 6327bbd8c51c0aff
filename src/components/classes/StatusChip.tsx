import { StyleSheet, View } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { isCancelled, isFinished } from './classRules';

/** The status of a class; renders nothing if it has none. */
export function StatusChip({ classSttusNm }: { classSttusNm?: string }) {
  if (!classSttusNm) return null;
  const finished = isFinished({ classSttusNm });
  const fill = finished ? colors.grayE : isCancelled({ classSttusNm }) ? colors.Red : colors.main;
  return (
    <View style={[styles.chip, { backgroundColor: fill }]}>
      <Text style={[styles.text, finished && styles.finished]}>{classSttusNm}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  text: { ...textSize.small, fontWeight: 'bold', color: colors.white },
  finished: { color: colors.gray8 },
});
