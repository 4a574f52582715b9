import { StyleSheet, View } from 'react-native';
import { lackOf, type Shown } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { LoadingOverlay } from '../../core/ui/LoadingOverlay';
import { PageFrame, type PageFrameProps } from '../../core/ui/PageFrame';
import { PageTitle } from '../../core/ui/PageTitle';
import { Spinner } from '../../core/ui/Spinner';
import { headerHeight, useWindow } from '../../core/ui/window';
import { colors } from '../colors';
import { useTexts } from '../texts';
import { Header, type HeaderProps } from './Header';
import { LoadFailure } from './LoadFailure';

export interface ScreenProps
  extends Omit<PageFrameProps, 'header' | 'headerFloats' | 'fadingTitle' | 'status'> {
  /** What the page is about, in large letters on top of it. Once it has scrolled away, it stands in the header. */
  title?: string;
  note?: string;
  header?: HeaderProps;
  noHeader?: boolean;
  /** The header's title appears once the content has scrolled under a floating header. */
  titleFadesIn?: boolean;
  /** Until it is there, the page waits for it or says why it failed. What is there stays when it can't be read again. */
  shows?: Shown;
  empty?: boolean;
  /** The content is shown, but cannot be used before something has ended. */
  busy?: boolean;
}

/** The frame of every page. */
export function Screen({
  title,
  note,
  header: given,
  noHeader = false,
  titleFadesIn = title !== undefined,
  shows,
  empty = false,
  busy = false,
  over,
  color = colors.cloudStorageBg,
  children,
  ...frame
}: ScreenProps) {
  const t = useTexts();
  const { top } = useWindow();
  const header = { title, ...given };
  const lack = lackOf(shows);
  return (
    <PageFrame
      {...frame}
      color={color}
      headerFloats={header.floating}
      header={!noHeader && bar()}
      fadingTitle={!noHeader && titleFadesIn && lack !== 'failed' && header.title}
      status={status()}
      over={
        <>
          {busy && !lack && <LoadingOverlay top={top + headerHeight} label={t('common_please_wait')} />}
          {over}
        </>
      }
    >
      {title && <PageTitle note={note}>{title}</PageTitle>}
      {children}
    </PageFrame>
  );

  // A title that fades in belongs to the page, and so does the bar that it appears in. Without its page it stands there.
  function bar() {
    if (!titleFadesIn) return <Header {...header} />;
    const background = header.floating ? undefined : color;
    return <Header background={background} {...header} title={lack === 'failed' ? header.title : ''} />;
  }

  function status() {
    if (lack === 'failed') return <LoadFailure reason={shows?.reason} onRetry={shows?.reload} />;
    if (lack) {
      return (
        <View style={styles.loading}>
          <Spinner />
        </View>
      );
    }
    const retry = shows && t('common_tap_to_retry');
    return empty && <EmptyView title={t('common_no_data')} message={retry} onPress={shows?.reload} />;
  }
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
