import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import vm from 'node:vm';
import type { Platform } from './bundler';

/** A bundle as a host finds it in the manifest. */
export interface BundleFile {
  name: string;
  platform: Platform;
  /** Where it lies, seen from the manifest. */
  file: string;
  /** SHA-256 of the file. */
  hash: string;
  /** Names the base that the bundle is or belongs to. */
  base: string;
}

export const bundleFolder = resolve(import.meta.dirname, '../dist/bundles');

/** Reads the bundles as a host does, and compiles each only once. */
export function readBundles() {
  const manifest: BundleFile[] = JSON.parse(readFileSync(join(bundleFolder, 'manifest.json'), 'utf8'));
  const scripts = new Map<string, vm.Script>();

  function compiled({ file, name }: BundleFile) {
    if (!scripts.has(file)) {
      scripts.set(file, new vm.Script(readFileSync(join(bundleFolder, file), 'utf8'), { filename: name }));
    }
    return scripts.get(file)!;
  }

  return {
    modules: [...new Set(manifest.map(({ name }) => name))].filter((name) => name !== 'base'),

    /** What a host loads into a module's container, in order. */
    of(platform: Platform, module: string): [vm.Script, vm.Script] {
      const bundles = manifest.filter((bundle) => bundle.platform === platform);
      const own = bundles.find(({ name }) => name === module)!;
      const base = bundles.find(({ name, base }) => name === 'base' && base === own.base)!;
      return [compiled(base), compiled(own)];
    },
  };
}
