import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import ApiClient from '@/api/client';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import DevTool, { Segment, setEnableDevTool } from '@/devtools/tool';
import type { DevToolHandle } from '@/devtools/tool/DevTool';
import { hideSplash } from '@/platform/splash';
import '@/base/extensions';

const clients = [ApiClient.common];
const request = (path: string, params?: object) => void ApiClient.common.get(path, { params }).catch(() => undefined);
const signIn = () =>
  void ApiClient.common.post('/v1/auth/login', { mberId: 'a@b.c', mberPassword: 'Geheim12!' }).catch(() => undefined);

const extensions = [
  { label: 'Second look', action: () => console.warn('extension', { looks: 2 }) },
  {
    render: () => (
      <Segment
        items={[
          { label: 'one', value: 1 },
          { label: 'two', value: 2 },
        ]}
        value={2}
        onPress={() => undefined}
      />
    ),
  },
];

const buttons: [string, () => void][] = [
  ['list', () => request('/v1/shop/permitCategory-list', { ctgryLevel: 1 })],
  ['nowhere', () => request('/v1/nowhere')],
  ['sign in', signIn],
  ['warn', () => console.warn('careful', { shelf: 'upper' })],
  ['enable', () => setEnableDevTool(true)],
];

/** A page to test the developers' panel: its buttons send requests by the application's client and write to the console. */
export function App() {
  const tool = useRef<DevToolHandle>(null);
  useEffect(() => void hideSplash(), []);
  return (
    <SafeAreaProvider>
      <View style={{ flex: 1, justifyContent: 'flex-end', gap: 4, padding: 8 }}>
        {buttons.map(([label, press]) => (
          <Touchable key={label} onPress={press} style={{ padding: 6 }}>
            <Text>{label}</Text>
          </Touchable>
        ))}
        <Touchable onPress={() => tool.current?.show()} style={{ padding: 6 }}>
          <Text>open</Text>
        </Touchable>
      </View>
      <DevTool ref={tool} httpClients={clients} extensions={extensions} enabled />
    </SafeAreaProvider>
  );
}

export const AppNameConfig = { name: 'Yelu' };
