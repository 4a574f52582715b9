import { cloneElement, type ReactElement } from 'react';

/** Stand for the rows of a list that are on their way; nobody knows yet how many there are. */
export const firstRows = (row: ReactElement) =>
  Array.from({ length: 5 }, (_, index) => cloneElement(row, { key: String(index) }));
