/*
 * Starts the sandbox on the configured port, prints its URL and writes complaints to standard
 * error.
 */
import { createSandbox } from './createSandbox.ts';
import { settings } from './settings.ts';

const { url } = await createSandbox((complaint) => console.error(`Error: ${complaint}`)).listen(
  settings.port,
);
console.log(url);
