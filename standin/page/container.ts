/// <reference types="vite/client" />
import { AppRegistry, Clipboard, DeviceEventEmitter, Linking, NativeModules } from 'react-native';
import { defineModule } from '../../src/core/shell/module';
import type { ModuleRecord } from '../../src/core/shell/record';
import { buildFor } from '../phoneSettings';
import { placeModules } from '../places';
import { spoken } from '../spoken';
import { servePictures } from './pictures';

const records = import.meta.glob<Record<string, ModuleRecord>>('../../src/modules/*/record.ts');

const world = window.parent.standin;
const container = world.containers.find(({ id }) => id === window.name)!;

Object.assign(NativeModules, world.nativeModules(container), placeModules(world), { Clipboard });
// The host's analytics module notes what is pressed.
addEventListener(
  'click',
  ({ target }) => {
    const pressed = (target as Element).closest<HTMLElement>('[data-element-id]');
    if (pressed) NativeModules.WYAnalytics.track('Click', { $element_id: pressed.dataset.elementId });
  },
  true,
);
window.fetch = (url, init = {}) => world.fetch(String(url), init, container);
servePictures(window);
Linking.canOpenURL = async (link) => world.phone.wallet || !link.startsWith('momo:');
window.open = (url) => {
  world.visit(String(url), container);
  return null;
};
navigator.share = ({ text = '' } = {}) => world.send(text);
Object.defineProperty(document, 'visibilityState', { get: () => (world.phone.away ? 'hidden' : 'visible') });
container.phoneChanged = () => document.dispatchEvent(new Event('visibilitychange'));
Object.defineProperty(window, 'localStorage', {
  value: {
    getItem: (key: string) => world.storage.get(key) ?? null,
    setItem: (key: string, value: string) => world.storage.set(key, value),
    removeItem: (key: string) => world.storage.delete(key),
  },
});
// The browser's side of React Native asks no native module to send.
container.hearsNotices = true;
container.emit = (event, payload) => DeviceEventEmitter.emit(event, payload);

const [record] = Object.values(await records[`../../src/modules/${container.module}/record.ts`]());
defineModule(buildFor(world.phone, record));
window.spoken = spoken;
AppRegistry.runApplication(container.entry, {
  rootTag: document.getElementById('root'),
  initialProps: container.launch,
});
