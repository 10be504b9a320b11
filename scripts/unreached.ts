import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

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
const sources = '{packages,sandbox,e2e,phone,scripts,bench,gallery,.storybook}/**/*.{ts,tsx}';

const isForTests = (file: string) => /\/testing\b|\.fixture\./.test(file);
/** Nor do stories keep anything alive. */
const isTest = (file: string) => /^(packages|sandbox)\/.*\.(test|stories)\./.test(file) || isForTests(file);

const wholeImports = /(?:\* as \w+ from|import\(|require\(|declare module)\s*'([^']+(?<!\.json))'/g;

/** A file and its twin for the browser are one. */
const withoutEnding = (file: string) => file.replace(/(\.web)?\.tsx?$/, '');

/** The files that packages open to others, by what imports call them. */
function readEntries(): ReadonlyMap<string, string> {
  const manifests = globSync('{packages/*,sandbox}/package.json', { cwd: root });
  return new Map(
    manifests.flatMap((manifest) => {
      const { name, main = '', exports } = JSON.parse(readFileSync(join(root, manifest), 'utf8'));
      return Object.entries<string>(exports ?? { '.': main }).map(([entry, file]) => [
        join(name, entry),
        join(dirname(manifest), file),
      ]);
    }),
  );
}

/** `a, type b as c` is `[['a'], ['b', 'c']]`. */
const namesIn = (braces = '') =>
  [...braces.matchAll(/(?:type )?(\w+)(?: as (\w+))?/g)].map(([, ...it]) => it);

/** Where an import leads. */
type Find = (from: string, file: string) => string;

/** What a file uses of others, as `FILE NAME`. */
function usedBy(file: string, text: string, find: Find): readonly string[] {
  const named = [...text.matchAll(/\bimport [\w, ]*\{([^}]*)\} from '([^']+)'/g)].flatMap(
    ([, braces, from = '']) => namesIn(braces).map(([name]) => `${find(from, file)} ${name}`),
  );
  // Whoever takes a file as a whole names somewhere what they use of it.
  const words = [...new Set(text.match(/\w+/g))];
  const whole = [...text.matchAll(wholeImports)].flatMap(([, from = '']) =>
    words.map((name) => `${find(from, file)} ${name}`),
  );
  return [...named, ...whole];
}

/** What a file exports, and where an `index.ts` has it from, as `FILE NAME`. */
function exportedBy(file: string, text: string, find: Find) {
  const listed = [...text.matchAll(/^export (?:type )?\{([^}]*)\}(?: from '([^']+)')?/gm)].flatMap(
    ([, braces, from]) =>
      namesIn(braces).map(([name, newName = name]) => ({
        name: newName ?? '',
        origin: from && `${find(from, file)} ${name}`,
      })),
  );
  const own = [...text.matchAll(/^export (?!default)(?:[a-z]+\*? )+(\w+)/gm)];
  return [...listed, ...own.map(([, name = '']) => ({ name, origin: undefined }))];
}

/**
 * What a file exports and no other imports. Tests alone keep nothing alive but what is there for them, or what its
 * own file uses as well.
 */
export function findUnreached(): readonly string[] {
  const exported: { readonly file: string; readonly name: string; readonly text: string }[] = [];
  const [reached, tried] = [new Set<string>(), new Set<string>()];
  const origins = new Map<string, string>();
  const entries = readEntries();
  const find: Find = (from, file) =>
    withoutEnding(
      from.startsWith('.') ? join(dirname(file), from) : (entries.get(from) ?? join('packages', from)),
    );

  for (const file of globSync(sources, { cwd: root, exclude: ['**/node_modules'] })) {
    const text = readFileSync(join(root, file), 'utf8');
    const users = isTest(file) ? tried : reached;
    for (const it of usedBy(file, text, find)) users.add(it);
    if (/\.(test|stories)\./.test(file)) continue;
    for (const { name, origin } of exportedBy(file, text, find)) {
      exported.push({ file, name, text });
      if (origin) origins.set(`${withoutEnding(file)} ${name}`, origin);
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
