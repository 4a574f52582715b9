// Runs a script of this folder that is written in TypeScript, which Node 20 does not read by itself.
import { resolve } from 'node:path';
import { runnerImport } from 'vite';

try {
  await runnerImport(resolve(import.meta.dirname, `${process.argv[2]}.ts`));
} catch (error) {
  console.error(error.stack);
  process.exit(1);
}
