import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { loadProjectEnv } from '@expo/env';

const root = join(import.meta.dirname, '..');

type Settings = Readonly<Record<string, string | undefined>>;

interface Findings {
  /** What ends the build, since customers would miss it or it can't be right. */
  readonly problems: readonly string[];
  /** What the app is built without. */
  readonly notes: readonly string[];
  /** Who the app is for, where no customer should get it. */
  readonly warning?: string;
}

/** The variables of `.env.example` under its headings: needed, offered only where set, and those with a default. */
function readList(): readonly (readonly string[])[] {
  const [, ...groups] = readFileSync(join(root, '.env.example'), 'utf8').split(/^# (?=Needed|Only|With a)/m);
  return groups.map((group) =>
    [...group.matchAll(/^(?:# )?(EXPO_PUBLIC_\w+)=/gm)].map(([, name = '']) => name),
  );
}

/** Where iPhones go to update. Nothing else needs it. */
const appleNumber = 'EXPO_PUBLIC_STORE_APP_ID';

/** Blank, they have no default: the service is off. */
const canBeOff = ['EXPO_PUBLIC_ANALYTICS_URL', 'EXPO_PUBLIC_MESSAGES_URL'];

const ownMachine = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?(\/|$)/;
const isAddress = (text: string) => text.startsWith('https://') && URL.canParse(text);
const isHost = (text: string) => /^[\w.-]+(:\d+)?$/.test(text);
const partsOf = (text: string) => text.split(',').filter((part) => part.trim() !== '');

/** Which variables hold what, and how it is written. */
const forms: readonly (readonly [name: RegExp, isRight: (text: string) => boolean, form: string])[] = [
  [/^EXPO_PUBLIC_\w+_URL$/, isAddress, 'These must be whole addresses, with https'],
  [/^EXPO_PUBLIC_\w+_HOST$/, isHost, 'These must be hosts alone, without https://'],
  [
    /^OTHER_HOSTS$/,
    (text) => text.split(' ').filter(Boolean).every(isAddress),
    'These must be whole addresses, with https, and a blank between',
  ],
  [
    /^EXPO_PUBLIC_COLLECTION_ACCOUNT$/,
    (text) => partsOf(text).length >= 3,
    'This must be holder, bank and number, with commas between',
  ],
];

const list = (title: string, names: readonly string[]): readonly string[] =>
  names.length > 0 ? [[`${title}:`, ...names].join('\n  ')] : [];

export function findSettings(env: Settings, isForIPhones: boolean): Findings {
  const backEnd = env.EXPO_PUBLIC_API_URL;
  const isForTests = backEnd === undefined || ownMachine.test(backEnd);
  const isWrong = (name: string, isRight: (text: string) => boolean) => {
    const text = env[name] ?? '';
    return text !== '' && !isRight(text) && !(isForTests && ownMachine.test(text));
  };
  const wrong = forms.flatMap(([pattern, isRight, form]) =>
    list(
      form,
      Object.keys(env).filter((name) => pattern.test(name) && isWrong(name, isRight)),
    ),
  );
  if (isForTests) {
    const host = backEnd ?? 'the local back-end';
    const warning = `For tests only: this build speaks to ${host}, and shows invented numbers and accounts. For customers, begin with .env.example`;
    return { problems: wrong, notes: [], warning };
  }
  const missing = readList().map((names) => names.filter((name) => !env[name] && name !== appleNumber));
  const [needed = [], optional = [], others = []] = missing;
  const isOff = (name: string) => canBeOff.includes(name) && env[name] === '';
  return {
    problems: [
      ...wrong,
      ...list("The app can't do without these variables, which .env.example explains", [
        ...needed,
        ...(isForIPhones && !env[appleNumber] ? [appleNumber] : []),
      ]),
    ],
    notes: [
      ...list('Not offered, since nobody has set it', optional),
      ...list('Off, since it is left blank', others.filter(isOff)),
      ...list(
        'With the default that .env.example tells',
        others.filter((name) => !isOff(name)),
      ),
    ],
  };
}

/** Says what the app is built without. Ends the build where customers would miss it. Gives its last word. */
export function checkLenderSettings(platform?: string): string | undefined {
  // As Expo itself reads them, so that the build knows what the app will.
  loadProjectEnv(root, { mode: 'production', silent: true });
  const { problems, notes, warning } = findSettings(process.env, platform === 'ios');
  if (problems.length > 0) {
    console.error(problems.join('\n'));
    process.exit(1);
  }
  for (const note of notes) console.log(note);
  return warning;
}
