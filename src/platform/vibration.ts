import { Vibration } from 'react-native';

/** One short vibration. */
export const vibrate = () => Vibration.vibrate();
