// React Native's own animations. Each jumps to its end after its duration, without the steps in between.
import { g, schedule } from './engine.js';

const animations = new Map();

export const animated = {
  getValue: (tag, done) => done(0),
  startAnimatingNode: (id, node, config, done) => {
    const end = () => {
      animations.delete(id);
      done({ finished: true, value: config.toValue ?? 0 });
    };
    animations.set(id, schedule(end, config.frames ? config.frames.length * 16 : 300));
  },
  stopAnimation: (id) => {
    g.clearTimeout(animations.get(id));
    animations.delete(id);
  },
};
