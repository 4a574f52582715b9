import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';

const systems: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };

const toolsIn = (folder: string) =>
  resolve(import.meta.dirname, '../node_modules', folder, systems[process.platform] ?? 'linux64-bin');

/** React Native brings along the compiler whose bytecode the engine of its phones understands. */
const phoneTools = toolsIn('hermes-compiler/hermesc');

/** A whole engine, though an older one: it runs what was compiled by its own compiler. */
const engineTools = toolsIn('hermes-engine-cli');

const run = promisify(execFile);

/** Compiles a file in a folder. What fails later names its place in the text, by the file's name. */
export const compile = (folder: string, text: string, bytecode: string, tools = phoneTools) =>
  run(resolve(tools, 'hermesc'), ['-emit-binary', '-O', '-w', '-out', bytecode, text], { cwd: folder });

export const compileForEngine = (folder: string, text: string, bytecode: string) =>
  compile(folder, text, bytecode, engineTools);

/** Runs bytecode in an engine of its own and resolves with what it prints. */
export async function runInEngine(bytecode: string) {
  const { stdout } = await run(resolve(engineTools, 'hermes'), ['-Xmicrotask-queue', '-b', bytecode], {
    timeout: 10_000,
  });
  return stdout;
}
