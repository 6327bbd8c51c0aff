// A thin fake of a phone's native side, for React Native, Expo's modules, the animation thread and the gestures. It runs
// in the application's realm, before the bundle.
import './modules.js';
import './expo.js';
import './touch.js';
import './person.js';
import './colours.js';
import './picture.js';
