import { createSandbox } from './createSandbox.ts';
import { settings } from './settings.ts';

const { url } = await createSandbox().listen(settings.port);
console.log(url);
