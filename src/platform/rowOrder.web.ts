/** In milliseconds: between two flicks of a finger, moving rows would cost the second one a frame. */
const REST = 500;

const lists = new Set<Element>();
let rest: ReturnType<typeof setTimeout> | undefined;

function sort(list: Element) {
  const placed = Array.from(list.children as HTMLCollectionOf<HTMLElement>, (row) => ({
    row,
    top: row.offsetTop,
    left: row.offsetLeft,
  }));
  const rows = placed.sort((one, other) => one.top - other.top || one.left - other.left).map(({ row }) => row);
  // What is moved loses the focus and takes time: so rows move around the one that has it, or around the middle.
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const still = focused < 0 ? rows.length >> 1 : focused;
  for (let i = still + 1; i < rows.length; i++) if (rows[i - 1]!.nextSibling !== rows[i]) rows[i - 1]!.after(rows[i]!);
  for (let i = still - 1; i >= 0; i--) if (rows[i + 1]!.previousSibling !== rows[i]) rows[i + 1]!.before(rows[i]!);
}

function sortAll() {
  lists.forEach(sort);
  lists.clear();
}
addEventListener('keydown', sortAll, true); // whoever keeps the Tab key down is faster than the rest

/**
 * A list draws its next rows in those that have left. Keys and screen readers follow the page's order: so, once the list
 * rests, that becomes the order on the screen.
 */
export function keepInOrder(row: Element) {
  if (row.parentElement) lists.add(row.parentElement);
  clearTimeout(rest);
  rest = setTimeout(sortAll, REST);
}
