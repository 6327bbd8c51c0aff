import { Dimensions, type ScaledSize } from 'react-native';

/** From this size of the screen on, Android turns an application whatever it asks for. */
const LARGE = 600;
/** What has to be seen below a picture as wide as the window, such as the price of a product. */
const BELOW = 200;

/** Whether layouts made for phones break in a window: they do on the side of a tablet and on an unfolded phone. */
export function keepsPhoneWidth({ width, height }: ScaledSize) {
  const screen = Dimensions.get('screen');
  return Math.min(screen.width, screen.height) >= LARGE && height - width < BELOW;
}
