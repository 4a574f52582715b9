import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets a scroller come to rest on its items only, each as long as `every`. A browser goes by the styles. */
export const snapping = (every: number): ScrollViewProps => ({
  snapToInterval: every,
  decelerationRate: 'fast',
  style: { scrollSnapType: 'both mandatory' } as ViewStyle,
});

export const snapItem = { scrollSnapAlign: 'center' } as ViewStyle;
