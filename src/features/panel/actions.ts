import { StackActions } from '@react-navigation/native';
import { isWebAddress } from '../../core/bridge/isWebAddress';
import { host } from '../../core/bridge/operations';
import { postNative } from '../../core/bridge/postNative';
import { wasLost } from '../../core/screen/failures';
import { appStore } from '../../core/shell/deviceApp';
import { navigation } from '../../core/shell/navigation';
import { record } from '../../core/shell/record';
import { tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { onceKnown } from './locks';
import { openHostPage } from './openHostPage';
import type { NodeProps } from './page/useNode';
import { template } from './panel';
import { holds, valuesIn } from './rules';
import {
  type Action,
  type Logic,
  own,
  type ServiceCall,
  settingsOf,
  type TemplateNode,
  type TemplateProp,
} from './template';
import type { Named } from './thingModel';
import { knownValue, valuesStore } from './values';

const { dispatch } = valuesStore;

type Run<Result> = (action: Action & { target: string }) => Result;

/** What a template can tell the device to do at a press. Each ends when the device has answered. */
const commands: Record<string, Run<Promise<unknown>>> = {
  'set-device-property': ({ target, value }) => dispatch.values.writeChoice({ name: target, value }),
  do_service: ({ target, value }) => dispatch.values.call({ identifier: target, defParams: value as Named }),
};

/** What it can do on the phone. */
const actions: Record<string, Run<void>> = {
  'set-component-property': ({ target, value }) =>
    changesStore.dispatch.changes.changeByPress({ id: target, changes: settingsOf(value as TemplateProp[]) }),
  go_page({ target }) {
    const { pages = [] } = template();
    const isPage = pages.some(({ pageId }) => pageId === target);
    if (isPage) navigation.dispatch(StackActions.push('TemplatePage', { pageId: target }));
  },
  go_overlay({ target }) {
    const { overlay = [] } = template();
    const isOverlay = overlay.some(({ overlayId }) => overlayId === target);
    if (isOverlay) changesStore.dispatch.changes.openOverlay(target);
  },
  do_event({ value }) {
    own(events, String(value))?.();
  },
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
  h5: async (target) => (isWebAddress(target) ? host.openUrl(target) : Promise.reject(target)),
};

/** What the device has yet to answer. It is told nothing twice meanwhile. */
const underWay = new WeakSet<Action>();

async function tellDevice(command: Action) {
  if (underWay.has(command)) return;
  underWay.add(command);
  try {
    await commands[command.type]({ target: '', ...command });
  } catch (reason) {
    // Without an answer it may have done it, and be another than the panel shows.
    if (wasLost(reason)) dispatch.values.readAgain();
    tellFailure(reason);
  }
  underWay.delete(command);
}

/** What a press on a node does, where its template wants anything done. */
export const actionOf = ({ node, settings: { action } }: NodeProps) =>
  action ? () => runLogics(node, action) : undefined;

/** Runs the logics of a node that bear a name. It ends when the device has answered; a page that opens waits for that no more. */
export function runLogics(node: TemplateNode, name?: string) {
  const logics = (node.logics ?? []).filter(({ identifier }) => identifier === name);
  const names = logics.flatMap(({ condition }) => valuesIn(condition));
  return onceKnown(names, () => run(logics));
}

async function run(logics: Logic[]) {
  for (const { name, value } of logics.flatMap(({ promise = [] }) => promise)) {
    if (name === 'loadServices') dispatch.values.read({ services: value as ServiceCall[] });
    if (name === 'loadProperties') dispatch.values.read({ properties: value as string[] });
  }
  const wanted = logics.flatMap(({ condition, action = [], elseAction = [] }) =>
    holds(condition, knownValue) ? action : elseAction,
  );
  for (const next of wanted) own(actions, next.type)?.({ target: '', ...next });
  const told = wanted.filter(({ type }) => own(commands, type));
  const answered = Promise.all(told.map(tellDevice));
  if (told.length === wanted.length) await answered;
}
