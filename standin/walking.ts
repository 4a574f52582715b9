import { fireEvent, isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { exampleOf } from './entries';
import { type Name, patternOf } from './spoken';
import { type Standin, wait } from './testing';
import type { Place, Way } from './ways';

/** Until a screen that was opened by a press stands still. */
const move = 700;

/** Opens a place's entry as the whole way needs it. */
export async function start(world: Standin, { entry, ways }: Place) {
  Object.assign(world.phone, ...ways.map(({ phone }) => phone));
  await world.render(entry, Object.assign({}, exampleOf(entry), ...ways.map(({ launch }) => launch)));
  await wait(move);
}

/** Does what a way says; false where it ends before, since what comes next isn't offered. */
export async function follow(world: Standin, { fill = {}, press }: Way) {
  for (const [field, text] of Object.entries(fill)) {
    const input = screen.queryAllByPlaceholderText(new RegExp(patternOf(field))).at(-1);
    if (!input) return false;
    fireEvent.changeText(input, text);
  }
  for (const name of press) {
    const page = world.pages.at(-1);
    const touchable = page ? undefined : touchableWith(name);
    if (touchable) fireEvent.press(touchable);
    else if (page?.answers[String(name)]) page.answers[String(name)]();
    else return false;
    await wait(move);
  }
  return true;
}

/** Of all that bears the name, what says least besides, and of equals what lies on top. */
function touchableWith(name: Name) {
  const pattern = new RegExp(patternOf(name));
  const bearers = shown(({ onClick }) => typeof onClick === 'function')
    .map((element) => ({ element, words: element.props.accessibilityLabel ?? textOf(element) }))
    .filter(({ words }) => pattern.test(words));
  const least = Math.min(...bearers.map(({ words }) => words.length));
  return bearers.findLast(({ words }) => words.length === least)?.element;
}

/** What is on the screen in front, by the properties of its native views. */
export const shown = (fits: (props: ReactTestInstance['props']) => boolean) =>
  screen.UNSAFE_root.findAll(
    (element) =>
      typeof element.type === 'string' && fits(element.props) && !isHiddenFromAccessibility(element),
  );

const textOf = (element: ReactTestInstance): string =>
  element.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');
