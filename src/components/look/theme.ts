import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export const colors = {
  main: '#4c75ff',
  Red: '#ff4d38',
  black: '#111',
  black26: '#262626',
  white: '#fff',
  grayA: '#aaa',
  grayB: '#b1b1b1',
  grayD: '#ddd',
  grayF: '#f3f3f3',
  grayE: '#eee',
  grayE4: '#eee',
  gray8: '#888',
} as const;

export const font = { h1: 18, h2: 16, h3: 14, h4: 13, h5: 10, font12: 12, tit: 24 } as const;

/**
 * The text sizes for new screens, with line heights that also suit several lines. Weight and colour are set separately.
 */
export const textSize = {
  small: { fontSize: 12, lineHeight: 18 },
  body: { fontSize: 14, lineHeight: 20 },
  large: { fontSize: 16, lineHeight: 24 },
  title: { fontSize: 24, lineHeight: 34 },
} as const;

const sides = { T: 'Top', L: 'Left', R: 'Right', B: 'Bottom', V: 'Vertical', H: 'Horizontal' } as const;
const sizes = [5, 10, 20, 30, 40, 50] as const;
type SpacingName = `${'m' | 'p'}${keyof typeof sides}${(typeof sizes)[number]}`;

/** The styles `mT5` to `pH50`. Their names say: margin or padding, side, points. */
const spacing = Object.fromEntries(
  (['margin', 'padding'] as const).flatMap((kind) =>
    Object.entries(sides).flatMap(([letter, side]) =>
      sizes.map((size) => [`${kind[0]}${letter}${size}`, { [`${kind}${side}`]: size }]),
    ),
  ),
) as { [name: string]: ViewStyle } as Record<SpacingName, ViewStyle>;

