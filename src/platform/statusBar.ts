import { Appearance } from 'react-native';

// Every screen is white. On a phone set to dark colours Android would write white on white, in text fields and here.
Appearance.setColorScheme('light');

// Screens draw under the bar on both systems, so only its content's style is left to set.
export { StatusBar } from 'react-native';
