// Builds the app for the browser into dist/.
import { join } from 'node:path';
import { buildWeb } from './buildWeb.ts';

const root = join(import.meta.dirname, '..');
buildWeb(root, join(root, 'dist'));
