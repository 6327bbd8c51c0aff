import { Emitter } from '@/base/emitter';

export type ConsoleLogRecord = { id: string; time: string; type: string; date: Date; contents: unknown[] };

export const LOG_EVENT = '__log';

/** The captured messages, and the original console methods as they were when this module loaded. */
export const capture = {
  /** Newest first. */
  logs: [] as ConsoleLogRecord[],
  consoleWarn: console.warn,
  consoleError: console.error,
  isStealing: false,
};

const silent = () => undefined;

/** Replaces the console's methods: warnings and errors are still printed, and also sent to the panel as events. */
export function captureConsole() {
  if (capture.isStealing) return;
  console.log = silent;
  console.warn = (first?: unknown, ...others: unknown[]) => {
    capture.consoleWarn(first, ...others);
    Emitter.emit(LOG_EVENT, 'warn', first, ...others);
  };
  console.error = (first?: unknown, ...others: unknown[]) => {
    capture.consoleError(first, ...others);
    Emitter.emit(LOG_EVENT, 'error', first, ...others);
  };
  capture.isStealing = true;
}

export function restoreConsole() {
  if (!capture.isStealing) return;
  console.log = silent;
  console.warn = capture.consoleWarn;
  console.error = capture.consoleError;
  capture.isStealing = false;
}
