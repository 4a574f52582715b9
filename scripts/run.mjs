// Runs a script of this folder that is written in TypeScript, which Node 20 does not read by itself.
import { resolve } from 'node:path';
import { runnerImport } from 'vite';

const root = resolve(import.meta.dirname, '..');
const settings = resolve(root, process.env.BUILD_SETTINGS ?? 'settings/standin.json');

await runnerImport(resolve(root, `scripts/${process.argv[2]}.ts`), {
  resolve: { alias: { 'build-settings': settings } },
});
