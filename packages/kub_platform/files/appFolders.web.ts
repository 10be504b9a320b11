import type { IFolder } from './IFolder.ts';

/** The browser clears up after the page itself. */
const none: IFolder = { list: async () => [], delete: async () => undefined };

export const appFolders = { temp: none, scratch: none };
