import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useOnline } from '../panel';
import type { Standing } from '../rights';
import { useTexts } from '../texts';

/** What stands at the end of a row in the panel's own words: a value, or why there is none. */
export function Note({ children = '--' }: { children?: string }) {
  return (
    <Text size={14} dim numberOfLines={Math.ceil(fontScale())} style={styles.note}>
      {children}
    </Text>
  );
}

/** Stands for what the user may not see or do. */
export function Forbidden({ children }: { children?: string }) {
  const t = useTexts();
  return <Note>{children || t('panel:noRights')}</Note>;
}

/** Stands for a value that is on its way from the device, or to it. */
export function Waiting() {
  const t = useTexts();
  return <Spinner size={20} label={t('component:loading')} />;
}

/** Stands for a value that could not be read. A press asks for it again, unless the device is away. */
export function Unread({ onPress }: { onPress: () => void }) {
  const t = useTexts();
  if (!useOnline()) return <Note />;
  return (
    <Touchable onPress={onPress} label={t('common_tap_to_retry')} hitSlop={12}>
      <Note />
    </Touchable>
  );
}

/** How it stands with something that only the device can tell. */
export interface Reading {
  isWaiting?: boolean;
  isUnread?: boolean;
  readAgain: () => unknown;
}

interface ValueProps {
  of?: Reading;
  standing?: Standing;
  /** What those read who may not see it, where the product has words of its own. */
  noRights?: string;
  children?: ReactNode;
}

/** A value at the end of a row, or what stands in its place. */
export function Value({ of, standing, noRights, children }: ValueProps) {
  if (standing === 'forbidden') return <Forbidden>{noRights}</Forbidden>;
  if (of?.isUnread) return <Unread onPress={of.readAgain} />;
  if (of?.isWaiting) return <Waiting />;
  return typeof children === 'string' ? <Note>{children}</Note> : children;
}

const styles = StyleSheet.create({ note: { flexShrink: 1 } });
