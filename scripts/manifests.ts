// All package manifests look alike, and name exactly the workspace packages that their code imports.
// What a package is for stands in its manifest; docs/architecture.md has the table of them.
// Inside a package, imports go from presentation over application and infrastructure to domain, never back.
// Nothing is exported that nobody imports.
// Pages that scroll are a `StickyFooterShadow`.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { findUnreached } from './unreached.ts';

const root = join(import.meta.dirname, '..');
const fixes = process.argv.includes('--write');
const folders = [...readdirSync(join(root, 'packages')).map((name) => join('packages', name)), 'sandbox'];
const names = new Set(folders.map((folder) => folder.split('/').at(-1) ?? ''));

interface Import {
  /** Relative to the package. */
  readonly file: string;
  readonly from: string;
  /** Evaluated with the file: neither a type nor loaded later. */
  readonly isAtOnce: boolean;
}

const sourcesIn = (folder: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !file.includes('node_modules') && !/\.(test|stories)\./.test(file),
  );

function importsIn(folder: string): readonly Import[] {
  return sourcesIn(folder).flatMap((file) =>
    [
      ...readFileSync(join(root, folder, file), 'utf8').matchAll(
        /(?:(?:import|export)( type)? [^;'()]*from|import\(?) ?'([^']+)'/g,
      ),
    ].map(([all, type, from = '']) => ({ file, from, isAtOnce: !type && !all.startsWith('import(') })),
  );
}

function importedPackages(imports: readonly Import[], own: string): string[] {
  const found = imports
    .map(({ from }) => from.split('/')[0] ?? '')
    .filter((name) => names.has(name) && name !== own);
  return [...new Set(found)].sort();
}

const layers: Readonly<Record<string, number>> = {
  domain: 0,
  application: 1,
  infrastructure: 1,
  presentation: 2,
};
const layerOf = (path: string) => layers[path.split('/')[0] ?? ''];

function importsUpwards(imports: readonly Import[]): readonly Import[] {
  return imports.filter(({ file, from }) => {
    const [own, other] = [layerOf(file), layerOf(normalize(join(dirname(file), from)))];
    return from.startsWith('.') && own !== undefined && other !== undefined && other > own;
  });
}

/** Whether the texts' accessor is evaluated with a file. */
function bringsTexts(imports: readonly Import[], file: string, seen = new Set<string>()): boolean {
  if (file.startsWith('l10n/')) return true;
  if (seen.has(file)) return false;
  seen.add(file);
  return imports
    .filter((it) => it.file === file && it.isAtOnce && it.from.startsWith('.'))
    .some(({ from }) => bringsTexts(imports, normalize(join(dirname(file), from)), seen));
}

/** The start loads the kit's texts: every screen needs them. */
const kit = ['sarvo_ui', 'sarvo_ui_components'];

/** Pages that scroll by themselves. What scrolls sideways says so, and what fills only a part of a page has a `style`. */
function bareScrollersIn(folder: string): readonly string[] {
  return sourcesIn(folder).filter((file) =>
    [
      ...readFileSync(join(root, folder, file), 'utf8').matchAll(
        /(list=\{\s*)?<(?:ScrollView|FlatList|SectionList|SarvoList)\b((?:=>|[^>])*)>/g,
      ),
    ].some(([, list, props = '']) => !list && !/\b(?:horizontal|style=)/.test(props)),
  );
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
const purposes: [name: string, description: string][] = [];

/** Gives whether the file is as it should be by now. */
function bringInLine(file: string, text: string): boolean {
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return true;
  if (fixes) writeFileSync(file, text);
  return fixes;
}

for (const folder of folders) {
  const name = folder.split('/').at(-1) ?? '';
  const entry = ['index.ts', 'main.ts'].find((file) => existsSync(join(root, folder, file)));
  const imports = importsIn(folder);
  const dependencies = importedPackages(imports, name);
  const file = join(root, folder, 'package.json');
  const { exports, description } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  if (!description) {
    console.error(`${folder}/package.json needs a description: one line that says what the package is for`);
    wrong++;
  }
  purposes.push([name, description]);
  const manifest = {
    name,
    description,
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
  if (entry === 'index.ts' && !kit.includes(name) && bringsTexts(imports, entry)) {
    console.error(
      `${folder}/index.ts leads to its texts, which then come too late or slow the start down: give what shows them an entry of its own, such as '${name}/parts'`,
    );
    wrong++;
  }
  for (const { file, from } of importsUpwards(imports)) {
    console.error(`${folder}/${file} imports '${from}', which stands above it`);
    wrong++;
  }
  for (const page of kit.includes(name) ? [] : bareScrollersIn(folder)) {
    console.error(`${folder}/${page} scrolls by itself: a page is a StickyFooterShadow`);
    wrong++;
  }
  if (bringInLine(file, `${JSON.stringify(manifest, null, 2)}\n`)) continue;
  console.error(`${folder}/package.json differs from what its code needs: run "npm run manifests"`);
  wrong++;
}

const guide = join(root, 'docs/architecture.md');
const rows = purposes.map(([name, purpose = '']) => {
  const readme = `${name === 'sandbox' ? name : `packages/${name}`}/README.md`;
  return [existsSync(join(root, readme)) ? `[${name}](../${readme})` : name, purpose] as const;
});
const width = Math.max(...rows.map(([name]) => name.length));
const line = Math.max(...rows.map(([, purpose]) => purpose.length));
const row = (name: string, purpose: string) => `| ${name.padEnd(width)} | ${purpose.padEnd(line)} |`;
const table = [
  row('Package', 'Is for'),
  `| ${'-'.repeat(width)} | ${'-'.repeat(line)} |`,
  ...rows.map(([name, purpose]) => row(name, purpose)),
].join('\n');
const written = readFileSync(guide, 'utf8').replace(
  /(<!-- packages -->\n\n)[\s\S]*?(\n\n<!-- \/packages -->)/,
  (_, before, after) => before + table + after,
);
if (!bringInLine(guide, written)) {
  console.error('docs/architecture.md has another table of packages: run "npm run manifests"');
  wrong++;
}

const variablesIn = (text: string) => new Set(text.match(/\bEXPO_PUBLIC_\w+/g));
const explained = variablesIn(readFileSync(join(root, '.env.example'), 'utf8'));
for (const folder of folders) {
  for (const file of sourcesIn(folder)) {
    for (const name of variablesIn(readFileSync(join(root, folder, file), 'utf8'))) {
      if (explained.has(name)) continue;
      console.error(`${folder}/${file} reads ${name}, which .env.example does not explain`);
      wrong++;
    }
  }
}
for (const fault of findUnreached()) {
  console.error(fault);
  wrong++;
}
process.exitCode = wrong > 0 ? 1 : 0;
