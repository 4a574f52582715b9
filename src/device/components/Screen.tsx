import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../core/ui/EmptyView';
import { LoadingOverlay } from '../../core/ui/LoadingOverlay';
import { PageFrame, type PageFrameProps } from '../../core/ui/PageFrame';
import { headerHeight, useWindow } from '../../core/ui/window';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { Header, type HeaderProps } from './Header';
import { LoadFailure, type LoadFailureProps } from './LoadFailure';

export interface ScreenProps
  extends Omit<PageFrameProps, 'header' | 'fadingTitle' | 'headerFloats' | 'status'>,
    Partial<Pick<LoadFailureProps, 'reason' | 'why' | 'scene' | 'onRetry'>> {
  header?: HeaderProps;
  /** The title appears once the content has scrolled under a floating header. */
  titleFadesIn?: boolean;
  loading?: boolean;
  /** The content could not be loaded. */
  failed?: boolean;
  empty?: boolean;
}

/** The frame of every page. */
export function Screen({
  header = {},
  titleFadesIn = false,
  loading = false,
  failed = false,
  reason,
  why,
  scene,
  empty = false,
  onRetry,
  over,
  ...frame
}: ScreenProps) {
  const { top } = useWindow();
  const t = useTexts();
  const { LoadingSign } = deviceLook();
  const veiled = loading && !LoadingSign && !failed && !empty;
  return (
    <PageFrame
      {...frame}
      header={<Header {...header} title={titleFadesIn ? '' : header.title} />}
      headerFloats={header.floating}
      fadingTitle={titleFadesIn && header.title}
      status={status()}
      over={
        <>
          {veiled && <LoadingOverlay top={top + headerHeight} label={t('component:loading')} />}
          {over}
        </>
      }
    />
  );

  function status() {
    if (loading && LoadingSign) {
      return (
        <View style={styles.middle}>
          <LoadingSign label={t('component:loading')} />
        </View>
      );
    }
    if (failed) return <LoadFailure reason={reason} why={why} scene={scene} onRetry={onRetry} />;
    return (
      empty && (
        <EmptyView
          title={t('common_no_data')}
          message={onRetry && t('common_tap_to_retry')}
          onPress={onRetry}
        />
      )
    );
  }
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: headerHeight },
});
