import { mkdtemp, rm } from 'node:fs/promises';
import { basename, extname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { build } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Bundles a module of the app as a release does, and loads it: Node alone can't read the packages' components. */
export async function importBundled<M>(file: string): Promise<M> {
  const outDir = await mkdtemp(join(root, 'node_modules/.bench-'));
  try {
    await build({
      root,
      configFile: false,
      logLevel: 'error',
      define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
      resolve: {
        extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
        alias: { 'react-native': 'react-native-web' },
      },
      ssr: { noExternal: true },
      build: { ssr: `bench/${file}`, outDir, minify: true },
    });
    return await import(pathToFileURL(join(outDir, `${basename(file, extname(file))}.js`)).href);
  } finally {
    await rm(outDir, { recursive: true });
  }
}
