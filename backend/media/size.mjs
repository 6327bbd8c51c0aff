// In every place, the floor begins at `horizon` x its height. `unit` is the scale for the things in it.

export const horizon = 0.62;

export const unit = (w, h) => Math.min(w * 0.85, h) / 600;
