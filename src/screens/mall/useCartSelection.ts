import type { UseQueryResult } from '@tanstack/react-query';

import { useStateOf } from '@/base/useStateOf';

type Line = { basketNo: number };
type Selection<Item> = { selected: Item[]; /** The name of its list. */ isOf: string };
const everything = <Item>(items: Item[]) => items;

/**
 * The selected lines of a list of the cart. Everything is selected when a list first comes; later answers keep what was
 * selected and is still there, with its new values.
 * @param name tells lists apart: another one begins anew
 * @param fit leaves out what can't be ordered, perhaps only together with others
 */
export function useCartSelection<Item extends Line>(
  query: Pick<UseQueryResult, 'data' | 'error' | 'isFetchedAfterMount'>,
  name: string,
  list: Item[],
  fit: (items: Item[]) => Item[] = everything,
) {
  const { data, error, isFetchedAfterMount } = query;
  const answer = isFetchedAfterMount ? (error ?? data) : undefined;
  const [{ selected, isOf }, setState] = useStateOf<Selection<Item>>(answer, (last = { selected: [], isOf: '' }) => {
    if (answer === undefined) return last; // another list is on its way
    const before = last.isOf === name ? last.selected : list;
    const renewed = before.flatMap(({ basketNo }) => list.find((item) => item.basketNo === basketNo) ?? []);
    return { selected: fit(renewed), isOf: data === undefined ? '' : name };
  });

  const select = (items: Item[]) => setState((before) => ({ ...before, selected: items }));
  const all = fit(list);
  const isSelected = ({ basketNo }: Line) => selected.some((item) => item.basketNo === basketNo);
  return {
    selected,
    /** The selection belongs to the list of that name, not to one that was left. */
    isCurrent: isOf === name,
    isSelected,
    toggle: (item: Item) =>
      select(isSelected(item) ? selected.filter(({ basketNo }) => basketNo !== item.basketNo) : [...selected, item]),
    /** How many can be selected. */
    most: all.length,
    toggleAll: () => select(selected.length === all.length ? [] : all),
  };
}
export type CartSelection<Item extends Line> = ReturnType<typeof useCartSelection<Item>>;
