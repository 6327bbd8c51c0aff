// In every place, the floor begins at `horizon` x its height, and things are drawn in the length `unit`.

export const horizon = 0.62;

export const unit = (w, h) => Math.min(w * 0.85, h) / 600;
