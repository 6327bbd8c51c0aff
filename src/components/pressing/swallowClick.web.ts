const stop = (event: Event) => {
  event.stopPropagation();
  event.preventDefault();
};

/** To be called when a drag ends: browsers then send a click, which must not press what is under the pointer. */
export function swallowClick() {
  addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => removeEventListener('click', stop, { capture: true }));
}
