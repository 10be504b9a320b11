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

let wrong = 0;
for (const folder of folders) {
  const name = folder.split('/').at(-1) ?? '';
  const entry = existsSync(join(root, folder, 'main.ts')) && name === 'tiro_app' ? 'main.ts' : 'index.ts';
  const dependencies = importedPackages(folder, name);
  const file = join(root, folder, 'package.json');
  const { exports } = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const manifest = {
    name,
    version: '0.0.0',
    private: true,
    type: 'module',
    main: entry,
    types: entry,
    // A second entry is for what runs without components, as on a server.
    ...(exports && { exports }),
    ...(dependencies.length > 0 && {
      dependencies: Object.fromEntries(dependencies.map((dependency) => [dependency, '*'])),
    }),
  };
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
