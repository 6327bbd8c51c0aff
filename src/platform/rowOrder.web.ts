/** Rows are sorted this many milliseconds after scrolling. Sooner, it could delay the next flick of a finger. */
const SCROLL_PAUSE = 500;

const unsortedLists = new Set<Element>();
let timer: ReturnType<typeof setTimeout> | undefined;

function sort(list: Element) {
  const placed = Array.from(list.children as HTMLCollectionOf<HTMLElement>, (row) => ({
    row,
    top: row.offsetTop,
    left: row.offsetLeft,
  }));
  const rows = placed.sort((one, other) => one.top - other.top || one.left - other.left).map(({ row }) => row);
  // Moving a row takes time and loses its focus. So the focused row stays, or else the middle one, and the others move.
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const fixed = focused < 0 ? rows.length >> 1 : focused;
  for (let i = fixed + 1; i < rows.length; i++) if (rows[i - 1]!.nextSibling !== rows[i]) rows[i - 1]!.after(rows[i]!);
  for (let i = fixed - 1; i >= 0; i--) if (rows[i + 1]!.previousSibling !== rows[i]) rows[i + 1]!.before(rows[i]!);
}

function sortAll() {
  unsortedLists.forEach(sort);
  unsortedLists.clear();
}
addEventListener('keydown', sortAll, true); // the Tab key needs the right order at once

/**
 * A list recycles the elements of rows that have left the screen, so their order in the page gets mixed up. Keys and
 * screen readers follow that order, so it is corrected once the list stands still.
 */
export function sortRowsSoon(row: Element) {
  if (row.parentElement) unsortedLists.add(row.parentElement);
  clearTimeout(timer);
  timer = setTimeout(sortAll, SCROLL_PAUSE);
}
