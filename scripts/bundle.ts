import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { bundlesOf } from './bundleCache';
import type { Bundle } from './bundler';
import { compile } from './hermes';
import { type Platform, platforms, root } from './sources';

/** What the manifest says of a bundle. */
interface BundleFile {
  name: string;
  platform: Platform;
  /** Where it lies, seen from the manifest. */
  file: string;
  /** SHA-256 of the file. */
  hash: string;
  /** Names the base that the bundle is or belongs to. */
  base: string;
}

const bundleFolder = resolve(root, 'dist/bundles');
const bundles: Bundle[] = [];
for (const platform of platforms) bundles.push(...(await bundlesOf(platform)));

rmSync(bundleFolder, { recursive: true, force: true });
for (const platform of platforms) mkdirSync(join(bundleFolder, platform), { recursive: true });
const manifest = await Promise.all(bundles.map(write));
writeFileSync(join(bundleFolder, 'manifest.json'), JSON.stringify(manifest, null, 2));
for (const { file } of manifest) {
  const { length } = readFileSync(join(bundleFolder, file));
  console.log(`${file.padEnd(20)} ${(length / 1000).toFixed(0).padStart(5)} kB`);
}

/** Phones get bytecode. From text, each container would first have to compile it, while its user waits. */
async function write({ name, platform, code, map, base }: Bundle): Promise<BundleFile> {
  const file = `${platform}/${name}.hbc`;
  const text = `${platform}/${name}.js`;
  writeFileSync(join(bundleFolder, text), code);
  writeFileSync(join(bundleFolder, `${text}.map`), map);
  await compile(bundleFolder, text, file);
  const hash = createHash('sha256').update(readFileSync(join(bundleFolder, file)));
  return { name, platform, file, hash: hash.digest('hex'), base };
}
