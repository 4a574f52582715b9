import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Bundle, buildBundles, platforms } from './bundler';
import { type BundleFile, bundleFolder, textOf } from './bundles';
import { compile } from './hermes';
import { moduleFiles } from './moduleFiles';

const bundles: Bundle[] = [];
for (const platform of platforms) bundles.push(...(await buildBundles(platform, moduleFiles())));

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
  writeFileSync(join(bundleFolder, textOf(file)), code);
  writeFileSync(join(bundleFolder, `${textOf(file)}.map`), map);
  await compile(bundleFolder, textOf(file), file);
  const hash = createHash('sha256').update(readFileSync(join(bundleFolder, file)));
  return { name, platform, file, hash: hash.digest('hex'), base };
}
