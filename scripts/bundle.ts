import { createHash } from 'node:crypto';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Bundle, buildBundles, platforms } from './bundler';
import { type BundleFile, bundleFolder } from './bundles';
import { moduleFiles } from './moduleFiles';

const bundles: Bundle[] = [];
for (const platform of platforms) bundles.push(...(await buildBundles(platform, moduleFiles())));

rmSync(bundleFolder, { recursive: true, force: true });
const manifest = bundles.map(write);
writeFileSync(join(bundleFolder, 'manifest.json'), JSON.stringify(manifest, null, 2));

function write({ name, platform, code, base }: Bundle): BundleFile {
  const file = `${platform}/${name}.js`;
  mkdirSync(dirname(join(bundleFolder, file)), { recursive: true });
  writeFileSync(join(bundleFolder, file), code);
  console.log(`${file.padEnd(20)} ${(code.length / 1000).toFixed(0).padStart(5)} kB`);
  return { name, platform, file, hash: createHash('sha256').update(code).digest('hex'), base };
}
