// Every place has its floor line at `horizon` x its height; `unit` is the size of one unit of the props in it.

export const horizon = 0.62;

export const unit = (w, h) => Math.min(w * 0.85, h) / 600;
