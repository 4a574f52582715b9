import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Shown } from '../../core/screen/useLoad';
import { Card, cardRadius } from '../../core/ui/Card';
import { EmptyView } from '../../core/ui/EmptyView';
import { firstRows } from '../../core/ui/firstRows';
import { List, type ListProps } from '../../core/ui/List';
import { EndsCard } from '../../core/ui/Rows';
import { Spinner } from '../../core/ui/Spinner';
import { Text, type TextProps } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { LoadFailure } from './LoadFailure';
import { PlaceHolder } from './PlaceHolder';

export interface ListViewProps<Row> extends Omit<ListProps<Row>, 'refreshing' | 'instead' | 'below'> {
  /** How the rows are loaded. `growing`: those that are there are not all. Its `reload` also serves who pulls them down. */
  shows?: Omit<Shown, 'answer'> & { growing?: boolean };
  /** They can't be pulled down to be loaded again. */
  noPull?: boolean;
  noMore?: boolean;
  /** What loads them again where none are there, and how the host's analytics know it. */
  retryText?: string;
  retryId?: string;
  /** Each row has a look of its own. Otherwise they stand on one card. */
  apart?: boolean;
  emptyView?: ReactElement;
  errorView?: ReactElement;
  /** A row that isn't there yet: five of them stand for the first ones. */
  loadingView?: ReactElement;
}

const longList = 10;

export function ListView<Row>({
  data,
  renderItem,
  apart = false,
  shows,
  noPull = false,
  noMore = false,
  retryText,
  retryId,
  emptyView,
  errorView,
  loadingView,
  style,
  ...rest
}: ListViewProps<Row>) {
  const theme = useTheme();
  const t = useTexts();
  const { listEndTexts } = deviceLook();
  const { loading = false, growing = false, failed, reason, reload } = shows ?? {};
  return (
    <List
      data={data}
      renderItem={apart ? renderItem : onCard}
      refreshing={loading && !growing}
      onRefresh={noPull ? undefined : reload}
      instead={instead()}
      below={below()}
      style={[{ backgroundColor: theme.page }, style]}
      {...rest}
    />
  );

  function onCard(row: Row, index: number) {
    const isLast = index === data.length - 1;
    return (
      <EndsCard value={isLast}>
        <View
          style={[
            styles.row,
            { backgroundColor: theme.surface },
            index === 0 && styles.first,
            isLast && styles.last,
          ]}
        >
          {renderItem(row, index)}
        </View>
      </EndsCard>
    );
  }

  function instead() {
    if (growing) return undefined;
    if (loading && loadingView) {
      const Ground = apart ? View : Card;
      return <Ground>{firstRows(loadingView)}</Ground>;
    }
    if (loading) return <PlaceHolder number={5} />;
    if (failed && errorView) return errorView;
    if (failed)
      return <LoadFailure reason={reason} action={retryText} onRetry={reload} elementId={retryId} />;
    return emptyView ?? <EmptyView title={t('common_no_data')} />;
  }

  function below() {
    if (failed) {
      return (
        <End>
          <Small onPress={reload}>{t('common_tap_to_retry')}</Small>
        </End>
      );
    }
    if (data.length <= longList) return undefined;
    return (
      <End>
        {growing && <Spinner size={20} color={theme.subText} />}
        {listEndTexts && growing && <Small>{t('common_loading_more')}</Small>}
        {listEndTexts && !growing && noMore && <Small>{t('common_no_more')}</Small>}
      </End>
    );
  }
}

const End = ({ children }: { children: ReactNode }) => <View style={styles.end}>{children}</View>;

function Small(text: TextProps) {
  return <Text size={13} dim {...text} />;
}

const styles = StyleSheet.create({
  row: { marginHorizontal: pageMargin, overflow: 'hidden' },
  first: { borderTopStartRadius: cardRadius, borderTopEndRadius: cardRadius },
  last: { borderBottomStartRadius: cardRadius, borderBottomEndRadius: cardRadius },
  end: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
