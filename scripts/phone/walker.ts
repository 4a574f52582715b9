import { exampleOf } from '../../standin/entries';
import { createHeadlessPhone } from '../../standin/headless/headlessPhone';
import { type Box, isBusy } from '../../standin/headless/surface';
import { passed } from '../../standin/headless/time';
import { isUnheard } from '../../standin/headless/touch';
import { unanswered } from '../../standin/log';
import { madeUp } from '../../standin/madeUpLanguage';
import { bearerOf, type Name } from '../../standin/spoken';
import type { Way } from '../../standin/ways';
import type { World } from '../../standin/world';
import { builtBundle } from '../bundleCache';
import type { Trip, Walker } from '../walkRoad';
import { createReader, keepWhatIsTold } from '../walkTexts';
import { drawing } from './drawing';
import { offered, outOfReach, question, stillOpen, touch } from './fingers';
import { misfits } from './misfits';
import { boxesOf, inReach, nameOf, wordsOf } from './views';

/** In ms: what a move on the screen takes at most, how often the phone is looked at meanwhile, and when to give up. */
const move = 700;
const glance = 100;
const patience = 20_000;

/** Walks on a headless phone, where a press is a finger on a point of the screen. */
export function createPhoneWalker({ phone: settings, params }: Omit<Trip, 'road'>) {
  const modules = new Set<string>();
  const phone = createHeadlessPhone({}, (name) => {
    if (name !== 'base') modules.add(name);
    return builtBundle(world.phone.system, name);
  });
  const world: World = phone.world;
  const told = keepWhatIsTold(world);
  const missed = new Set<string>();
  const answerable = new WeakSet<object>();
  let seen: Box[] = [];
  let asked: { fault: string; since: number } | undefined;
  /** Looks at all that is drawn on the way, also while something is loading. */
  const watch = setInterval(() => {
    if (boxes() !== seen) notice();
    if (asked && Date.now() - asked.since > move) missed.add(asked.fault);
  }, glance);

  const { boxes, keyboard } = phone;

  function notice() {
    const { system } = world.phone;
    seen = boxes();
    for (const fault of stillOpen(seen, system)) missed.add(fault);
    for (const { view } of boxesOf(seen, isUnheard)) missed.add(`is never heard: ${nameOf(view)}`);
    const { view, fault } = question(seen, system);
    // A dialog may well wait under a veil for what it was told to do.
    if (view && !fault) answerable.add(view.instance as object);
    const isStuck = fault && !answerable.has(view!.instance as object);
    if (!isStuck || asked?.fault !== fault) asked = isStuck ? { fault, since: Date.now() } : undefined;
  }

  async function until(isSo: () => unknown) {
    for (let left = patience; left > 0; left -= glance) {
      if (isSo()) return true;
      await passed(glance);
    }
    return false;
  }

  /** Resolves when nothing loads any more and everything has come to its place. */
  async function rest() {
    const isAtRest = () => {
      // What is loading may wait for the answer to a question.
      const { view, fault } = question(boxes(), world.phone.system);
      return !isBusy(view && !fault ? [view] : (phone.front()?.views() ?? []));
    };
    await passed(move);
    if (!(await until(isAtRest))) throw new Error('never stops loading');
    for (let before: unknown, left = 8; left && before !== boxes(); left--) {
      before = boxes();
      await passed(move);
    }
  }

  async function press(name: Name) {
    let fault = `offers nothing to press that bears "${name}"`;
    const isPressed = await until(() => {
      const page = phone.front() ? undefined : world.pages.at(-1);
      const answer = page?.answers[String(name)];
      if (answer) {
        answer();
        return true;
      }
      const all = offered(boxes());
      const said = all.map(({ view }) => String(view.props.accessibilityLabel ?? wordsOf(view)));
      const box = all[bearerOf(phone.patternOf(name), said)];
      if (!box) return false;
      const { isReached, cover } = touch(boxes(), box, world.phone.system);
      if (isReached) phone.front()!.send(box.view, 'topClick');
      else fault = `can't be pressed under ${cover}: ${nameOf(box.view)}`;
      return isReached;
    });
    if (!isPressed) throw new Error(fault);
  }

  function fieldOf(name: string) {
    const pattern = new RegExp(`^${phone.patternOf(name)}$`);
    const search = (all: Box[]): Box[] =>
      inReach(all).flatMap((box) => [
        ...(pattern.test(String(box.view.props.placeholder)) ? [box] : []),
        ...search(box.children),
      ]);
    return search(boxes()).at(-1);
  }

  return {
    async open({ entry, ways }) {
      Object.assign(world.phone, settings, ...ways.map((way) => way.phone));
      const launch = Object.assign({}, params ?? exampleOf(entry), ...ways.map((way) => way.launch));
      await world.open(entry, launch);
      let isThere = false;
      phone.drawn.then(() => {
        isThere = true;
      });
      if (!(await until(() => isThere))) {
        const shown = phone.texts().join(' ');
        throw new Error(shown ? `has no first screen, only "${shown}"` : 'stays blank');
      }
      await rest();
    },

    async follow({ fill = {}, press: names }: Omit<Way, 'from'>) {
      for (const [name, text] of Object.entries(fill)) {
        if (!(await until(() => fieldOf(name)))) throw new Error(`shows no field "${name}"`);
        await keyboard.type(phone.front()!, fieldOf(name)!.view, text, () => passed(glance));
      }
      for (const name of names) {
        await press(name);
        await rest();
      }
    },

    async look({ route }) {
      const { width, system } = world.phone;
      const at = phone.route();
      const look = () => outOfReach(boxes(), width, system);
      const covered = look();
      // What a passing notice lies over can be pressed soon.
      if (covered.length) await passed(2 * move);
      const still = covered.length ? look().filter((fault) => covered.includes(fault)) : [];
      return [
        ...(phone.isCovered() ? ["stays under the host's loading view"] : []),
        ...(route && at && at !== route ? [`leads to ${at}, not to ${route}`] : []),
        ...(phone.front() && !phone.texts().length ? ['stays empty'] : []),
        ...still,
        ...misfits(
          boxes(),
          world.phone,
          createReader(told.join(), phone.language(), world.phone.language === madeUp),
        ),
      ];
    },

    heard() {
      const faults = [...phone.faults, ...missed, ...unanswered(world.log)];
      phone.faults.clear();
      missed.clear();
      return faults;
    },

    draw: () => drawing(boxes(), world.phone),
    world,
    front: phone.front,
    /** Those that were opened on the way. */
    modules,
    end() {
      clearInterval(watch);
      phone.end();
    },
  } satisfies Walker & Record<string, unknown>;
}
