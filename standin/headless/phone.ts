import type vm from 'node:vm';
import { type Container, World } from '../world';
import { nativeModules } from './nativeModules';
import { createRuntime, type Runtime } from './runtime';
import { holdsScreen, textsOf } from './surface';

type Script = Pick<vm.Script, 'runInContext'>;

interface PhoneOptions {
  system: 'android' | 'ios';
  /** What the host loads into a module's container: the base bundle, then the module's own. */
  bundlesOf: (module: string) => [base: Script, own: Script];
}

/** A phone without a screen: the same world as in the browser, with containers that run the phone bundles. */
export function createHeadlessPhone({ system, bundlesOf }: PhoneOptions) {
  const runtimes = new Map<string, Runtime>();
  const faults = new Set<string>();
  let tellDrawn = () => {};
  const drawn = new Promise<void>((resolve) => {
    tellDrawn = resolve;
  });

  const world: World = new World({
    open(container) {
      const runtime = load(container);
      const parameters = { rootTag: 1, initialProps: container.launch, fabric: true };
      runtime.call('AppRegistry', 'runApplication', container.entry, parameters);
    },
    close({ id }) {
      runtimes.get(id)?.end();
      runtimes.delete(id);
    },
  });
  world.phone.system = system;

  function load(container: Container) {
    const [base, own] = bundlesOf(container.module);
    const runtime = createRuntime({
      nativeModules: (later) => ({ ...world.nativeModules(container), ...nativeModules(world, later) }),
      onDraw: (views) => holdsScreen(views) && tellDrawn(),
      report: (reason) => faults.add(String(reason)),
    });
    runtimes.set(container.id, runtime);
    runtime.load(base);
    runtime.answerFetch((url, init) => world.fetch(url, init, container));
    runtime.load(own);
    container.emit = (event, payload) => runtime.call('RCTDeviceEventEmitter', 'emit', event, payload);
    return runtime;
  }

  return {
    world,
    /** What threw, was rejected unheard or was logged as an error. */
    faults,
    /** Resolves when a navigator shows its first screen. */
    drawn,
    texts: () => [...runtimes.values()].flatMap((runtime) => textsOf(runtime.views())),

    /** The entries that a module registers. */
    entriesOf(module: string): string[] {
      const container = { id: module, module, entry: '', launch: {} };
      const entries: string[] = load(container).call('AppRegistry', 'getAppKeys') ?? [];
      return entries.filter((entry) => entry !== 'LogBox');
    },

    end() {
      for (const runtime of runtimes.values()) runtime.end();
    },
  };
}
