// All package manifests look alike, and name exactly the workspace packages that their code imports.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const fixes = process.argv.includes('--write');
const folders = [...readdirSync(join(root, 'packages')).map((name) => join('packages', name)), 'sandbox'];
const names = new Set(folders.map((folder) => folder.split('/').at(-1) ?? ''));

function importedPackages(folder: string, own: string): string[] {
  const files = readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' });
  const found = files
    .filter(
      (file) => /\.tsx?$/.test(file) && !file.includes('node_modules') && !/\.(test|stories)\./.test(file),
    )
    .flatMap((file) => [
      ...readFileSync(join(root, folder, file), 'utf8').matchAll(/(?:from|import\() ?'(\w+)(?:\/\w+)?'/g),
    ])
    .map((match) => match[1] ?? '')
    .filter((name) => names.has(name) && name !== own);
  return [...new Set(found)].sort();
}

/** Texts are an entry of their own: whoever imports them has them loaded, and an `index.ts` is imported at the start. */
function entriesOf(folder: string, entry: string | undefined, others?: Readonly<Record<string, string>>) {
  const texts = readdirSync(join(root, folder)).includes('l10n')
    ? readdirSync(join(root, folder, 'l10n')).find((file) => file.endsWith('.ts'))
    : undefined;
  if (!texts) return others && { exports: others };
  return { exports: { ...(entry && { '.': `./${entry}` }), ...others, './texts': `./l10n/${texts}` } };
}

let wrong = 0;
for (const folder of folders) {
  const name = folder.split('/').at(-1) ?? '';
  const entry = ['index.ts', 'main.ts'].find((file) => existsSync(join(root, folder, file)));
  const dependencies = importedPackages(folder, name);
  const file = join(root, folder, 'package.json');
  const { exports } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const manifest = {
    name,
    version: '0.0.0',
    private: true,
    type: 'module',
    ...(entry && { main: entry, types: entry }),
    // A second entry is for what runs without components, as on a server.
    ...entriesOf(folder, entry, exports),
    ...(dependencies.length > 0 && {
      dependencies: Object.fromEntries(dependencies.map((dependency) => [dependency, '*'])),
    }),
  };
  if (entry === 'index.ts' && readFileSync(join(root, folder, entry), 'utf8').includes("'./l10n/")) {
    console.error(`${folder}/index.ts brings its texts into the start: others import them from '${name}/texts'`);
    wrong++;
  }
  const text = `${JSON.stringify(manifest, null, 2)}\n`;
  if (existsSync(file) && readFileSync(file, 'utf8') === text) continue;
  if (fixes) {
    writeFileSync(file, text);
    continue;
  }
  console.error(`${folder}/package.json differs from what its code needs: run "npm run manifests"`);
  wrong++;
}
process.exitCode = wrong > 0 ? 1 : 0;
