/** A browser has no such bar; its component draws nothing. */
export { StatusBar } from 'react-native';
