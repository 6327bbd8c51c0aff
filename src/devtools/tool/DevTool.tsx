import type { AxiosInstance } from 'axios';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { WholeWindow } from '@/platform/useWindow';

import { ASStore } from './ASStore';
import { LogContextProvider } from './console/LogContext';
import { LogView } from './console/LogView';
import type { Extension } from './drawer/ToolContent';
import { ToolView } from './drawer/ToolView';
import { addDevToolEnableListener } from './enable';
import { RequestLogContextProvider } from './requests/RequestLogContext';
import { RequestLogWindow } from './requests/RequestLogWindow';
import { StoredValuesTool } from './StoredValuesTool';
import { ToolContextProvider } from './ToolContext';

export type DevToolHandle = { show: () => void; hide: () => void };

type DevToolProps = {
  /** The clients whose requests are recorded. Pass the same array at every render, or they are connected again. */
  httpClients?: AxiosInstance[];
  /** Only the initial value; later changes go through `setEnableDevTool`. */
  enabled?: boolean;
  extensions?: readonly Extension[];
  ref?: Ref<DevToolHandle>;
};

const emptyList: never[] = [];

/** The developers' panel, which lies over the host application's screens: a drawer and three floating windows. */
export default function DevTool({
  httpClients = emptyList,
  enabled = false,
  extensions = emptyList,
  ref,
}: DevToolProps) {
  const [isEnabled, setIsEnabled] = useState(enabled);
  const [isOpen, setIsOpen] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setIsOpen(true), hide: () => setIsOpen(false) }));
  useEffect(() => {
    const remove = addDevToolEnableListener((flag) => setIsEnabled(Boolean(flag)));
    void ASStore.loaded.then(() => setIsLoaded(true)); // the panel's parts read their settings only when they mount
    return () => void remove();
  }, []);

  if (!isEnabled || !isLoaded) return null;
  return (
    <WholeWindow value>
      <View style={styles.over}>
        <ToolContextProvider>
          <ToolView extensions={extensions} isOpen={isOpen} onChangeOpen={setIsOpen} />
          <RequestLogContextProvider httpClients={httpClients}>
            <RequestLogWindow />
          </RequestLogContextProvider>
          <LogContextProvider>
            <LogView />
          </LogContextProvider>
          <StoredValuesTool />
        </ToolContextProvider>
      </View>
    </WholeWindow>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', overflow: 'hidden' },
});
