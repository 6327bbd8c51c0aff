import { useState } from 'react';

/** Which rows of a list are open: any number of them, until an answer brings other rows. */
export function useOpenRows(answer: unknown) {
  const [{ of, open }, setRows] = useState<{ of: unknown; open: readonly number[] }>({ of: answer, open: [] });
  if (of !== answer) setRows({ of: answer, open: [] });
  return {
    isOpen: (row: number) => open.includes(row),
    toggle: (row: number) =>
      setRows({ of: answer, open: open.includes(row) ? open.filter((other) => other !== row) : [...open, row] }),
  };
}
