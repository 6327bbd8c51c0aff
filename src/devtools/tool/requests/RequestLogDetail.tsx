import { StyleSheet, View } from 'react-native';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { copyText } from '@/platform/clipboard';

import { DevTreeView } from '../DevTreeView';

import type { HttpLogRecord } from './RequestLogContext';

type RequestLogDetailProps = { log: HttpLogRecord; fontSize: number };

/** Shows a recorded request and its response as trees. */
export function RequestLogDetail({ log, fontSize }: RequestLogDetailProps) {
  const parts: [string, object][] = [
    [' - Request', { ...log.config }],
    [' - Response', { ...log.response }],
    [' - All', { ...log }],
  ];
  return (
    <ScrollView>
      {parts.map(([heading, data]) => (
        <View key={heading}>
          <Text style={{ fontSize }}>{heading}</Text>
          <ScrollView horizontal style={styles.band}>
            <DevTreeView data={data} fontSize={fontSize} expanded onCopy={(text) => void copyText(text)} />
          </ScrollView>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ band: { width: '100%', backgroundColor: '#333' } });
