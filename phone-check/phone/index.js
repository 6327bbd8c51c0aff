// A thin fake of the native side of a phone: what React Native, Expo's modules, the animation thread and the gestures
// ask of it. It runs in the realm of the application, before its bundle.
import './modules.js';
import './expo.js';
import './touch.js';
import './person.js';
import './colours.js';
import './picture.js';
