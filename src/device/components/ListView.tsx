import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../core/ui/EmptyView';
import { List, type ListProps } from '../../core/ui/List';
import { Spinner } from '../../core/ui/Spinner';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { LoadFailure } from './LoadFailure';
import { PlaceHolder } from './PlaceHolder';

export interface ListViewProps<Row> extends Omit<ListProps<Row>, 'instead'> {
  /** More rows are on their way. */
  loadingMore?: boolean;
  noMore?: boolean;
  /** The rows could not be loaded. */
  failed?: boolean;
  /** Why. */
  reason?: unknown;
  emptyView?: ReactElement;
  failedView?: ReactElement;
}

const longList = 10;

export function ListView<Row>({
  data,
  refreshing = false,
  onRefresh,
  loadingMore = false,
  noMore = false,
  failed = false,
  reason,
  emptyView,
  failedView,
  ListFooterComponent,
  style,
  ...rest
}: ListViewProps<Row>) {
  const theme = useTheme();
  const t = useTexts();
  const { listEndTexts } = deviceLook();
  const footer = data.length > longList ? end() : undefined;
  return (
    <List
      data={data}
      refreshing={refreshing}
      onRefresh={onRefresh}
      instead={instead()}
      ListFooterComponent={ListFooterComponent ?? footer}
      style={[{ backgroundColor: theme.page }, style]}
      {...rest}
    />
  );

  function instead() {
    if (refreshing) return <PlaceHolder number={5} />;
    if (failed) return failedView ?? <LoadFailure reason={reason} onRetry={onRefresh} />;
    return emptyView ?? <EmptyView title={t('common_no_data')} />;
  }

  function end() {
    return (
      <View style={styles.end}>
        {loadingMore && <Spinner size={20} color={theme.subText} />}
        {listEndTexts && (loadingMore || noMore) && (
          <Text size={13} color={theme.subText}>
            {loadingMore ? t('common_loading_more') : t('common_no_more')}
          </Text>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  end: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
