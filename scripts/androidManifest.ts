// Whether the app's manifest for Android can be merged with those of its libraries: where two give one attribute
// different values, no app can be built. Only Android's own tools would tell, which few machines have.
import { execFile } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { promisify } from 'node:util';
import { AndroidConfig } from 'expo/config-plugins';

/** As read from XML: attributes under `$`, and children by their tag. */
interface Element {
  readonly $?: Readonly<Record<string, string>>;
  readonly [tag: string]: unknown;
}

const execute = promisify(execFile);

async function run(program: string, ...args: readonly string[]) {
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const { stdout } = await execute(process.execPath, [program, ...args], { env, maxBuffer: 1e8 });
  return JSON.parse(stdout);
}

const autolinking = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';
const android = ['--platform', 'android', '--json'];

/** What `expo prebuild` would write. */
async function appManifest(): Promise<Element> {
  const config = await run('node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json');
  return config._internal.modResults.android.manifest.manifest;
}

/** The libraries that the app is built with. */
async function libraryManifests(): Promise<readonly string[]> {
  const [modules, others] = await Promise.all([
    run(autolinking, 'resolve', ...android),
    run(autolinking, 'react-native-config', ...android),
  ]);
  const folders: string[] = [
    ...modules.modules.flatMap(({ projects }: { projects: { sourceDir: string }[] }) => projects),
    ...Object.values<{ platforms: { android?: { sourceDir: string } } }>(others.dependencies).map(
      ({ platforms }) => platforms.android,
    ),
  ].flatMap((it) => it?.sourceDir ?? []);
  return [...new Set(folders)].map((it) => `${it}/src/main/AndroidManifest.xml`).filter(existsSync);
}

/** What a library's build fills in from `firebase.json`. */
function fillIn(value: string): string {
  const settings = JSON.parse(readFileSync('firebase.json', 'utf8'))['react-native'];
  const color = settings.messaging_android_notification_color ?? '@color/white';
  return value.replace(/\$\{firebaseJsonNotificationColor\}/, color);
}

interface Value {
  readonly value: string;
  readonly source: string;
  /** It holds over those of others. */
  readonly replaces: boolean;
}

/** By element and attribute. */
const values = new Map<string, Value[]>();

function collect(element: Element, source: string, place = 'manifest'): void {
  const { $: attributes = {}, ...children } = element;
  if (attributes['tools:node'] === 'remove') return;
  const replaced = attributes['tools:replace']?.split(/,\s*/) ?? [];
  for (const [name, value] of Object.entries(attributes)) {
    if (!name.startsWith('android:') || name === 'android:name') continue;
    const key = `${place} ${name}`;
    const own = { value: fillIn(value), source, replaces: replaced.includes(name) };
    values.set(key, [...(values.get(key) ?? []), own]);
  }
  for (const [tag, found] of Object.entries(children)) {
    // Those of one kind stand beside each other.
    if (tag === 'queries' || tag === 'intent-filter' || !Array.isArray(found)) continue;
    for (const child of found as Element[]) {
      if (typeof child !== 'object') continue;
      const name = tag !== 'application' && child.$?.['android:name'];
      collect(child, source, `${place}/${tag}${name ? `[${name}]` : ''}`);
    }
  }
}

const [app, libraries] = await Promise.all([appManifest(), libraryManifests()]);
collect(app, 'app.json');
for (const path of libraries) {
  const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(path);
  collect(manifest as unknown as Element, relative('node_modules', path));
}

const clashes = [...values].filter(
  ([, found]) => new Set(found.map(({ value }) => value)).size > 1 && !found.some(({ replaces }) => replaces),
);
for (const [place, found] of clashes) {
  console.log(`${place} has different values:`);
  for (const { value, source } of found) console.log(`  ${value} (${source})`);
}
console.log(`${libraries.length} manifests of libraries read`);
process.exitCode = clashes.length > 0 ? 1 : 0;
