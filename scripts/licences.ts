import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

interface Installed {
  /** For developers alone, a program for some of their machines, or a package of the project's own. */
  readonly dev?: true;
  readonly optional?: true;
  readonly link?: true;
  readonly version: string;
  readonly license?: string;
}

/** The notices of all that the app may contain: each text once, under the packages that it is for. */
export function licenceNotices(): string {
  const { packages } = JSON.parse(readFileSync(join(root, 'node_modules/.package-lock.json'), 'utf8'));
  const notices = new Map<string, string[]>();
  for (const [place, { dev, optional, link, version, license }] of Object.entries<Installed>(packages)) {
    if (dev || optional || link || !place.startsWith('node_modules/')) continue;
    const files = globSync('{LICEN[SC]E,NOTICE,COPYING,OFL}*', { cwd: join(root, place) }).sort();
    const texts = files.map((file) => readFileSync(join(root, place, file), 'utf8').trim());
    const text = texts.join('\n\n') || `Licence: ${license ?? 'see its home page'}`;
    const name = `${place.replace(/.*node_modules\//, '')} ${version}`;
    notices.set(text, [...(notices.get(text) ?? []), name]);
  }
  return [...notices]
    .map(([text, names]) => `${names.join('\n')}\n\n${text}\n`)
    .join(`\n${'-'.repeat(80)}\n\n`);
}
