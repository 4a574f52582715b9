import type { PhoneSettings } from '../phoneSettings';
import type { Box } from './surface';
import { isUnheard, touchScreen } from './touch';

/** A view of 100 × 100 points at the corner of the screen, unless it is told otherwise. */
const box = (name: string, props: object = {}, children: Box[] = [], place: Partial<Box> = {}): Box => ({
  view: { name: 'RCTView', props: { testID: name, ...props }, children: [], instance: {} },
  ...{ x: 0, y: 0, left: 0, top: 0, width: 100, height: 100 },
  ...place,
  children,
});

const live = { accessibilityLiveRegion: 'polite' };

const under = (boxes: Box[], system: PhoneSettings['system'] = 'android', at = { x: 50, y: 50 }) =>
  touchScreen(boxes, system).at(at)[0]?.view.props.testID;

const small = { width: 40, height: 40 };
const disabled = { accessible: true, accessibilityState: { disabled: true } };

test.each<[string, Box[], string | undefined]>([
  ['what was drawn last', [box('below'), box('above')], 'above'],
  ['what has the higher zIndex', [box('above', { zIndex: 1 }), box('below')], 'above'],
  [
    'nothing out of a view that is kept together',
    [box('kept', { zIndex: 0 }, [box('high', { zIndex: 9 })]), box('above', { zIndex: 1 })],
    'above',
  ],
  [
    'what lies under a view that lets touches through',
    [box('below'), box('veil', { pointerEvents: 'none' })],
    'below',
  ],
  [
    'the children of a view that only holds them',
    [box('holder', { pointerEvents: 'box-none' }, [box('child')])],
    'child',
  ],
  ['what hangs out of its parent', [box('parent', { zIndex: 0 }, [box('child')], small)], 'child'],
  [
    'nothing that its parent cuts off',
    [box('parent', { overflow: 'hidden' }, [box('child')], small)],
    undefined,
  ],
  ['a small view with a wide reach', [box('button', { hitSlop: 20 }, [], small)], 'button'],
  [
    'nothing where a view has been moved away',
    [box('moved', { transform: [{ translateX: 200 }] })],
    undefined,
  ],
])('a finger gets to %s', (_, boxes, found) => {
  expect(under(boxes)).toBe(found);
});

test('Android passes over a disabled view, an iPhone over one that nobody sees', () => {
  expect(under([box('below'), box('disabled', disabled)])).toBe('below');
  expect(under([box('below'), box('disabled', disabled)], 'ios')).toBe('disabled');
  expect(under([box('below'), box('clear', { opacity: 0 })])).toBe('clear');
  expect(under([box('below'), box('clear', { opacity: 0 })], 'ios')).toBe('below');
});

test.each<[string, object, boolean]>([
  ['a label on nothing', { accessibilityLabel: 'Unread' }, true],
  ['a label on a dot', { accessibilityLabel: 'Unread', backgroundColor: 1 }, false],
  ["a dialog's label", { accessibilityLabel: 'Notice', role: 'dialog' }, false],
  ['an announcement on a ground that holds no words', { ...live, backgroundColor: 1 }, true],
  ['an announcement that holds its words', { ...live, importantForAccessibility: 'yes' }, false],
])('a screen reader may miss %s', (_, props, isMissed) => {
  expect(isUnheard(box('', { ...props }).view)).toBe(isMissed);
});
