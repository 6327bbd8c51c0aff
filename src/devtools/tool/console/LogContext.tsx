import { createContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { Emitter } from '@/base/emitter';

import { useASStoredState } from '../ASStore';
import { newId } from '../newId';
import { dateToTimeString } from '../texts';
import { capture, LOG_EVENT, restoreConsole, captureConsole, type ConsoleLogRecord } from './capture';

type Log = {
  logs: ConsoleLogRecord[];
  clearLogs: () => void;
  /** How many records are kept. */
  logCount: number;
  setLogCount: (count: number | ((count: number) => number)) => void;
  isStealingLog: boolean;
  stealConsoleLog: () => void;
  recoverConsoleLog: () => void;
};

const nothing = () => undefined;
export const LogContext = createContext<Log>({
  logs: [],
  clearLogs: nothing,
  logCount: 100,
  setLogCount: nothing,
  isStealingLog: false,
  stealConsoleLog: nothing,
  recoverConsoleLog: nothing,
});

/** Collects the captured console messages while it is mounted. */
export function LogContextProvider({ children }: { children: ReactNode }) {
  const [logs, setLogs] = useState(capture.logs);
  const [logCount, setLogCount] = useASStoredState('log_count', 100);
  const [isStealingLog, setIsStealingLog] = useASStoredState('steal_log', false);

  const saveLogs = (next: ConsoleLogRecord[]) => {
    capture.logs = next;
    setLogs(next);
  };
  const addRecord = useEffectEvent((type: string, ...contents: unknown[]) => {
    const date = new Date();
    const record = { id: newId(), time: dateToTimeString(date), type, date, contents };
    saveLogs([record, ...capture.logs].slice(0, logCount));
  });
  useEffect(() => {
    // React may log a warning during a render, when setting a state isn't allowed. So that waits for a microtask.
    const remove = Emitter.add(LOG_EVENT, (type: string, ...contents: unknown[]) =>
      queueMicrotask(() => addRecord(type, ...contents)),
    );
    return () => void remove();
  }, []);
  useEffect(() => {
    if (isStealingLog) captureConsole();
  }, [isStealingLog]);

  return (
    <LogContext
      value={{
        logs,
        clearLogs: () => saveLogs([]),
        logCount,
        setLogCount,
        isStealingLog,
        stealConsoleLog: () => {
          captureConsole();
          setIsStealingLog(true);
        },
        recoverConsoleLog: () => {
          restoreConsole();
          setIsStealingLog(false);
        },
      }}
    >
      {children}
    </LogContext>
  );
}
