// Screens draw under the bar on both systems, so only its content's style is left to set.
export { StatusBar } from 'react-native';
