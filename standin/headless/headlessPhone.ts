import vm from 'node:vm';
import type { ModuleRecord } from '../../src/core/shell/record';
import { madeUp } from '../madeUpLanguage';
import { buildFor, newPhone, type PhoneSettings } from '../phoneSettings';
import { literally, type Name, patternOf } from '../spoken';
import { type Container, World } from '../world';
import type { Any } from './furnish';
import { createKeyboard } from './keyboard';
import { layOut } from './layout';
import { bars, nativeModules } from './nativeModules';
import { createRuntime, type Runtime } from './runtime';
import { holdsScreen, type NativeView, textsOf } from './surface';

interface Bundle {
  name: string;
  code: string;
  /** By their paths in the project. */
  files: Map<string, { id: number }>;
}

const scripts = new WeakMap<Bundle, vm.Script>();

function scriptOf(bundle: Bundle) {
  const script = scripts.get(bundle) ?? new vm.Script(bundle.code, { filename: bundle.name });
  scripts.set(bundle, script);
  return script;
}

/**
 * A phone without a screen: the same world as in the browser, with containers that run the phone bundles. The host loads
 * the base into each, and then the module's own.
 */
export function createHeadlessPhone(settings: Partial<PhoneSettings>, bundleOf: (name: string) => Bundle) {
  const runtimes = new Map<string, Runtime & { exportsFrom: (file: string) => Any }>();
  const covered = new Set<string>();
  const faults = new Set<string>();
  let tellDrawn = () => {};
  const drawn = new Promise<void>((resolve) => {
    tellDrawn = resolve;
  });

  const world: World = new World({
    open(container) {
      keyboard.close();
      if (world.phone.system === 'android') covered.add(container.id);
      const runtime = load(container);
      const parameters = { rootTag: 1, initialProps: container.launch, fabric: true };
      runtime.call('AppRegistry', 'runApplication', container.entry, parameters);
    },
    uncover: ({ id }) => void covered.delete(id),
    close({ id }) {
      keyboard.close();
      runtimes.get(id)?.end();
      runtimes.delete(id);
    },
  });
  Object.assign(world.phone, settings);
  const keyboard = createKeyboard(world.phone, (fault) => faults.add(fault));

  function load(container: Container) {
    const own = bundleOf(container.module);
    const runtime: Runtime = createRuntime({
      nativeModules: (later) => ({ ...world.nativeModules(container), ...nativeModules(world, later) }),
      layOut: (views) => layOut(views, world.phone),
      windowTop: world.phone.system === 'android' ? bars.top : 0,
      onDraw(views) {
        if (holdsScreen(views)) tellDrawn();
        // No web page is shown, but its view is told how high it would be.
        for (const page of viewsIn(views, ({ name }) => name === 'RNCWebView'))
          begin(page, () => runtime.send(page, 'topMessage', { data: '{"height":100}' }));
        for (const field of viewsIn(views, ({ props }) => Boolean(props.autoFocus)))
          begin(field, () => keyboard.open(runtime, field));
      },
      onCommand: (...command) => keyboard.obey(runtime, ...command),
      report: (reason) => faults.add(String(reason)),
    });
    const exportsFrom = (file: string) => runtime.exportsOf(own.files.get(file)!.id);
    runtimes.set(container.id, { ...runtime, exportsFrom });
    runtime.load(scriptOf(bundleOf('base')));
    runtime.answerFetch((url, init) => world.fetch(url, init, container));
    runtime.load(scriptOf(own));
    if (isOtherBuild(world.phone)) {
      const [record] = Object.values<ModuleRecord>(exportsFrom(`src/modules/${container.module}/record.ts`));
      exportsFrom('src/core/shell/module.ts').defineModule(buildFor(world.phone, record));
    }
    container.emit = (event, payload) => runtime.call('RCTDeviceEventEmitter', 'emit', event, payload);
    return runtime;
  }

  const frontId = () => world.screens.at(-1)?.id ?? '';
  const front = () => runtimes.get(frontId());

  return {
    world,
    /** What threw, was rejected unheard or was logged as an error. */
    faults,
    /** Resolves when a navigator shows its first screen. */
    drawn,
    /** The module in front, unless a page of the host's or the web lies there. */
    front,
    keyboard,
    boxes: () => keyboard.over(front()?.boxes() ?? []),
    /** Whether the host's loading view still lies over it. */
    isCovered: () => covered.has(frontId()),
    /** A module says what it is asked for in its own language, the world outside in English. */
    patternOf(name: Name) {
      const module = runtimes.get(frontId());
      if (!module) return literally(String(name));
      return patternOf(name, module.exportsFrom('src/core/language/texts.ts').textsOf().t);
    },
    /** What that module speaks. */
    language: (): string =>
      runtimes.get(frontId())?.exportsFrom('src/core/language/texts.ts').spokenLanguage() ?? 'en',
    /** Where the user is in it. */
    route: (): string | undefined =>
      runtimes.get(frontId())?.exportsFrom('src/core/shell/navigation.ts').currentRoute(),
    texts: () => [...runtimes.values()].flatMap((runtime) => textsOf(runtime.views())),

    /** The entries that a module registers. */
    entriesOf(module: string): string[] {
      const runtime = load({ id: module, module, entry: '', launch: {} });
      const entries: string[] = runtime.call('AppRegistry', 'getAppKeys') ?? [];
      return entries.filter((entry) => entry !== 'LogBox');
    },

    end() {
      for (const runtime of runtimes.values()) runtime.end();
    },
  };
}

const known = new WeakSet<object>();

/** Does what a view does as soon as it is there. */
function begin({ instance }: NativeView, task: () => void) {
  if (known.has(instance as object)) return;
  known.add(instance as object);
  setTimeout(task);
}

const viewsIn = (views: NativeView[], fits: (view: NativeView) => boolean): NativeView[] =>
  views.flatMap((view) => (fits(view) ? [view] : viewsIn(view.children, fits)));

/** A bundle holds one edition, in the languages that there are. */
const isOtherBuild = ({ mainland, language }: PhoneSettings) =>
  mainland !== newPhone.mainland || language === madeUp;