export const text = (fontSize: number): TextStyle => ({ fontSize, color: colors.black, fontWeight: 'normal' });
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = {
  textMain: { color: colors.main },
  textRed: { color: colors.Red },
  textBlack: { color: colors.black },
  textWhite: { color: colors.white },
  textGrayA: { color: colors.grayA },
  textGray8: { color: colors.gray8 },

  bgMain: { backgroundColor: colors.main },
  bgWhite: { backgroundColor: colors.white },
  bgGrayF: { backgroundColor: colors.grayF },
  bgBlack: { backgroundColor: colors.black },
  bgGrayE: { backgroundColor: colors.grayE },

  flex1: { flex: 1 },
  flex2: { flex: 2 },
  flexDRow: { flexDirection: 'row' },
  jSpaceB: { justifyContent: 'space-between' },
  jSpaceE: { justifyContent: 'space-evenly' },
  asCenter: { alignSelf: 'center' },

  ...spacing,

  lh20: { lineHeight: 20 },
  ls12: { letterSpacing: -0.12 },
  ls16: { letterSpacing: -0.16 },
  thin: { fontWeight: 'normal' },
  bold: { fontWeight: 'bold' },

  // These have no line height and suit only labels of one line. New texts take `textSize`.
  tit: { fontSize: font.tit, color: colors.black26, fontWeight: 'normal', marginBottom: 28 },
  h1: { fontSize: font.h1, color: colors.black, fontWeight: 'bold' },
  h2: { fontSize: font.h2, color: colors.black, fontWeight: 'bold' },
  h2n: { fontSize: font.h2, color: colors.black },
  h3: text(font.h3),
  h4: text(font.h4),
  h5: text(font.h5),
  font12: text(font.font12),
  font16: text(16),
  textUnderline: { textDecorationLine: 'underline' },

  tagScrollContainer: { height: 62, paddingLeft: 14, backgroundColor: colors.white },
  tag: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 15,
    paddingVertical: 5,
    marginHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 17,
    backgroundColor: colors.white,
  },
  tagActive: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 17,
    paddingVertical: 7,
    marginHorizontal: 6,
    borderWidth: 0,
    borderRadius: 17,
    backgroundColor: colors.main,
  },
  tagText: { fontSize: 14, color: colors.grayA },
  tagTextActive: { fontSize: 14, color: colors.white, fontWeight: 'bold' },
  flag: { height: 19, paddingHorizontal: 7, ...centred },
  flagBest: { backgroundColor: '#66c6be' },
  flagPremium: { backgroundColor: '#a7967e' },
  flagNew: { backgroundColor: '#f286b5' },
  flagText: { fontSize: 10, color: colors.white },
  inputCheck: { flexDirection: 'row', alignItems: 'center' },
  checkBox: { width: 24, height: 24, marginRight: 10, ...centred },
  onSelect: { backgroundColor: 'rgba(76, 117, 255, 0.1)' },
  timeText: { fontSize: 12, color: colors.gray8 },
  line: { width: 1, height: 12, marginHorizontal: 8, backgroundColor: colors.grayD },
  center: centred,
  btnTxtUnderline: { fontSize: 14, color: colors.gray8, textDecorationLine: 'underline' },
  btnFull: { height: 60, ...centred },
  btn54: { height: 54, paddingHorizontal: 13, ...centred },
  btnFullText: { fontSize: 16, color: colors.black },
  btnBorder: { backgroundColor: colors.white, borderWidth: 1, borderStyle: 'solid', borderColor: colors.black },
  btnBorderG: { backgroundColor: colors.white, borderWidth: 1, borderStyle: 'solid', borderColor: colors.grayD },
  btnDisable: { backgroundColor: colors.grayE },
  btnActive: { backgroundColor: 'rgba(76,117,255, 0.15)' },
  btnTag: {
    height: 32,
    alignSelf: 'flex-start',
    paddingHorizontal: 9,
    ...centred,
    borderWidth: 1,
    borderColor: colors.main,
    borderRadius: 6,
  },
  btnTagText: { fontSize: 14, color: colors.main },
  choiceCard: {
    flexDirection: 'row',
    padding: 16,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, .05)',
  },
  choiceCardActive: { borderColor: colors.main, boxShadow: '0 2px 10px rgba(76, 117, 255, .3)' },
  checkBoxArea: { flexDirection: 'row', alignItems: 'center' },
  checkBoxRound: { width: 24, height: 24, marginRight: 10, ...centred, borderRadius: 50 },
  checkInactive: { borderWidth: 1, borderColor: colors.grayD },
  radioArea: { flexDirection: 'row', alignItems: 'center' },
  radio: {
    width: 24,
    height: 24,
    marginRight: 10,
    ...centred,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 50,
  },
  radioActive: { borderColor: colors.main },
  radioMark: { width: 10, height: 10, borderRadius: 50 },
  label: { marginBottom: 10, fontSize: 16, color: colors.gray8 },
  inputWrap: {
    height: 54,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.grayD,
  },
  inputError: { borderColor: colors.Red },
  inputFocus: { borderColor: colors.black },
  inputDec: { marginTop: 8, fontSize: 12, color: colors.gray8 },
  inputDisabled: { color: colors.gray8, backgroundColor: colors.grayF },
  newMark: { width: 4, height: 4, marginLeft: 2, borderRadius: 2, backgroundColor: colors.Red },
  dropDownBox: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.grayD,
  },
  h54Box: { height: 54 },
  h45Box: { height: 45 },
  hr: { height: 1, alignSelf: 'stretch', backgroundColor: colors.grayD },
  hr10: { height: 10, alignSelf: 'stretch', backgroundColor: colors.grayF },
} satisfies Record<string, ViewStyle | TextStyle>;

/** Creates each style on its first use: a browser writes CSS rules for each, and a screen needs only a few. */
function createWhenUsed<Styles extends Record<string, ViewStyle | TextStyle>>(all: Styles) {
  const created = {} as Styles;
  for (const name in all) {
    Object.defineProperty(created, name, {
      configurable: true,
      enumerable: true,
      get: () => {
        const { [name]: value } = StyleSheet.create({ [name]: all[name]! });
        Object.defineProperty(created, name, { value });
        return value;
      },
    });
  }
  return created;
}

/** All styles that screens share. */
const AppTheme = Object.assign(createWhenUsed(styles), { colors, font });
export default AppTheme;
