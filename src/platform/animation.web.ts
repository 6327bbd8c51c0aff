// Reanimated, which phones use, also runs in browsers, but all of it would load before the first screen: 2.8 MB of
// scripts instead of 2.0 (compressed 0.76 instead of 0.62), and a slow phone would start an eighth slower. To measure
// that again, remove this file and what `metro.config.js` and `babel.config.js` do for it.
export * from './browserAnimation/Animated';
export * from './browserAnimation/values';
