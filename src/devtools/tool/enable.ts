import { Emitter } from '@/base/emitter';

export const EventShowDevTool = 'showDevTool';

/** Enables or disables the whole panel. Works only while `DevTool` is mounted. */
export const setEnableDevTool = (flag: boolean) => Emitter.emit(EventShowDevTool, flag);

export const addDevToolEnableListener = (listener: (flag: boolean) => void) =>
  Emitter.add(EventShowDevTool, (flag: boolean) => listener(flag));
