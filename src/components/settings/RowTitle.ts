import { createContext } from 'react';

/** The title of a settings row, which a control inside the row uses as its name for screen readers. */
export const RowTitle = createContext<string | undefined>(undefined);
