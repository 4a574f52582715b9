import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { build, preview } from 'vite';

const configFile = resolve(import.meta.dirname, '../../vite.config.mts');

/**
 * Builds the preview as it stands and serves it on a free port. Of the modules it may hold one only, so that one can
 * be looked at while another is being rewritten. React warns of more in its development build.
 */
export async function servePreview(onlyModule?: string) {
  process.env.NODE_ENV = 'development';
  const outDir = await mkdtemp(join(tmpdir(), 'walk-'));
  const remove = () => rm(outDir, { recursive: true });
  try {
    await build({
      configFile,
      mode: 'development',
      logLevel: 'error',
      build: { outDir, minify: false },
      plugins: onlyModule ? [without((module) => module !== onlyModule)] : [],
    });
    const { resolvedUrls, close } = await preview({
      configFile,
      logLevel: 'error',
      build: { outDir },
      preview: { port: 0, host: '127.0.0.1' },
    });
    return { address: resolvedUrls!.local[0], stop: () => Promise.all([close(), remove()]) };
  } catch (error) {
    await remove();
    throw error;
  }
}

const without = (isLeftOut: (module: string) => boolean) => ({
  name: 'leave-out-modules',
  enforce: 'pre' as const,
  load(id: string) {
    const module = id.match(/src\/modules\/([^/]+)\/record\.ts$/)?.[1];
    return module && isLeftOut(module) ? 'export {}' : null;
  },
});
