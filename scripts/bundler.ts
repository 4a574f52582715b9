import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { type MetroServer, runMetro } from 'metro';
import type { Brand } from '../src/core/shell/record';
import { type Platform, root, settings } from './sources';

export interface Bundle {
  name: string;
  platform: Platform;
  code: string;
  /** Leads from a place in the code back to the source. */
  map: string;
  /** Names the base that the bundle is or belongs to. */
  base: string;
  /** What is in it, by the path in the project: the size of the file's code, and the number that the bundle has for it. */
  files: Map<string, { size: number; id: number }>;
}

const cache = resolve(root, '.cache/metro');
refuseGaps(settings);

/** Builds a platform's base bundle and, to be loaded after it, a bundle for each of the named entry files. */
export async function buildBundles(platform: Platform, entryFiles: Record<string, string>) {
  // Modules are numbered on from those of the base, so a bundle depends on nothing but the base and its own code.
  let ids = new Map<string, number>();
  let files: Bundle['files'] = new Map();
  let inBase: Bundle['files'] = new Map();

  mkdirSync(cache, { recursive: true });
  const config = mergeConfig(getDefaultConfig(root), {
    watchFolders: [root, dirname(settings)],
    cacheStores: ({ FileStore }) => [createMemory(), new FileStore({ root: cache })],
    fileMapCacheDirectory: cache,
    reporter: { update: () => undefined },
    resolver: {
      useWatchman: false,
      resolveRequest: (context, name, target) =>
        name === 'build-settings'
          ? { type: 'sourceFile', filePath: settings }
          : context.resolveRequest(context, name, target),
    },
    transformer: {
      // Modules do their imports when they first need them. The base does its own while nobody waits for it yet.
      getTransformOptions: async () => ({
        transform: { inlineRequires: inBase.size > 0 && { blockList: absolute(inBase) } },
      }),
    },
    serializer: {
      createModuleIdFactory: () => (path) => {
        if (!ids.has(path)) ids.set(path, ids.size);
        return ids.get(path)!;
      },
      processModuleFilter({ path, output }) {
        const file = relative(root, path);
        if (inBase.has(file)) return false;
        files.set(file, { size: (output[0].data as { code: string }).code.length, id: ids.get(path)! });
        return true;
      },
    },
  });
  const metro = await runMetro(config, { watch: false, waitForBundler: true });
  const defaults = (metro.constructor as typeof MetroServer).DEFAULT_BUNDLE_OPTIONS;
  const build = (entryFile: string) =>
    metro.build({ ...defaults, entryFile, platform, dev: false, minify: true });

  try {
    const { code: baseCode, map } = await build('scripts/base.ts');
    const base = createHash('sha256').update(baseCode).digest('hex').slice(0, 12);
    const bundles: Bundle[] = [
      { name: 'base', platform, code: `${baseCode}\nglobalThis.baseBundle="${base}";`, map, base, files },
    ];
    inBase = files;
    const baseIds = ids;
    for (const [name, entryFile] of Object.entries(entryFiles)) {
      ids = new Map(baseIds);
      files = new Map();
      const { code, map } = await build(entryFile);
      refuseLibraries(name, files);
      bundles.push({ name, platform, code: `${opening(base)}\n${code}`, map: aLineLower(map), base, files });
    }
    return bundles;
  } finally {
    await metro.end();
  }
}

const absolute = (files: Bundle['files']) =>
  Object.fromEntries([...files.keys()].map((file) => [resolve(root, file), true as const]));

/** Each bundle's build goes through the base again, which is slow from disk. */
function createMemory<Value>() {
  const kept = new Map<string, Value>();
  return {
    get: (key: Buffer) => kept.get(key.toString('hex')),
    set: (key: Buffer, value: Value) => void kept.set(key.toString('hex'), value),
    clear: () => kept.clear(),
  };
}

/**
 * Over another base the numbers of the modules would mean other code. And the module's start is timed from here: its
 * base may have been waiting for long.
 */
const opening = (base: string) =>
  `if(globalThis.baseBundle!=="${base}")throw new Error("This bundle needs the base ${base}");` +
  '__BUNDLE_START_TIME__=performance.now();';

const aLineLower = (map: string) => map.replace('"mappings":"', '"mappings":";');

/** What several modules use is loaded once, with the base. Babel's helpers are too small to matter. */
function refuseLibraries(name: string, files: Bundle['files']) {
  const library = [...files.keys()].find((file) => /node_modules\/(?!@babel\/runtime\/)/.test(file));
  if (library) throw new Error(`${name} needs ${library}: import it in scripts/base.ts, too`);
}

/** What a build is not given would be missed on the phone only. */
function refuseGaps(file: string) {
  const read = (name: string) => JSON.parse(readFileSync(name, 'utf8'));
  const given = read(file);
  // The stand-in's settings have none to compare with.
  const brand: Record<keyof Brand, true> = {
    name: true,
    logo: true,
    offersRating: true,
    offersFeedback: true,
    agreement: true,
    privacyPolicy: true,
  };
  const missing = [
    ...gapsIn(given, read(resolve(root, 'settings/standin.json'))),
    ...(given.brand ? gapsIn(given.brand, brand).map((key) => `brand.${key}`) : []),
  ];
  if (missing.length > 0) throw new Error(`${file} lacks ${missing.join(', ')}`);
}

function gapsIn(given: object, wanted: object) {
  return Object.keys(wanted).filter((key) => !Object.hasOwn(given, key));
}
