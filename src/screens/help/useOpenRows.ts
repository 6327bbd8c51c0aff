import { useState } from 'react';

/** Which rows of a list are open: any number of them, until an answer brings other rows. */
export function useOpenRows(answer: unknown) {
  const [rows, setRows] = useState<{ answer: unknown; open: readonly number[] }>({ answer, open: [] });
  const open = rows.answer === answer ? rows.open : [];
  return {
    isOpen: (row: number) => open.includes(row),
    toggle: (row: number) =>
      setRows({ answer, open: open.includes(row) ? open.filter((other) => other !== row) : [...open, row] }),
  };
}
