import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../core/ui/EmptyView';
import { PagedList as Paged, type PagedListProps as PagedProps } from '../../core/ui/PagedList';
import { Spinner } from '../../core/ui/Spinner';
import type { Pages } from '../../core/ui/usePages';
import { useTexts } from '../texts';
import { Button } from './Button';
import { LoadFailure } from './LoadFailure';

export interface PagedListProps<Row>
  extends Omit<PagedProps<Row>, 'data' | 'state' | 'instead' | 'below' | 'onEndReached'> {
  /** From `usePages`. */
  pages: Pages<Row>;
  emptyView?: ReactElement;
}

export function PagedList<Row>({ pages, emptyView, ...list }: PagedListProps<Row>) {
  const t = useTexts();
  const { rows, state, more, retry } = pages;
  return (
    <Paged
      data={rows}
      state={state}
      onEndReached={more}
      instead={{
        loading: <Waiting />,
        failed: <LoadFailure onRetry={retry} />,
        loaded: emptyView ?? <EmptyView title={t('common_no_data')} />,
      }}
      below={{
        growing: <Waiting />,
        failed: (
          <Button type="ghost" onPress={retry}>
            {t('common_try_again')}
          </Button>
        ),
      }}
      {...list}
    />
  );
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center' },
});
