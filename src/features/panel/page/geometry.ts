import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { headerHeight, useWindow } from '../../../core/ui/window';
import { own, type TemplateNode } from '../template';

/** Templates are drawn on a phone of this size, below its header. */
const canvas = { width: 375, height: 603 };

/** How much larger the screen is. */
export interface Scale {
  x: number;
  y: number;
}

/** Texts that grow with the phone's font size push nothing away on a drawn page, so the page grows with them. */
export function useScale(): Scale {
  const { width, height, top, bottom } = useWindow();
  const room = height - headerHeight - top - bottom;
  return useMemo(
    () => ({ x: width / canvas.width, y: (room / canvas.height) * Math.max(1, fontScale()) }),
    [width, room],
  );
}

const axes = {
  top: 'y',
  height: 'y',
  marginTop: 'y',
  marginBottom: 'y',
  paddingTop: 'y',
  paddingBottom: 'y',
  left: 'x',
  width: 'x',
  marginLeft: 'x',
  marginRight: 'x',
  paddingLeft: 'x',
  paddingRight: 'x',
} as const;

/** Where a node lies and how large it is. */
export function placeOf({ props = [] }: TemplateNode, scale: Scale, isFree: boolean): ViewStyle {
  const place: ViewStyle = isFree ? { position: 'absolute' } : {};
  for (const { name, value } of props) {
    const axis = own(axes, name);
    const length = Number(value);
    if (axis && Number.isFinite(length)) place[name as keyof typeof axes] = length * scale[axis];
  }
  return place;
}

/** The height that a page needs for all that lies on it. */
export const heightOf = (nodes: TemplateNode[] = [], scale: Scale) =>
  nodes.reduce((lowest, node) => {
    const { top, height } = placeOf(node, scale, true);
    return Math.max(lowest, Number(top ?? 0) + Number(height ?? 0));
  }, 0);
