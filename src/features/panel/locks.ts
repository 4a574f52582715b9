import { navigation } from '../../core/shell/navigation';
import { layers } from '../../core/ui/portal';
import { tell, tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { template } from './panel';
import type { Standing } from './rights';
import { valuesIn } from './rules';
import {
  type Action,
  nodesIn,
  own,
  type Settings,
  settingsOf,
  type TemplateNode,
  type TemplateProp,
} from './template';
import { t } from './texts';
import { valuesStore } from './values';

/** How a node stands after what rules and presses have changed on it. */
export function lockOf({ visible = true, enable = true }: Settings = {}): Standing {
  if (!visible) return 'hidden';
  return enable ? 'free' : 'grey';
}

/** What a press on a node does. While it waits for what may forbid it, other presses on the node do nothing. */
export const whenFree = (node: TemplateNode, act: () => unknown) => async () => {
  if (waiting.has(node)) return;
  waiting.add(node);
  let work: unknown;
  const begin = () => {
    work = act();
  };
  await ifFree(node, begin).finally(() => waiting.delete(node));
  await work;
};

const waiting = new WeakSet<TemplateNode>();

/** Does what somebody wants of a node, once it is known that nothing forbids it. Tells them if something does. */
function ifFree(node: TemplateNode, act: () => unknown) {
  const ids = around(node).map(({ id }) => id);
  return onceKnown(lockingValues(ids), () => {
    const { widgets } = changesStore.getState().changes;
    const isLocked = ids.some((id) => lockOf(own(widgets, id)) !== 'free');
    // It was free when the user began.
    return isLocked ? tell(t('common_changed')) : act();
  });
}

/** Finds out what a press depends on, and goes on with it at once. Who has gone elsewhere meanwhile wants no more of it. */
export async function onceKnown(names: string[], goOn: () => unknown) {
  const isStillThere = placeOfPress();
  try {
    await valuesStore.dispatch.values.findOut(names);
  } catch (reason) {
    return tellFailure(reason);
  }
  if (isStillThere()) await goOn();
}

/** Gives whether the same is still in front. A sheet that was open may close, since a choice on it is a press, too. */
function placeOfPress() {
  const page = inFront();
  const open = layers.getState().map(({ key }) => key);
  return () => inFront() === page && layers.getState().every(({ key }) => open.includes(key));
}

/** The page, and what its template has laid over it. */
const inFront = () => [navigation.getCurrentRoute()?.key, ...changesStore.getState().changes.overlays].join();

/** A node with all that it lies in, which is locked and hidden with it. */
function around(node: TemplateNode) {
  const { pages = [], overlay = [] } = template();
  const grounds = [...pages.map(({ main }) => main), ...overlay.map(({ content }) => content)];
  return nodesIn(grounds.flatMap((ground) => ground?.children ?? [])).filter((other) =>
    nodesIn([other]).includes(node),
  );
}

/** The values by which the template's rules may lock or hide one of these widgets. */
function lockingValues(ids: string[]) {
  const locks = ({ type, target = '', value }: Action) => {
    if (type !== 'set-component-property' || !ids.includes(target)) return false;
    const { enable, visible } = settingsOf(value as TemplateProp[]);
    return enable !== undefined || visible !== undefined;
  };
  const { restriction = [] } = template();
  return restriction
    .filter(({ action = [] }) => action.some(locks))
    .flatMap(({ condition }) => valuesIn(condition));
}
