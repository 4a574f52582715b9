import { existsSync, readdirSync } from 'node:fs';
import { resolve } from 'node:path';

export const platforms = ['android', 'ios'] as const;
export type Platform = (typeof platforms)[number];

export const root = resolve(import.meta.dirname, '..');
export const settings = resolve(root, process.env.BUILD_SETTINGS ?? 'settings/standin.json');

/** The file that registers each module's entries, by the module's name. */
export function moduleFiles(): Record<string, string> {
  const files = readdirSync(resolve(root, 'src/modules')).map(
    (name) => [name, `src/modules/${name}/register.ts`] as const,
  );
  return Object.fromEntries(files.filter(([, file]) => existsSync(resolve(root, file))));
}
