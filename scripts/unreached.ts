import { globSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

/** What stays though no import leads to it: all of a file, or one name. */
const kept: Readonly<Record<string, string>> = {
  'packages/selfcareapi/index.ts': 'the local back-end and the tests go through all that it names',
  'packages/tiro_app/start/browserTemporal.ts': 'Metro takes it in the place of a library',
  'packages/tiro_config/markets/india.ts': 'nothing opens it yet: the app is that of Vietnam',
  'packages/tiro_config/markets/indonesia.ts': 'likewise',
  'packages/tiro_config/markets/philippines.ts': 'likewise',
  'packages/tiro_innovatrics/domain/details/fieldRules.ts otherFieldRules': 'for the other markets',
  'packages/tiro_self_service_core/products/payLater/payLaterRepository.ts': 'nothing opens it yet',
};

const root = join(import.meta.dirname, '..');
const packages = new Set([...readdirSync(join(root, 'packages')), 'sandbox']);
const sources = '{packages,sandbox,e2e,phone,scripts,bench,gallery,.storybook}/**/*.{ts,tsx}';

const isForTests = (file: string) => /\/testing\b|\.fixture\./.test(file);
const isTest = (file: string) => /^(packages|sandbox)\/.*\.test\./.test(file) || isForTests(file);

const wholeImports = /(?:\* as \w+ from|import\(|require\(|declare module)\s*'([^']+(?<!\.json))'/g;

/** A file and its twin for the browser are one. */
const withoutEnding = (file: string) => file.replace(/(\.web)?\.tsx?$/, '');

const entries = new Map<string, string>();

/** The file that is imported, unless it is somebody else's. */
function find(from: string, file: string): string | undefined {
  if (from.startsWith('.')) return withoutEnding(join(dirname(file), from));
  if (!packages.has(from.split('/')[0] ?? '')) return undefined;
  if (!entries.has(from)) {
    const entry = relative(root, fileURLToPath(import.meta.resolve(from)));
    entries.set(from, withoutEnding(entry.replace(/^node_modules/, 'packages')));
  }
  return entries.get(from);
}

/** `a, type b as c` is `[['a'], ['b', 'c']]`. */
const namesIn = (braces = '') =>
  [...braces.matchAll(/(?:type )?(\w+)(?: as (\w+))?/g)].map(([, ...it]) => it);

/**
 * What a file exports and no other imports. Tests alone keep nothing alive but what is there for them, or what its
 * own file uses as well.
 */
export function findUnreached(): readonly string[] {
  const exported: { readonly file: string; readonly name: string; readonly text: string }[] = [];
  const [reached, tried] = [new Set<string>(), new Set<string>()];
  /** Where an `index.ts` has a name from. */
  const origins = new Map<string, string>();

  for (const file of globSync(sources, { cwd: root, exclude: ['**/node_modules'] })) {
    const text = readFileSync(join(root, file), 'utf8');
    const users = isTest(file) ? tried : reached;
    for (const [, braces, from = ''] of text.matchAll(/\bimport [\w, ]*\{([^}]*)\} from '([^']+)'/g)) {
      const source = find(from, file);
      if (source) for (const [name] of namesIn(braces)) users.add(`${source} ${name}`);
    }
    // Whoever takes a file as a whole names somewhere what they use of it.
    for (const [, from = ''] of text.matchAll(wholeImports)) {
      const source = find(from, file);
      if (source) for (const name of new Set(text.match(/\w+/g))) users.add(`${source} ${name}`);
    }
    if (/\.(test|stories)\./.test(file)) continue;
    for (const [, braces, from] of text.matchAll(/^export (?:type )?\{([^}]*)\}(?: from '([^']+)')?/gm)) {
      for (const [name, newName = name] of namesIn(braces)) {
        exported.push({ file, name: newName ?? '', text });
        if (from) origins.set(`${withoutEnding(file)} ${newName}`, `${find(from, file)} ${name}`);
      }
    }
    for (const [, name = ''] of text.matchAll(/^export (?!default)(?:[a-z]+\*? )+(\w+)/gm)) {
      exported.push({ file, name, text });
    }
  }
  for (const users of [reached, tried]) for (const it of users) users.add(origins.get(it) ?? it);

  return exported.flatMap(({ file, name, text }) => {
    const key = `${withoutEnding(file)} ${name}`;
    if (reached.has(key) || file in kept || `${file} ${name}` in kept) return [];
    const isUsed = new RegExp(`(?<!^export (?:[a-z]+\\*? )+|typeof )\\b${name}\\b`, 'm').test(text);
    if (tried.has(key) && (isUsed || isForTests(file))) return [];
    const advice = isUsed ? 'export it no more' : 'take it away, or tell `scripts/unreached.ts` why it stays';
    return [`${file} exports ${name}, which no other file imports: ${advice}`];
  });
}
