import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets a scroller come to rest on its items only, each as long as `every`. */
export const snapping = (every: number): ScrollViewProps => ({
  snapToInterval: every,
  decelerationRate: 'fast',
});

export const snapItem: ViewStyle = {};
