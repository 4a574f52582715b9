import { StackActions } from '@react-navigation/native';
import { host } from '../../core/bridge/operations';
import { postNative } from '../../core/bridge/postNative';
import { appStore } from '../../core/shell/deviceApp';
import { navigation } from '../../core/shell/navigation';
import { record } from '../../core/shell/record';
import { tellFailure } from '../../device/failures';
import { changesStore } from './changes';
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

/** What a template can do at a press. What the device is told to do is given back, until it has answered. */
const actions: Record<string, (action: Action & { target: string }) => unknown> = {
  'set-component-property': ({ target, value }) =>
    changesStore.dispatch.changes.changeByPress({ id: target, changes: settingsOf(value as TemplateProp[]) }),
  'set-device-property': ({ target, value }) =>
    dispatch.values.choose({ name: target, value }).catch(tellFailure),
  do_service: ({ target, value }) =>
    dispatch.values.call({ identifier: target, defParams: value as Named }).catch(tellFailure),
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

/** Runs the logics of a node that bear a name. It ends when the device has answered. */
export async function runLogics({ logics = [] }: TemplateNode, name?: string) {
  const answers: unknown[] = [];
  for (const { identifier, promise = [], condition, action = [], elseAction = [] } of logics) {
    if (identifier !== name) continue;
    for (const { name: load, value } of promise) {
      if (load === 'loadServices') dispatch.values.load(value as ServiceCall[]);
      if (load === 'loadProperties') dispatch.values.read((value as string[]) ?? []);
    }
    const isTrue = holds(condition, (key) => own(getState().values, key)?.value);
    for (const next of isTrue ? action : elseAction) {
      answers.push(own(actions, next.type)?.({ target: '', ...next }));
    }
  }
  await Promise.all(answers);
}
