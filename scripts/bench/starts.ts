import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { transformAsync } from '@babel/core';
import { build, type Rollup } from 'vite';
import type { Bundle } from '../bundler';
import { compileForEngine, runInEngine } from '../hermes';
import type { Start } from './answers';
import { recordStart } from './recordStart';
import type { Timing } from './timedPhone';

/** Starts every module in an engine of its own. */
export async function timeStarts([base, ...modules]: Bundle[]) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  try {
    const phone = await phoneForEngine();
    const runs = await Promise.all(
      modules.map(async (own) => {
        const start = await recordStart(base, own);
        writeFileSync(join(folder, `${own.name}.js`), programOf(phone, start, base, own));
        await compileForEngine(folder, `${own.name}.js`, `${own.name}.hbc`);
        return [own.name, await time(join(folder, `${own.name}.hbc`))] as const;
      }),
    );
    return Object.fromEntries(runs);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** The phone around the module as one script, in words that the engine understands. */
async function phoneForEngine() {
  const file = join(import.meta.dirname, 'timedPhone.ts');
  const built = (await build({
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      target: 'esnext',
      lib: { entry: file, formats: ['iife'], name: 'phone' },
    },
  })) as Rollup.RollupOutput[];
  const { code } = (await transformAsync(built[0].output[0].code, {
    babelrc: false,
    configFile: false,
    presets: [['module:@react-native/babel-preset', { enableBabelRuntime: false }]],
  }))!;
  return code;
}

const programOf = (phone: string | null | undefined, start: Start, base: Bundle, own: Bundle) => `
${phone}
var here=phone.createPhone(${JSON.stringify(start)});
${base.code}
here.baseIsThere();
${own.code}
here.open();`;

async function time(bytecode: string): Promise<Timing> {
  const printed = await runInEngine(bytecode);
  const result: Timing | { fault: string } = JSON.parse(printed.trim().split('\n').at(-1)!);
  if ('fault' in result) throw new Error(`${basename(bytecode, '.hbc')} ${result.fault}`);
  return result;
}
