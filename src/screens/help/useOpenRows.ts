import { useStateOf } from '@/base/useStateOf';

/** Which rows of a list are open. New data closes all, as it may have other rows. */
export function useOpenRows(data: unknown) {
  const [open, setOpen] = useStateOf<readonly number[]>(data, () => []);
  return {
    isOpen: (row: number) => open.includes(row),
    toggle: (row: number) => setOpen(open.includes(row) ? open.filter((other) => other !== row) : [...open, row]),
  };
}
