import type { ScrollViewProps, ViewStyle } from 'react-native';

export const snapping = (_every: number): ScrollViewProps => ({
  style: { scrollSnapType: 'both mandatory' } as ViewStyle,
});

export const snapItem = { scrollSnapAlign: 'center' } as ViewStyle;
