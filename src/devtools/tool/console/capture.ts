import { Emitter } from '@/base/emitter';

export type ConsoleLogRecord = { id: string; time: string; type: string; date: Date; contents: unknown[] };

export const LOG_EVENT = '__log';

/** One for the whole run. The console's own methods are those that stand when this module loads. */
export const capture = {
  /** The newest first. */
  logs: [] as ConsoleLogRecord[],
  consoleWarn: console.warn,
  consoleError: console.error,
  isStealing: false,
};

const silent = () => undefined;

/** From now on warnings and errors are passed on and announced. */
export function steal() {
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

export function release() {
  if (!capture.isStealing) return;
  console.log = silent;
  console.warn = capture.consoleWarn;
  console.error = capture.consoleError;
  capture.isStealing = false;
}
