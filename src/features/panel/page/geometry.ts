import { type ReactElement, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { headerHeight, useWindow } from '../../../core/ui/window';
import type { NodeProps } from './useNode';

/** Templates are drawn on a phone of this size, below its header. */
const canvas = { width: 375, height: 603 };

/** How much larger the screen is. */
export interface Scale {
  x: number;
  y: number;
}

/** Texts that grow with the phone's font size push nothing away on a drawn page, so the page grows with them. */
export const growth = () => Math.max(1, fontScale());

/** What lies over a page also lies under the phone's own bars. */
export function useScale(isOverlay = false): Scale {
  const { width, height, top, bottom } = useWindow();
  const room = height - headerHeight - (isOverlay ? 0 : top + bottom);
  return useMemo(() => ({ x: width / canvas.width, y: (room / canvas.height) * growth() }), [width, room]);
}

const down = ['top', 'height', 'marginTop', 'marginBottom', 'paddingTop', 'paddingBottom'] as const;
const across = ['left', 'width', 'marginLeft', 'marginRight', 'paddingLeft', 'paddingRight'] as const;

/** Where a node lies and how large it is. */
export function placeOf(settings: object, scale: Scale, isFree: boolean): ViewStyle {
  const told = settings as Record<string, unknown>;
  const place: ViewStyle = isFree ? { position: 'absolute' } : {};
  for (const name of down) if (name in told) place[name] = (Number(told[name]) || 0) * scale.y;
  for (const name of across) if (name in told) place[name] = (Number(told[name]) || 0) * scale.x;
  return place;
}

/** The height that a page needs for all that lies on it. */
export const heightOf = (drawn: ReactElement<NodeProps>[]) =>
  drawn.reduce((lowest, { props: { place } }) => {
    const { top = 0, height = 0 } = place;
    return Math.max(lowest, Number(top) + Number(height));
  }, 0);
