// Animations of React Native itself: each ends after its time, without the steps between.
import { g, later } from './engine.js';

const animations = new Map();

export const animated = {
  getValue: (tag, done) => done(0),
  startAnimatingNode: (id, node, config, done) => {
    const end = () => {
      animations.delete(id);
      done({ finished: true, value: config.toValue ?? 0 });
    };
    animations.set(id, later(end, config.frames ? config.frames.length * 16 : 300));
  },
  stopAnimation: (id) => {
    g.clearTimeout(animations.get(id));
    animations.delete(id);
  },
};
