import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import vm from 'node:vm';
import type { Platform } from './bundler';

/** What the manifest says of a bundle. */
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

/** The text that a bundle was compiled from lies beside it. */
export const textOf = (file: string) => file.replace(/hbc$/, 'js');

/** Finds the bundles as a host does, by their manifest. */
export function readBundles() {
  const read = (file: string) => readFileSync(join(bundleFolder, file), 'utf8');
  const manifest: BundleFile[] = JSON.parse(read('manifest.json'));
  const bundles = manifest.map((bundle) => ({
    ...bundle,
    script: new vm.Script(read(textOf(bundle.file)), { filename: bundle.name }),
  }));

  return {
    modules: [...new Set(manifest.map(({ name }) => name))].filter((name) => name !== 'base'),

    /** What a host loads into a module's container, in order. */
    of(platform: Platform, module: string): [vm.Script, vm.Script] {
      const own = bundles.find((bundle) => bundle.platform === platform && bundle.name === module)!;
      const base = bundles.find(({ name, base }) => name === 'base' && base === own.base)!;
      return [base.script, own.script];
    },
  };
}
