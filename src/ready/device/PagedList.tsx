import type { Pages } from '../../core/ui/usePages';
import { ListView, type ListViewProps } from '../../device/components/ListView';

export interface PagedListProps<Row>
  extends Omit<
    ListViewProps<Row>,
    'data' | 'refreshing' | 'onRefresh' | 'loadingMore' | 'noMore' | 'failed' | 'onRetry' | 'onEndReached'
  > {
  /** From `usePages`. */
  pages: Pages<Row>;
}

export function PagedList<Row>({ pages, ...list }: PagedListProps<Row>) {
  const { rows, state, isWhole, reload, more, retry } = pages;
  return (
    <ListView
      data={rows}
      refreshing={state === 'loading'}
      onRefresh={reload}
      loadingMore={state === 'growing'}
      noMore={isWhole}
      failed={state === 'failed'}
      onRetry={retry}
      onEndReached={more}
      {...list}
    />
  );
}
