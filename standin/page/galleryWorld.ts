import { NativeModules } from 'react-native';
import { type Container, World } from '../world';

/** What asks the host and the cloud is shown in a world of its own. Its pages open in the visitor's browser. */
export function enterWorld(module: string) {
  const world = new World({
    open: () => undefined,
    close: () => undefined,
    openPage: ({ title, url = title }) => window.alert(url),
  });
  const container: Container = { id: 'gallery', module, entry: 'gallery', launch: {} };
  NativeModules.ZARevariZozovo = world.nativeModules(container).ZARevariZozovo;
  window.fetch = (url, init = {}) => world.fetch(String(url), init, container);
}
