import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';

const systems: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };

/** The compiler that React Native brings along makes what the engine of its phones understands. */
const compiler = resolve(
  import.meta.dirname,
  '../node_modules/hermes-compiler/hermesc',
  systems[process.platform] ?? 'linux64-bin',
  'hermesc',
);

/** Compiles a file in a folder. What fails later names its place in the text, by the file's name. */
export const compile = (folder: string, text: string, bytecode: string) =>
  promisify(execFile)(compiler, ['-emit-binary', '-O', '-w', '-out', bytecode, text], { cwd: folder });
