import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

/** Reads the files that Expo reads for a release, so that the build knows what the app will. */
function readFiles(): void {
  for (const name of ['.env.production.local', '.env.local', '.env.production', '.env']) {
    const file = join(root, name);
    if (existsSync(file)) process.loadEnvFile(file);
  }
}

/** The variables of `.env.example` under its headings: needed, offered only where set, and those with a default. */
function readList(): readonly (readonly string[])[] {
  const [, ...groups] = readFileSync(join(root, '.env.example'), 'utf8').split(/^# (?=Needed|Only|With a)/m);
  return groups.map((group) =>
    [...group.matchAll(/^(?:# )?(EXPO_PUBLIC_\w+)=/gm)].map(([, name = '']) => name),
  );
}

const isAddress = (value = '') => value === '' || (value.startsWith('https:') && URL.canParse(value));

/** Says what the app is built without. Ends the build where customers would miss it. */
export function checkLenderSettings(): void {
  readFiles();
  const { env } = process;
  const isSet = (name: string) => Boolean(env[name]);
  const backEnd = env.EXPO_PUBLIC_API_URL;
  if (backEnd === undefined || backEnd.startsWith('http:')) {
    const host = backEnd ?? 'the local back-end';
    console.log(`For tests only: this build speaks to ${host}, and shows invented numbers and accounts.`);
    console.log('For customers, begin with .env.example');
    return;
  }
  const missing = readList().map((names) => names.filter((name) => !isSet(name)));
  const [needed = [], optional = [], others = []] = missing;
  const list = (names: readonly string[]) => names.map((name) => `  ${name}`).join('\n');
  const wrong = Object.keys(env).filter((name) => /^EXPO_PUBLIC_.*_URL$/.test(name) && !isAddress(env[name]));
  if (wrong.length > 0) {
    console.error(`These must be whole addresses, with https:\n${list(wrong)}`);
    process.exit(1);
  }
  if (needed.length > 0) {
    console.error(`The app can't do without these variables, which .env.example explains:\n${list(needed)}`);
    process.exit(1);
  }
  if (optional.length > 0) console.log(`Not offered, since nobody has set it:\n${list(optional)}`);
  if (others.length > 0) console.log(`With the default that .env.example tells:\n${list(others)}`);
}
