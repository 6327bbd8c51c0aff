import { Dimensions, type ScaledSize } from 'react-native';

/** On screens of this size, in points, and larger ones Android turns applications that ask for portrait, too. */
const LARGE_SCREEN = 600;
/** The height that must stay free below a picture as wide as the window, for example for a product's price. */
const BELOW_PICTURE = 200;

/** Whether a window is so wide that layouts made for phones break: on a turned tablet or an unfolded phone. */
export function keepsPhoneWidth({ width, height }: ScaledSize) {
  const screen = Dimensions.get('screen');
  return Math.min(screen.width, screen.height) >= LARGE_SCREEN && height - width < BELOW_PICTURE;
}
