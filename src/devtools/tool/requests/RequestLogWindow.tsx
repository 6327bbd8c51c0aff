import { use, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

import { Button } from '../Button';
import { ClearIconView } from '../ClearIconView';
import { useFontSize } from '../FontSizeButtons';
import { ResizeableView } from '../ResizeableView';
import { ToolContext } from '../ToolContext';

import { RequestLogContext, type HttpLogRecord } from './RequestLogContext';
import { RequestLogDetail } from './RequestLogDetail';
import { RequestLogItem } from './RequestLogItem';

/** Lists the recorded requests. A press on one shows its details in the same window. */
export function RequestLogWindow() {
  const {
    requestLog: [shown, setShown],
  } = use(ToolContext);
  const { logs, clearLogList, count, nextCount } = use(RequestLogContext);
  const { fontSize, fontSizeButtons } = useFontSize('RequestLog_fontsize', 10);
  const [opened, setOpened] = useState<HttpLogRecord>();
  if (!shown) {
    if (opened) setOpened(undefined); // the window shows the list again when it is reopened
    return null;
  }

  const buttons = (
    <>
      {fontSizeButtons}
      <Button aria-label="보관할 개수" onPress={nextCount}>
        {count}
      </Button>
      <Button aria-label="비우기" onPress={clearLogList}>
        <ClearIconView />
      </Button>
    </>
  );
  return (
    <ResizeableView
      title="Requests"
      isClose={!opened}
      onClose={() => {
        if (opened) setOpened(undefined);
        else setShown(false);
      }}
      contentContainerStyle={styles.content}
      renderHeaderExtra={() => buttons}
      renderFooter={() => (
        <>
          {buttons}
          <Text style={{ fontSize }}>{logs.length} logs</Text>
        </>
      )}
    >
      <FlatList
        data={logs}
        keyExtractor={({ uid }) => uid}
        ItemSeparatorComponent={Hairline}
        renderItem={({ item }) => <RequestLogItem log={item} fontSize={fontSize} push={setOpened} />}
      />
      {opened && (
        <View style={styles.detail}>
          {/* The current record: the response may arrive while the details are open. */}
          <RequestLogDetail log={logs.find(({ uid }) => uid === opened.uid) ?? opened} fontSize={fontSize} />
        </View>
      )}
    </ResizeableView>
  );
}

const Hairline = () => <View style={styles.hairline} />;

const styles = StyleSheet.create({
  content: { backgroundColor: '#ffffff88' },
  detail: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
  hairline: { height: StyleSheet.hairlineWidth, backgroundColor: '#fafafa' },
});
