import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/text/Text';

import { toSafeText } from '../../secrets';

import { colorForStatus } from './colorForStatus';
import type { HttpLogRecord } from './RequestLogContext';

const SLOW = 1000;

type RequestLogItemProps = { log: HttpLogRecord; fontSize: number; push: (log: HttpLogRecord) => void };

export function RequestLogItem({ log, fontSize, push }: RequestLogItemProps) {
  const { config, method = '', status, elapse, response } = log;
  const small = { fontSize: fontSize * 0.6 };
  return (
    <TouchableOpacity role="button" onPress={() => push(log)} style={styles.row}>
      <View style={[styles.badge, response && styles.replied, { backgroundColor: colorForStatus(status) }]}>
        <Text style={[small, response ? styles.onColour : styles.pending]}>{method.toUpperCase()}</Text>
        {response ? (
          <Text style={[small, styles.onColour]}>{status}</Text>
        ) : (
          <ActivityIndicator size={10} color="#fff" />
        )}
      </View>
      <View style={styles.texts}>
        <Text selectable style={[styles.url, { fontSize }]}>
          {config.url}
          {!!elapse && <Text style={{ fontSize, color: elapse > SLOW ? '#c00' : '#ccc' }}> {elapse}ms</Text>}
        </Text>
        {config.params !== undefined && (
          <Text selectable style={[styles.params, { fontSize }]}>
            {toSafeText(config.params)}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 4 },
  badge: { alignItems: 'center', justifyContent: 'center', height: 30, minWidth: 35, paddingHorizontal: 4 },
  replied: { borderRadius: 15 },
  onColour: { color: '#fff' },
  pending: { color: '#333' },
  texts: { flex: 1 },
  url: { color: '#333' },
  params: { color: '#666' },
});
