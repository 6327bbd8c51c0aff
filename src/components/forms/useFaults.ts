import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { PageHandle, Placed } from '@/components/scrolling/useScrollToPart';
import type { TextInputHandle } from '@/components/text/TextInput';

/** What may be wrong with a field, whether it is, and what to say then. */
type Rule<Field> = readonly [field: Field, isBroken: boolean, message: string];

/**
 * Says below a form's fields what keeps it from being sent, and leads there: it may be out of sight from the button.
 * `values` are what the fields hold; a message goes as soon as its field holds something else.
 */
export function useFaults<Field extends string>(values: Readonly<Record<Field, unknown>>) {
  const page = useRef<PageHandle>(null);
  const leads = useRef<Partial<Record<Field, () => void>>>({});
  const [told, setTold] = useState<{ field: Field; message: string; value: unknown }[]>([]);
  const valid = told.filter(({ field, value }) => Object.is(value, values[field]));
  if (valid.length < told.length) setTold(valid);

  const faultOf = (field: Field) => valid.find((fault) => fault.field === field)?.message ?? '';
  return {
    /** For `FormPage`. */
    page,
    faultOf,
    /** For a text field, which takes the focus. */
    input: (field: Field) => ({
      ref: (input: TextInputHandle | null) => void (leads.current[field] = () => input?.focus()),
      invalidate: faultOf(field),
    }),
    /** For the `ref` of anything else. */
    part: (field: Field) => (part: Placed) =>
      void (leads.current[field] = () => {
        Keyboard.dismiss(); // it would cover the message, which stands below a large field
        page.current?.scrollTo(part);
      }),
    /** Tells the first broken rule, or with `all` each of them, and answers which field the first one is about. */
    check: (rules: readonly Rule<Field>[], { all = false } = {}) => {
      const broken = rules.filter(([, isBroken]) => isBroken);
      const shown = all ? broken : broken.slice(0, 1);
      setTold(shown.map(([field, , message]) => ({ field, message, value: values[field] })));
      const first = broken[0]?.[0];
      if (first) leads.current[first]?.();
      return first;
    },
    forget: () => setTold([]),
  };
}
