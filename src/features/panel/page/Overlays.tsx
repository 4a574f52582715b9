import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Portal } from '../../../core/ui/portal';
import { useWindow } from '../../../core/ui/window';
import { changesStore } from '../changes';
import { readDevice } from '../readDevice';
import type { Overlay as OverlayRecord } from '../template';
import { Canvas } from './Canvas';

const close = () => changesStore.dispatch.changes.closeOverlays();

/** What presses have opened over the page in front. */
export function Overlays({ overlays = [] }: { overlays?: OverlayRecord[] }) {
  const isInFront = useIsFocused();
  const open = changesStore.useStore(({ changes }) => changes.overlays);
  if (!isInFront) return null;
  return open.map((id, index) => {
    const overlay = overlays.find(({ overlayId }) => overlayId === id);
    // biome-ignore lint/suspicious/noArrayIndexKey: the same one may lie over itself
    return overlay && <Overlay key={index} overlay={overlay} />;
  });
}

function Overlay({ overlay: { content } }: { overlay: OverlayRecord }) {
  const { height } = useWindow();
  useEffect(() => {
    readDevice().catch(() => undefined);
  }, []);

  return (
    <Portal onBack={close}>
      <ScrollView style={styles.layer}>
        <Canvas nodes={content?.children} minHeight={height} isOverlay>
          <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={close} />
        </Canvas>
      </ScrollView>
    </Portal>
  );
}

const styles = StyleSheet.create({ layer: { backgroundColor: 'rgba(0,0,0,0.7)' } });
