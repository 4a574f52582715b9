import type { ReactElement } from 'react';
import { List, type ListProps } from './List';
import type { PageState } from './usePages';

export interface PagedListProps<Row> extends Omit<ListProps<Row>, 'instead' | 'ListFooterComponent'> {
  /** What has become of the page that was asked for last. */
  state: PageState;
  /** What stands in place of the rows while there are none. */
  instead: Partial<Record<PageState, ReactElement>>;
  /** What stands below them. */
  below: Partial<Record<PageState, ReactElement>>;
}

/** A list whose rows come page by page, and which says how that goes. */
export function PagedList<Row>({ data, state, instead, below, ...list }: PagedListProps<Row>) {
  return (
    <List
      data={data}
      instead={instead[state] ?? null}
      ListFooterComponent={data.length > 0 ? below[state] : undefined}
      {...list}
    />
  );
}
