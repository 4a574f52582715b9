/*
 * Connects the paging state from `usePages` to a List. Two tables keyed by that state give what
 * List gets for the place of the rows and for the space below them, and reaching the end calls
 * `more`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../core/ui/EmptyView';
import { firstRows } from '../../core/ui/firstRows';
import { List, type ListProps } from '../../core/ui/List';
import { Spinner } from '../../core/ui/Spinner';
import type { Pages } from '../../core/ui/usePages';
import { pageMargin } from '../../core/ui/window';
import { useTexts } from '../texts';
import { Button } from './Button';
import { LoadFailure } from './LoadFailure';

/**
 * The four omitted props are worked out here. The remaining ones are spread last onto List, so a
 * caller who could pass these would override them.
 */
interface PagedListProps<Row> extends Omit<ListProps<Row>, 'data' | 'instead' | 'below' | 'onEndReached'> {
  /** From `usePages`. */
  pages: Pages<Row>;
  emptyView?: ReactElement;
  /** A row that isn't there yet: five of them stand for the first ones. */
  loadingView?: ReactElement;
}

export function PagedList<Row>({ pages, emptyView, loadingView, ...list }: PagedListProps<Row>) {
  const t = useTexts();
  const { rows, state, reason, more, retry } = pages;
  // Both tables need an entry for each state. Building all the elements mounts none of them; only
  // the one picked is handed on.
  const instead = {
    loading: loadingView ? <View>{firstRows(loadingView)}</View> : <Waiting />,
    growing: undefined,
    failed: <LoadFailure reason={reason} onRetry={retry} />,
    loaded: emptyView ?? <EmptyView title={t('common_no_data')} />,
  };
  // A failure here is a single button with the same `retry`, without the reason that LoadFailure
  // spells out.
  const below = {
    loading: undefined,
    growing: <Waiting />,
    failed: (
      <Button type="ghost" onPress={retry} style={styles.retry}>
        {t('common_try_again')}
      </Button>
    ),
    loaded: undefined,
  };
  return <List data={rows} onEndReached={more} instead={instead[state]} below={below[state]} {...list} />;
}

/**
 * Serves both tables: it grows where there is room to fill and keeps a strip of 60 where there is
 * none.
 */
function Waiting() {
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
  retry: { marginHorizontal: pageMargin },
});
