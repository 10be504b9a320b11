// `npm run bench`: what the app costs, as ratios measured in one run. `npm run bench start` runs one of them.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

const benches = ['start', 'home', 'taps', 'scroll', 'http', 'json', 'form', 'application'];
const wanted = process.argv.slice(2);

let failed = false;
for (const bench of benches.filter((name) => wanted.length === 0 || wanted.includes(name))) {
  const program = join(import.meta.dirname, `${bench}.ts`);
  if (!existsSync(program)) continue;
  const { status } = spawnSync(process.execPath, [program], { stdio: 'inherit' });
  failed ||= status !== 0;
}
process.exitCode = failed ? 1 : 0;
