import { navigation } from '../../core/shell/navigation';
import { tell, tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { template } from './panel';
import { type Action, nodesIn, own, settingsOf, type TemplateNode, type TemplateProp } from './template';
import { t } from './texts';
import { valuesStore } from './values';

/** Whether somebody may use a node, once all is known that may forbid it. Tells them if not. */
export async function isFree(node: TemplateNode) {
  const ids = around(node).map(({ id }) => id);
  if (!(await areKnown(lockingValues(ids)))) return false;
  const { widgets } = changesStore.getState().changes;
  const isLocked = ids.some((id) => {
    const { visible = true, enable = true } = own(widgets, id) ?? {};
    return !visible || !enable;
  });
  // It was free when the user began.
  if (isLocked) tell(t('common_changed'));
  return !isLocked;
}

/** What a press on a node does, once it is known that nothing forbids it. Until then, other presses on it do nothing. */
export const whenFree = (node: TemplateNode, act: () => unknown) => async () => {
  if (waiting.has(node)) return;
  waiting.add(node);
  const mayAct = await isFree(node);
  waiting.delete(node);
  if (mayAct) await act();
};

const waiting = new WeakSet<TemplateNode>();

/** Finds out what a press depends on. Who has gone elsewhere meanwhile wants no more of it. */
export async function areKnown(names: string[]) {
  const pressedOn = inFront();
  try {
    await valuesStore.dispatch.values.learn(names);
  } catch (reason) {
    tellFailure(reason);
    return false;
  }
  return inFront() === pressedOn;
}

/** The page, and what lies over it. */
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
    .flatMap(({ condition }) => condition?.rules ?? [])
    .map(({ syntax }) => syntax);
}
