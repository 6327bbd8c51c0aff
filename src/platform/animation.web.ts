// The library that phones use has a form for browsers, too. But all of it loads at the start: there would be 2.8 MB of
// scripts before the first screen in place of 2.0 (compressed 0.76 and 0.62), and a slow phone would compute for an eighth
// longer. To measure that again, take this file away, and what `metro.config.js` and `babel.config.js` do for it.
export * from './browserAnimation/Animated';
export * from './browserAnimation/values';
