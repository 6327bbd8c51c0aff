import { Images } from './images';

/** The tab bar covers the bottom of the tab screens. It is higher by half of the bottom safe area. */
export const BOTTOM_TAB_HEIGHT = 80;

export const Tabs = {
  Home: { source: { on: 'ic_Home_on', off: 'ic_Home' }, label: '홈' },
  TubeYelu: { source: { on: 'ic_tube_on', off: 'ic_tube' }, label: '옐루튜브' },
  Location: { source: { on: 'ic_find_on', off: 'ic_find' }, label: '옐루찾기' },
  MyYelu: { source: { on: 'ic_myYelu_on', off: 'ic_myYelu' }, label: 'MY옐루' },
} as const satisfies Record<string, { source: Record<'on' | 'off', keyof typeof Images.size>; label: string }>;
