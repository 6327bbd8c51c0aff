import { Appearance } from 'react-native';

// Every screen is white. On a phone set to dark colours Android would write white on white, in text fields and in this
// bar.
Appearance.setColorScheme('light');

// Screens reach under the bar on both systems, so only the colour of its texts and icons is left to set.
export { StatusBar } from 'react-native';
