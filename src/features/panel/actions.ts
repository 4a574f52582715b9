import { StackActions } from '@react-navigation/native';
import { host } from '../../core/bridge/operations';
import { postNative } from '../../core/bridge/postNative';
import { appStore } from '../../core/shell/deviceApp';
import { navigation } from '../../core/shell/navigation';
import { record } from '../../core/shell/record';
import { tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { isLocked, lockingValues } from './locks';
import { openHostPage } from './openHostPage';
import { panelStore } from './panel';
import { holds } from './rules';
import {
  type Action,
  own,
  type ServiceCall,
  settingsOf,
  type TemplateNode,
  type TemplateProp,
} from './template';
import type { Named } from './thingModel';
import { valuesStore } from './values';

const { dispatch, getState } = valuesStore;

type Run<Result> = (action: Action & { target: string }) => Result;

/** What a template can tell the device to do at a press. Each ends when the device has answered. */
const commands: Record<string, Run<Promise<unknown>>> = {
  'set-device-property': ({ target, value }) =>
    dispatch.values.choose({ name: target, value }).catch(tellFailure),
  do_service: ({ target, value }) =>
    dispatch.values.call({ identifier: target, defParams: value as Named }).catch(tellFailure),
};

/** What it can do on the phone. */
const actions: Record<string, Run<void>> = {
  'set-component-property': ({ target, value }) =>
    changesStore.dispatch.changes.changeByPress({ id: target, changes: settingsOf(value as TemplateProp[]) }),
  go_page({ target }) {
    const { pages = [] } = panelStore.getState().panel.template;
    const isPage = pages.some(({ pageId }) => pageId === target);
    if (isPage) navigation.dispatch(StackActions.push('TemplatePage', { pageId: target }));
  },
  go_overlay({ target }) {
    const { overlay = [] } = panelStore.getState().panel.template;
    const isOverlay = overlay.some(({ overlayId }) => overlayId === target);
    if (isOverlay) changesStore.dispatch.changes.openOverlay(target);
  },
  do_event({ value }) {
    own(events, String(value))?.();
  },
  do_logic: () => undefined,
  go_router({ target, routeType }) {
    const opening = own(ways, routeType)?.(target);
    if (opening) openHostPage(opening);
  },
};

const events = {
  'overlay/close': () => changesStore.dispatch.changes.closeOverlays(),
  'page/close': () => (navigation.canGoBack() ? navigation.goBack() : record().leave()),
};

/** The ways to pages outside the panel. */
const ways: Record<string, (target: string) => Promise<unknown>> = {
  native(target) {
    const { productId, deviceId } = appStore.getState().app.extendParam;
    return postNative(target, { productId, deviceId, channelId: '0' }, { silence: 'agrees' });
  },
  h5: host.openUrl,
};

/** Ends when the device has answered to all of it. */
const tellDevice = (told: Action[]) =>
  Promise.all(told.map((next) => commands[next.type]({ target: '', ...next })));

/** Waits until some values have been told for the first time. Who has gone elsewhere meanwhile wants no more of it. */
async function areTold(names: string[]) {
  const answers = dispatch.values.firstAnswers(names);
  if (answers.length === 0) return true;
  const pressedOn = inFront();
  await Promise.all(answers);
  return inFront() === pressedOn;
}

/** The page, and what lies over it. */
const inFront = () => [navigation.getCurrentRoute()?.key, ...changesStore.getState().changes.overlays].join();

/** Whether somebody may use a node, once all is known that may forbid it. */
export const isFree = async (node: TemplateNode) => (await areTold(lockingValues(node))) && !isLocked(node);

/** Runs the logics of a node that bear a name. */
export async function runLogics(
  node: TemplateNode,
  name?: string,
  tell: (told: Action[], hasActed: boolean) => unknown = tellDevice,
) {
  const named = (node.logics ?? []).filter(({ identifier }) => identifier === name);
  const asked = named.flatMap(({ condition }) => condition?.rules ?? []).map(({ syntax }) => syntax);
  if (!(await areTold(asked))) return;
  const wanted: Action[] = [];
  for (const { promise = [], condition, action = [], elseAction = [] } of named) {
    for (const { name: load, value } of promise) {
      if (load === 'loadServices') dispatch.values.load(value as ServiceCall[]);
      if (load === 'loadProperties') dispatch.values.read((value as string[]) ?? []);
    }
    const isTrue = holds(condition, (key) => own(getState().values, key)?.value);
    wanted.push(...(isTrue ? action : elseAction));
  }
  for (const next of wanted) own(actions, next.type)?.({ target: '', ...next });
  const told = wanted.filter(({ type }) => own(commands, type));
  await tell(told, told.length < wanted.length);
}

/** What the device has yet to answer. */
const underWay = new WeakSet<TemplateNode>();

/** Ends when the device has answered, which is told nothing twice meanwhile. A page that opens waits for neither. */
export async function press(node: TemplateNode, name: string) {
  if (!(await isFree(node))) return;
  await runLogics(node, name, (told, hasActed) => {
    if (underWay.has(node)) return;
    underWay.add(node);
    const answered = tellDevice(told).finally(() => underWay.delete(node));
    return hasActed ? undefined : answered;
  });
}
