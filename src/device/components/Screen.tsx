import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lackOf } from '../../core/screen/useLoad';
import { Gradient } from '../../core/ui/Gradient';
import { PageFrame, type PageFrameProps } from '../../core/ui/PageFrame';
import { useTheme } from '../../core/ui/theme';
import { pageMargin, useWindow } from '../../core/ui/window';
import { deviceLook } from '../look';
import { useTexts } from '../texts';
import { LoadFailure, type LoadFailureProps } from './LoadFailure';

export interface ScreenProps
  extends Omit<PageFrameProps, 'sign' | 'veiled'>,
    Partial<Pick<LoadFailureProps, 'why' | 'scene'>> {
  /** A module without a sign for it draws what there is, under a veil. */
  loading?: boolean;
  /** How the host's analytics know what asks again for what the page shows. */
  retryId?: string;
}

/** The frame of every page. */
export function Screen({
  loading = false,
  retryId,
  why,
  scene,
  header,
  shows,
  failure,
  empty = false,
  foot,
  ...page
}: ScreenProps) {
  const t = useTexts();
  const theme = useTheme();
  const { LoadingSign, backTestID, whiteHeader } = deviceLook();
  const lack = lackOf(shows);
  const background = header?.floating || whiteHeader ? undefined : theme.page;
  return (
    <PageFrame
      {...page}
      header={{ background, backTestID, ...header }}
      shows={shows}
      failure={
        failure ?? (
          <LoadFailure
            reason={shows?.reason}
            why={why}
            scene={scene}
            onRetry={shows?.reload}
            elementId={retryId}
          />
        )
      }
      sign={(loading || lack) && LoadingSign && <LoadingSign label={t('component:loading')} />}
      veiled={loading && !LoadingSign && lack !== 'failed' && !empty}
      empty={empty}
      foot={foot && <Foot>{foot}</Foot>}
    />
  );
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
});
