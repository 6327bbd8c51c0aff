import { useState } from 'react';

/** A control's own copy of its owner's value: free to run ahead, taken anew only when the owner's value changes. */
export function useSyncedState(owners: boolean | undefined) {
  const [seen, setSeen] = useState(owners);
  const [value, setValue] = useState(owners ?? false);
  if (seen !== owners) {
    setSeen(owners);
    if (owners !== undefined) setValue(owners);
  }
  return [value, setValue] as const;
}
