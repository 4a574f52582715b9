import { createHash } from 'node:crypto';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { type Bundle, buildBundles, platforms } from './bundler';
import { moduleFiles } from './moduleFiles';

const folder = resolve(import.meta.dirname, '../dist/bundles');

rmSync(folder, { recursive: true, force: true });
const manifest = [];
for (const platform of platforms) {
  for (const bundle of await buildBundles(platform, moduleFiles())) manifest.push(write(bundle));
}
writeFileSync(join(folder, 'manifest.json'), JSON.stringify(manifest, null, 2));

function write({ name, platform, code, base }: Bundle) {
  const file = `${platform}/${name}.js`;
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  writeFileSync(join(folder, file), code);
  console.log(`${file.padEnd(20)} ${(code.length / 1000).toFixed(0).padStart(5)} kB`);
  return { name, platform, file, hash: createHash('sha256').update(code).digest('hex'), base };
}
