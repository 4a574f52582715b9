import { createContext } from 'react';

/** What a swipe over a row offers. Whatever can be pressed in the row offers it to a screen reader too. */
export const RowAction = createContext<{ label: string; run: () => void } | undefined>(undefined);
