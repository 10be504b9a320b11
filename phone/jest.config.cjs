// Runs the files that phones get (`x.ts` in place of `x.web.ts`), in Node.
const folder = __dirname;

/** Packages that come as ES modules or TypeScript. */
const modern =
  '(jest-)?react-native|@react-native|expo|@expo|@react-navigation|@noble|@fontsource|neverthrow|temporal-|decimal\\.js|mdast|micromark|unist|decode-named|character-entities|devlop|qr|htmlparser2|entities|dom(handler|utils|elementtype|-serializer)';

function phone(system) {
  const { transform, passWithNoTests: _, watchPlugins: __, ...preset } = require(
    `jest-expo/${system}/jest-preset`,
  );
  const withLateImports = Object.entries(transform).map(([files, transformer]) => {
    if (!Array.isArray(transformer)) return [files, transformer];
    const [path, options] = transformer;
    // Jest can't load a part of the app later.
    return [files, [path, { ...options, plugins: ['babel-plugin-dynamic-import-node'] }]];
  });
  return {
    ...preset,
    displayName: system,
    rootDir: `${folder}/..`,
    roots: [folder],
    transform: Object.fromEntries(withLateImports),
    testMatch: ['**/*.test.ts'],
    transformIgnorePatterns: [`node_modules/(?!(.*/)?(${modern}))`],
    testEnvironment: `${folder}/PhoneEnvironment.cjs`,
    setupFilesAfterEnv: [`${folder}/nativeModules.cjs`],
  };
}

module.exports = { projects: [phone('android'), phone('ios')], testTimeout: 120_000 };
