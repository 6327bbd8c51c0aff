const stop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** Call it as a drag ends: the browser then reports a click, which must not press what lies under the pointer. */
export function swallowClick() {
  addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', stop, { capture: true }));
}
