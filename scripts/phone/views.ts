import type { Box, NativeView } from '../../standin/headless/surface';
import { isDisabled } from '../../standin/headless/touch';

export const wordsOf = ({ name, props, children }: NativeView): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(wordsOf).join('');

/** What a person would call it. */
export function nameOf(view: NativeView): string {
  const parts = view.props.accessibilityLabel ?? textsIn(view).join(' ');
  return `"${String(parts).replace(/\s+/g, ' ').trim().slice(0, 60)}"`;
}

const textsIn = (view: NativeView): string[] =>
  view.name === 'RCTText' ? [wordsOf(view)] : view.children.flatMap(textsIn);

/** Of the screens of a navigator only the last is in front. */
export function shown<One extends NativeView | Box>(all: One[]): One[] {
  const screen = all.findLast((one) => viewOf(one).name === 'RNSScreen');
  return all.filter((one) => {
    const { name, props } = viewOf(one);
    return (name !== 'RNSScreen' || one === screen) && props.display !== 'none';
  });
}

/** A dialog takes everything else out of reach. iOS and Android are told so in different ways. */
export function inReach<One extends NativeView | Box>(all: One[]): One[] {
  const dialog = all.findLast((one) => viewOf(one).props.accessibilityViewIsModal);
  return dialog ? [dialog] : shown(all).filter((one) => !isHidden(viewOf(one)));
}

const viewOf = (one: NativeView | Box) => ('view' in one ? one.view : one);

export const isHidden = ({ props }: NativeView) =>
  Boolean(props.accessibilityElementsHidden) || props.importantForAccessibility === 'no-hide-descendants';
export const isDialog = ({ props }: NativeView) => props.role === 'dialog';
/** What lies over a page while it is busy. */
export const isVeil = ({ props }: NativeView) => Boolean(props.accessible) && props.role === 'progressbar';
export const canBePressed = (view: NativeView) => Boolean(view.props.onClick) && !isDisabled(view);

export const boxesOf = (boxes: Box[], fits: (view: NativeView) => boolean): Box[] =>
  boxes.flatMap((box) => [...(fits(box.view) ? [box] : []), ...boxesOf(box.children, fits)]);
