// What the application asks of single views.
import { blur, focus } from './keyboard.js';
import { scrollTo } from './scrolling.js';

const scrollBy = (node, to, animated) => scrollTo(node, to, animated ? ['Scroll', 'MomentumScrollEnd'] : ['Scroll']);
const commands = {
  focus,
  blur,
  scrollTo: (node, x, y, animated) => scrollBy(node, { x, y }, animated),
  scrollToEnd: (node, animated) => {
    const across = node.props.horizontal || node.name === 'AndroidHorizontalScrollView';
    scrollBy(node, across ? { x: Infinity, y: 0 } : { x: 0, y: Infinity }, animated);
  },
};
export const obey = (node, command, values = []) => void commands[command]?.(node, ...values);
