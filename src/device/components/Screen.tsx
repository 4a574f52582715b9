import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lackOf, type Shown } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { Gradient } from '../../core/ui/Gradient';
import { LoadingOverlay } from '../../core/ui/LoadingOverlay';
import { PageFrame, type PageFrameProps } from '../../core/ui/PageFrame';
import { useTheme } from '../../core/ui/theme';
import { headerHeight, pageMargin, useWindow } from '../../core/ui/window';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { Header, type HeaderProps } from './Header';
import { LoadFailure, type LoadFailureProps } from './LoadFailure';

export interface ScreenProps
  extends Omit<PageFrameProps, 'header' | 'fadingTitle' | 'headerFloats' | 'status'>,
    Partial<Pick<LoadFailureProps, 'why' | 'scene'>> {
  header?: HeaderProps;
  /** The title appears once the content has scrolled under a floating header. */
  titleFadesIn?: boolean;
  loading?: boolean;
  /**
   * Where it failed before it was there, the page says why. Until then it waits, or is drawn without it where the module
   * has no sign for that. What is there stays when it can't be read again.
   */
  shows?: Shown;
  /** How the host's analytics know what asks for it again. */
  retryId?: string;
  empty?: boolean;
}

/** The frame of every page. */
export function Screen({
  header = {},
  titleFadesIn = false,
  loading = false,
  shows,
  retryId,
  why,
  scene,
  empty = false,
  foot,
  over,
  ...frame
}: ScreenProps) {
  const { top } = useWindow();
  const t = useTexts();
  const { LoadingSign } = deviceLook();
  const lack = lackOf(shows);
  const hasFailed = lack === 'failed';
  const veiled = loading && !LoadingSign && !hasFailed && !empty;
  return (
    <PageFrame
      {...frame}
      header={<Header {...header} title={titleFadesIn && !hasFailed ? '' : header.title} />}
      headerFloats={header.floating}
      fadingTitle={titleFadesIn && !hasFailed && header.title}
      status={status()}
      foot={foot && <Foot>{foot}</Foot>}
      over={
        <>
          {veiled && <LoadingOverlay top={top + headerHeight} label={t('component:loading')} />}
          {over}
        </>
      }
    />
  );

  function status() {
    if (hasFailed) {
      return (
        <LoadFailure
          reason={shows?.reason}
          why={why}
          scene={scene}
          onRetry={shows?.reload}
          elementId={retryId}
        />
      );
    }
    if ((loading || lack) && LoadingSign) {
      return (
        <View style={styles.middle}>
          <LoadingSign label={t('component:loading')} />
        </View>
      );
    }
    return (
      empty && (
        <EmptyView
          title={t('common_no_data')}
          message={shows && t('common_tap_to_retry')}
          onPress={shows?.reload}
        />
      )
    );
  }
}

/** What the user does with a page, at its bottom; the content fades as it scrolls behind. */
function Foot({ children }: { children: ReactNode }) {
  const { page } = useTheme();
  const { bottom } = useWindow();
  return (
    <View style={[styles.foot, { backgroundColor: page, paddingBottom: Math.max(bottom, pageMargin) }]}>
      <Gradient colors={[`${page}00`, page]} pointerEvents="none" style={styles.fade} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: pageMargin, paddingTop: 8, gap: 12 },
  fade: { position: 'absolute', start: 0, end: 0, top: -32, height: 32 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: headerHeight },
});
