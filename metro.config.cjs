const { spawnSync } = require('node:child_process');
const { cpSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * These files evaluate what they import when it is first used, so that importing one widget from a package
 * costs the start no others, nor do a package's screens before one is opened, and the stores open before all
 * else. Other files evaluate their imports at once: texts load as their accessor is imported.
 */
const lazy = ['index', 'main', 'start/[^/]+', 'markets/[^/]+', '[A-Z]\\w+', 'registerRepositories'];
const lazyFiles = new RegExp(`/node_modules/|/packages/[^/]+/(${lazy.join('|')})\\.ts$`);
const isLazy = (path) => lazyFiles.test(path);
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const { transform, ...options } = await getTransformOptions(...args);
  // Metro asks only whether a path is in this list.
  const blockList = new Proxy({}, { has: (_, path) => !isLazy(path) });
  return { ...options, transform: { ...transform, inlineRequires: { blockList } } };
};

/**
 * Phones carry the texts of their market; the browser fetches the one language that it shows. Most browsers have
 * `Temporal` built in, and the others get it before the app (`showApp.web.ts`).
 */
const locales = ['vi_VN', 'en_VN'];
config.resolver.resolveRequest = (context, name, platform) => {
  const locale = /^\.\/([a-z]{2}_[A-Z]{2})\.json$/.exec(name)?.[1];
  if (locale && platform !== 'web' && !locales.includes(locale)) return { type: 'empty' };
  if (name === 'temporal-polyfill' && platform === 'web') {
    return { type: 'sourceFile', filePath: join(__dirname, 'packages/tiro_app/start/browserTemporal.ts') };
  }
  return context.resolveRequest(context, name, platform);
};

/** Builds for journeys come and go there while the app is served. */
config.resolver.blockList = [config.resolver.blockList, /\/\.cache\/tiro-builds\//].flat();

if (process.argv.includes('export:embed')) {
  // Phones' builds would take all that the browser's app is served with: 12 MB that none of them uses.
  process.env.EXPO_PUBLIC_FOLDER = 'public/none';
  // A release says what the lender has yet to bring, or ends, as that for browsers does.
  const option = (name) => process.argv[process.argv.indexOf(name) + 1];
  if (option('--dev') === 'false') {
    const check = `
      const { checkLenderSettings } = await import('./scripts/lenderSettings.ts');
      console.log(checkLenderSettings(process.argv[1]) ?? '');`;
    const program = ['--input-type=module', '--eval', check, option('--platform')];
    const { status } = spawnSync(process.execPath, ['scripts/run.js', ...program], {
      cwd: __dirname,
      stdio: 'inherit',
    });
    if (status !== 0) process.exit(1);
  }
} else {
  // What finds faces in the browser fetches its own files by name. The model for faces far away is not used.
  cpSync(
    dirname(require.resolve('@mediapipe/face_detection')),
    join(__dirname, 'public/build/face_detection'),
    { recursive: true, preserveTimestamps: true, filter: (path) => !path.includes('_full') },
  );
}

module.exports = config;
