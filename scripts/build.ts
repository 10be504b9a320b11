// Builds the app for the browser into dist/, with the lender's settings (.env.example). docs/hosting.md tells what to
// do with it.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildWeb } from './buildWeb.ts';
import { hostHeaders } from './hostHeaders.ts';
import { checkLenderSettings } from './lenderSettings.ts';
import { licenceNotices } from './licences.ts';

const dist = join(import.meta.dirname, '../dist');
const warning = checkLenderSettings();
buildWeb(join(import.meta.dirname, '..'), dist);
const lines = Object.entries(await hostHeaders()).map(
  ([name, value]) => `add_header ${name} ${JSON.stringify(value)} always;\n`,
);
writeFileSync(join(dist, 'headers.conf'), lines.join(''));
writeFileSync(join(dist, 'licences.txt'), licenceNotices());
if (warning) console.log(warning);
