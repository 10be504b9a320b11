// Builds the app for the browser into dist/, with the lender's settings (.env.example).
import { join } from 'node:path';
import { buildWeb } from './buildWeb.ts';
import { checkLenderSettings } from './lenderSettings.ts';

const root = join(import.meta.dirname, '..');
checkLenderSettings();
buildWeb(root, join(root, 'dist'));
