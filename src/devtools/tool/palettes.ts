export const PositionRight = 'right';
export const PositionLeft = 'left';
export type Position = typeof PositionRight | typeof PositionLeft;

export const ThemeWhite = 'white';
export const ThemeBlack = 'black';
export type Theme = typeof ThemeWhite | typeof ThemeBlack;

export const Themes = {
  white: { mainBg: '#fff', subBg: '#fafafa', main: '#333', sub: '#666', sub2: '#999', line: '#eaeaea' },
  black: { mainBg: '#000', subBg: '#333', main: 'white', sub: '#ddd', sub2: '#ccc', line: '#eaeaea' },
};
