import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { Bundle } from './bundler';
import { moduleFiles, type Platform, root, settings } from './sources';

const folder = resolve(root, '.cache/bundles');
const fileOf = (platform: Platform, name: string) => join(folder, platform, `${name}.json`);
const mapOf = (file: string) => `${file}.map`;

interface Kept extends Omit<Bundle, 'files' | 'map'> {
  files: [string, Bundle['files'] extends Map<string, infer File> ? File : never][];
  /** What it was made from, as that was then. */
  source: string;
}

/** A platform's base and all of its modules. */
export async function bundlesOf(platform: Platform): Promise<Bundle[]> {
  const names = Object.keys(moduleFiles());
  await renew(platform, names);
  return ['base', ...names].map((name) => builtBundle(platform, name));
}

/** Builds the base and the named modules, each only if something in it has changed, and tells whether that was so. */
export async function renew(platform: Platform, names = Object.keys(moduleFiles())) {
  const sources = sourcesNow();
  const base = keptBundle(platform, 'base');
  const isFresh = (bundle?: Kept) =>
    bundle && bundle.base === base?.base && bundle.source === sources.of(bundle.files.map(([file]) => file));
  const stale = isFresh(base) ? names.filter((name) => !isFresh(keptBundle(platform, name))) : names;
  if (!stale.length && isFresh(base)) return false;
  const files = moduleFiles();
  // Its tools take longer to load than many a walk.
  const { buildBundles } = await import('./bundler');
  const built = await buildBundles(platform, Object.fromEntries(stale.map((name) => [name, files[name]])));
  for (const bundle of built) keep(bundle, sources.of([...bundle.files.keys()]));
  return true;
}

const read = new Map<string, Bundle>();

/** A bundle as it was last built. */
export function builtBundle(platform: Platform, name: string): Bundle {
  const file = fileOf(platform, name);
  if (!read.has(file)) {
    const { source: _, files, ...bundle } = keptBundle(platform, name)!;
    read.set(file, {
      ...bundle,
      files: new Map(files),
      get map() {
        return readFileSync(mapOf(file), 'utf8');
      },
    });
  }
  return read.get(file)!;
}

function keep({ files, map, ...bundle }: Bundle, source: string) {
  const kept: Kept = { ...bundle, files: [...files], source };
  const file = fileOf(bundle.platform, bundle.name);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(mapOf(file), map);
  writeFileSync(file, JSON.stringify(kept));
}

function keptBundle(platform: Platform, name: string): Kept | undefined {
  const file = fileOf(platform, name);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
}

/** What every bundle depends on: how bundles are made, and which files there are, since a new one may replace another. */
function sourcesNow() {
  const all = readdirSync(resolve(root, 'src'), { recursive: true }).sort().join();
  const makers = ['scripts/bundler.ts', 'babel.config.cjs', settings].map((file) => resolve(root, file));
  const hashes = new Map<string, string>();
  const hashOf = (file: string) => {
    if (!hashes.has(file))
      hashes.set(file, existsSync(file) ? createHash('sha1').update(readFileSync(file)).digest('hex') : '');
    return hashes.get(file);
  };
  return {
    of(files: string[]) {
      const each = [...makers, ...files.map((file) => resolve(root, file))].map(hashOf);
      return createHash('sha1')
        .update([all, ...each].join())
        .digest('hex');
    },
  };
}
