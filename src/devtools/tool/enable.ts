import { Emitter } from '@/base/emitter';

export const EventShowDevTool = 'showDevTool';

/** Switches the whole panel on or off; it hears that only while its root is mounted. */
export const setEnableDevTool = (flag: boolean) => Emitter.emit(EventShowDevTool, flag);

export const addDevToolEnableListener = (listener: (flag: boolean) => void) =>
  Emitter.add(EventShowDevTool, (flag: boolean) => listener(flag));
