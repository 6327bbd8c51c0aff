import { useStateOf } from '@/base/useStateOf';

/** Which rows of a list are open: any number of them, until an answer brings other rows. */
export function useOpenRows(answer: unknown) {
  const [open, setOpen] = useStateOf<readonly number[]>(answer, () => []);
  return {
    isOpen: (row: number) => open.includes(row),
    toggle: (row: number) => setOpen(open.includes(row) ? open.filter((other) => other !== row) : [...open, row]),
  };
}
