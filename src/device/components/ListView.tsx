import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../core/ui/EmptyView';
import { PagedList, type PagedListProps } from '../../core/ui/PagedList';
import { Spinner } from '../../core/ui/Spinner';
import { Text, type TextProps } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { LoadFailure } from './LoadFailure';
import { PlaceHolder } from './PlaceHolder';

export interface ListViewProps<Row> extends Omit<PagedListProps<Row>, 'state' | 'instead' | 'below'> {
  /** More rows are on their way. */
  loadingMore?: boolean;
  noMore?: boolean;
  /** The rows could not be loaded. */
  failed?: boolean;
  /** Why. */
  reason?: unknown;
  /** Asks again for further rows that did not come. */
  onRetry?: () => void;
  /** How the host's analytics know what asks again where nothing is there. */
  retryId?: string;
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
  onRetry,
  retryId,
  emptyView,
  failedView,
  style,
  ...rest
}: ListViewProps<Row>) {
  const theme = useTheme();
  const t = useTexts();
  const { listEndTexts } = deviceLook();
  const end = <End>{listEndTexts && noMore && <Small>{t('common_no_more')}</Small>}</End>;
  const below = {
    loading: end,
    growing: (
      <End>
        <Spinner size={20} color={theme.subText} />
        {listEndTexts && <Small>{t('common_loading_more')}</Small>}
      </End>
    ),
    failed: onRetry ? (
      <End>
        <Small onPress={onRetry}>{t('common_tap_to_retry')}</Small>
      </End>
    ) : (
      end
    ),
    loaded: end,
  };
  return (
    <PagedList
      data={data}
      state={state()}
      refreshing={refreshing}
      onRefresh={onRefresh}
      instead={{
        loading: <PlaceHolder number={5} />,
        failed: failedView ?? <LoadFailure reason={reason} onRetry={onRefresh} elementId={retryId} />,
        loaded: emptyView ?? <EmptyView title={t('common_no_data')} />,
      }}
      below={data.length > longList ? below : { failed: onRetry && below.failed }}
      style={[{ backgroundColor: theme.page }, style]}
      {...rest}
    />
  );

  function state() {
    if (refreshing) return 'loading';
    if (loadingMore) return 'growing';
    return failed ? 'failed' : 'loaded';
  }
}

const End = ({ children }: { children: ReactNode }) => <View style={styles.end}>{children}</View>;

function Small(text: TextProps) {
  const theme = useTheme();
  return <Text size={13} color={theme.subText} {...text} />;
}

const styles = StyleSheet.create({
  end: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
