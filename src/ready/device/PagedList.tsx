import type { Pages } from '../../core/ui/usePages';
import { ListView, type ListViewProps } from '../../device/components/ListView';

export interface PagedListProps<Row>
  extends Omit<ListViewProps<Row>, 'data' | 'shows' | 'noMore' | 'onEndReached'> {
  /** From `usePages`. */
  pages: Pages<Row>;
}

export function PagedList<Row>({ pages, ...list }: PagedListProps<Row>) {
  const { rows, state, reason, next, reload, more, retry } = pages;
  const failed = state === 'failed';
  const shows = {
    loading: state === 'loading',
    growing: state === 'growing',
    failed,
    reason,
    reload: failed ? retry : reload,
  };
  return (
    <ListView
      data={rows}
      shows={shows}
      // Who pulls the list down wants it from its beginning, also where only a later page has failed.
      onRefresh={reload}
      noMore={next === undefined}
      onEndReached={more}
      {...list}
    />
  );
}
