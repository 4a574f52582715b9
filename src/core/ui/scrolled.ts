import { createContext } from 'react';
import type { Animated } from 'react-native';

/** How far a page's content is scrolled, whatever scrolls there. */
export const Scrolled = createContext<Animated.Value | undefined>(undefined);
