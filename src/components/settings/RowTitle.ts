import { createContext } from 'react';

/** The title of the settings row around a control, which names the control. */
export const RowTitle = createContext<string | undefined>(undefined);
