import { Children, createContext, isValidElement, type ReactNode, use } from 'react';

/** Whether a row ends its card, and so has no line below it. */
export const EndsCard = createContext(false);

/** Rows of a card, of which the last one ends it. */
export function Rows({ children }: { children: ReactNode }) {
  const endsCard = use(EndsCard);
  return Children.toArray(children).map((row, index, { length }) => (
    <EndsCard key={isValidElement(row) ? row.key : index} value={endsCard && index === length - 1}>
      {row}
    </EndsCard>
  ));
}
