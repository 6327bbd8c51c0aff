import { createContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { Emitter } from '@/base/emitter';

import { useASStoredState } from '../ASStore';
import { newId } from '../newId';
import { dateToTimeString } from '../texts';
import { capture, LOG_EVENT, release, steal, type ConsoleLogRecord } from './capture';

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

/** Keeps what is announced on the console's channel for as long as it is mounted. */
export function LogContextProvider({ children }: { children: ReactNode }) {
  const [logs, setLogs] = useState(capture.logs);
  const [logCount, setLogCount] = useASStoredState('log_count', 100);
  const [isStealingLog, setIsStealingLog] = useASStoredState('steal_log', false);

  const keep = (next: ConsoleLogRecord[]) => {
    capture.logs = next;
    setLogs(next);
  };
  const take = useEffectEvent((type: string, ...contents: unknown[]) => {
    const date = new Date();
    const record = { id: newId(), time: dateToTimeString(date), type, date, contents };
    keep([record, ...capture.logs].slice(0, logCount));
  });
  useEffect(() => {
    // React may be drawing while it warns, and nothing else may change then.
    const remove = Emitter.add(LOG_EVENT, (type: string, ...contents: unknown[]) =>
      queueMicrotask(() => take(type, ...contents)),
    );
    return () => void remove();
  }, []);
  useEffect(() => {
    if (isStealingLog) steal();
  }, [isStealingLog]);

  return (
    <LogContext
      value={{
        logs,
        clearLogs: () => keep([]),
        logCount,
        setLogCount,
        isStealingLog,
        stealConsoleLog: () => {
          steal();
          setIsStealingLog(true);
        },
        recoverConsoleLog: () => {
          release();
          setIsStealingLog(false);
        },
      }}
    >
      {children}
    </LogContext>
  );
}
