import { use } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Button } from '../Button';
import { useFontSize } from '../FontSizeButtons';
import { ResizeableView } from '../ResizeableView';
import { ToolContext } from '../ToolContext';
import { LogContext } from './LogContext';
import { LogItem } from './LogItem';

/** The window with the captured warnings and errors. */
export function LogView() {
  const {
    log: [shown, setShown],
  } = use(ToolContext);
  const { logs, clearLogs, isStealingLog, stealConsoleLog, recoverConsoleLog, logCount, setLogCount } = use(LogContext);
  const { fontSize, fontSizeButtons } = useFontSize('Log_fontsize', 14);
  if (!shown) return null;

  const renderControls = () => (
    <>
      <Button aria-label="보관할 개수" onPress={() => setLogCount((count) => (count + 100) % 400)}>
        {logCount}
      </Button>
      {fontSizeButtons}
      <Button onPress={isStealingLog ? recoverConsoleLog : stealConsoleLog}>{isStealingLog ? 'R' : 'S'}</Button>
      <Button onPress={clearLogs}>C</Button>
    </>
  );
  return (
    <ResizeableView
      title="Log"
      onClose={() => setShown(false)}
      contentContainerStyle={styles.content}
      renderHeaderExtra={renderControls}
      renderFooter={renderControls}
    >
      <FlatList
        data={logs}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <LogItem log={item} fontSize={fontSize} />}
      />
    </ResizeableView>
  );
}

const styles = StyleSheet.create({ content: { backgroundColor: '#000000aa' } });
