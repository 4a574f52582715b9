import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { Icon } from './Icon';
import { glide } from './motion';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { useTheme } from './theme';
import { type Toast, toast, toasts } from './toast';
import { useAnnounced } from './useAnnounced';

/** Lies over everything, dialogs included. Only a masked toast takes the presses of what is under it. */
export function ToastLayer() {
  const shown = useStore(toasts);
  const masked = shown.some((entry) => entry.masked);
  return (
    <View pointerEvents={masked ? 'auto' : 'none'} style={[StyleSheet.absoluteFill, styles.layer]}>
      {shown.map((entry) => (
        <ToastCard key={entry.key} entry={entry} />
      ))}
    </View>
  );
}

const marks = { success: 'success', fail: 'failure', offline: 'offline' } as const;

function ToastCard({ entry: { key, kind, text, seconds, onClose } }: { entry: Toast }) {
  const theme = useTheme();
  const announced = useAnnounced(text);
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    glide(shown, 1).start();
    if (!seconds) return;
    const timer = setTimeout(() => {
      glide(shown, 0).start(() => toast.remove(key));
    }, seconds * 1000);
    return () => clearTimeout(timer);
  }, [shown, key, seconds]);
  useEffect(() => onClose, [onClose]);

  const marked = kind !== 'info';
  return (
    <Animated.View
      accessible
      {...announced}
      style={[styles.card, theme.dark && styles.onDark, marked && styles.marked, { opacity: shown }]}
    >
      {kind === 'loading' && <Spinner silent color="#ffffff" />}
      {marked && kind !== 'loading' && (
        <Icon name={marks[kind]} size={30} color={kind === 'offline' ? '#ffffff' : undefined} />
      )}
      {text !== '' && (
        <Text size={15} color="#ffffff" align="center" style={styles.text}>
          {text}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 32, zIndex: 1 },
  card: {
    maxWidth: 320,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 10,
    paddingHorizontal: 18,
    paddingVertical: 11,
    backgroundColor: 'rgba(32,32,32,0.92)',
  },
  onDark: { backgroundColor: 'rgba(62,62,64,0.96)' },
  marked: { minWidth: 112, alignItems: 'center', gap: 10, paddingVertical: 20 },
  text: { lineHeight: 21 },
});
