import { render } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking, NativeModules, Platform } from 'react-native';
import { defineModule } from '../src/core/shell/module';
import type { ModuleRecord } from '../src/core/shell/record';
import { buildFor } from './phone';
import { storageModule } from './storage';
import { type Container, World } from './world';

/** The stand-in world for tests: the same as in the browser, with one container at a time, drawn by the test library. */
export function createStandin() {
  let shown: ReturnType<typeof render> | undefined;

  const world = new World({
    open(container) {
      const Root = load(world, container)[container.entry]();
      shown = render(<Root {...container.launch} />);
    },
    close() {
      shown?.unmount();
    },
  });

  return Object.assign(world, {
    /** Makes a module that draws nothing, for what works without a screen. */
    load(module: string) {
      load(world, { id: 'container-0', module, entry: '', launch: {} });
    },

    /** Opens an entry and gives the screen that a user would see. */
    async render(entry: string, params?: Record<string, unknown>) {
      await world.open(entry, params);
      return shown!;
    },
  });
}

function load(world: World, container: Container) {
  install(world, container);
  const [record] = Object.values(require(`../src/modules/${container.module}/record`)) as ModuleRecord[];
  return defineModule(buildFor(world.phone, record));
}

function install(world: World, container: Container) {
  Object.defineProperty(Platform, 'OS', { value: world.phone.system, configurable: true });
  Object.assign(NativeModules, world.nativeModules(container));
  Object.assign(NativeModules.RNAsyncStorage, storageModule(world.storage));
  globalThis.fetch = (url, init = {}) => world.fetch(String(url), init, container);
  Linking.canOpenURL = async (link) => world.phone.wallet || !link.startsWith('momo:');
  Linking.openURL = async (link) => world.visit(link, container);
  container.emit = (event, payload) => DeviceEventEmitter.emit(event, payload);
}
