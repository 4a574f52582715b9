import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { heard } from './heard';

/**
 * A screen reader says `words` by itself as soon as they appear or change. Returns what the view that shows them needs:
 * Android and browsers watch it, an iPhone has to be told.
 */
export function useAnnounced(words?: string) {
  useEffect(() => {
    if (Platform.OS === 'ios' && words) announce(words);
  }, [words]);
  return { ...heard, role: 'alert', accessibilityLiveRegion: 'polite' } as const;
}

/** In ms. A lost network fails many calls at once, and a result may show on the page and over it. */
const sameMoment = 1000;
let last = { words: '', at: Number.NEGATIVE_INFINITY };

function announce(words: string) {
  const at = performance.now();
  const isSaid = words === last.words && at - last.at < sameMoment;
  last = { words, at };
  // What the press itself makes the phone say comes first, and must not swallow this.
  if (!isSaid) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}
