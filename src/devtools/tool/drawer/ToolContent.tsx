import { Fragment, type ReactNode } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { openAddress } from '@/platform/openAddress';
import { restart } from '@/platform/restart';

import { setEnableDevTool } from '../enable';
import { PositionLeft, PositionRight, type Position } from '../palettes';
import { useTools } from '../ToolContext';

import { DeviceInfoView } from './DeviceInfoView';
import { ToolButton, ToolSection } from './ToolRows';

const VERSION = 'v0.1.0';
const CONTACT = 'mailto:tools@yelu.example';

/** An addition of the host application to the drawer: a row to press, a component below it, or both. */
export type Extension = { label?: string; action?: () => void; render?: () => ReactNode };

type ToolContentProps = {
  position: Position;
  setPosition: (position: Position) => void;
  backgroundColor: string;
  toggleTool: () => void;
  extensions: readonly Extension[];
};

export function ToolContent({ position, setPosition, backgroundColor, toggleTool, extensions }: ToolContentProps) {
  const insets = useSafeAreaInsets();
  const { requestLog, storedValues, log } = useTools();
  const windows = [
    { name: 'REQUESTS', window: requestLog },
    { name: 'STORED VALUES', window: storedValues },
    { name: 'LOG', window: log },
  ];
  return (
    <View style={[styles.column, { backgroundColor }]}>
      <Pressable
        role="button"
        onPress={() => setPosition(position === PositionRight ? PositionLeft : PositionRight)}
        style={[styles.header, { height: insets.top + 44, paddingTop: insets.top }]}
      >
        <Text style={styles.credit}>옐루옐루 개발팀</Text>
        <Text style={styles.title}>
          DEVTOOLS <Text style={styles.version}>{VERSION}</Text>
        </Text>
      </Pressable>
      <ScrollView>
        <DeviceInfoView even />
        <ToolButton onPress={restart}>RESTART</ToolButton>
        {windows.map(({ name, window: [shown, setShown] }, index) => (
          <ToolButton
            key={name}
            even={index % 2 === 0}
            onPress={() => {
              setShown(!shown);
              toggleTool();
            }}
          >
            {`${shown ? 'HIDE' : 'SHOW'} ${name}`}
          </ToolButton>
        ))}
        <ToolButton onPress={() => setEnableDevTool(false)}>DISABLE DEVTOOL</ToolButton>
        {extensions.length > 0 && <ToolSection title="EXTENSIONS" />}
        {extensions.map(({ label, action, render }, index) => (
          <Fragment key={index}>
            {!!label && (
              <ToolButton even={index % 2 === 1} onPress={action}>
                {label}
              </ToolButton>
            )}
            {render && <View style={styles.extension}>{render()}</View>}
          </Fragment>
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: insets.bottom + 8 }]}>
        <Text style={styles.credit}>옐루옐루</Text>
        <TouchableOpacity role="link" hitSlop={10} onPress={() => void openAddress(CONTACT)}>
          <Text style={styles.contact}>CONTACT</Text>
          <View style={styles.underline} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  header: {
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: '#eee',
    backgroundColor: 'white',
  },
  credit: { fontSize: 7, color: '#999' },
  title: { fontSize: 12, fontWeight: '600', color: '#333' },
  version: { fontSize: 8, color: '#999' },
  extension: { width: '100%', paddingHorizontal: 10, paddingVertical: 5 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 8 },
  contact: { fontSize: 8, color: '#333' },
  underline: { height: 2, backgroundColor: 'rgb(143,205,175)' },
});
