import { OldVersion } from '../errors/isMissingCode.ts';
import { changesUnderWay } from './changesUnderWay.ts';

/** The page as the host has it now; nothing where it does not answer. */
const readPage = (): Promise<string> =>
  fetch('/', { cache: 'no-store', signal: AbortSignal.timeout(5000) }).then(
    (reply) => (reply.ok ? reply.text() : ''),
    () => '',
  );

/** Starts the app anew, if its host answers: a page that can't be loaded would leave nothing. */
export async function reloadPage(): Promise<void> {
  // Files that hang take up all connections of some hosts, which could not answer.
  if (changesUnderWay.size === 0) window.stop();
  if (await readPage()) window.location.reload();
}

/** The version that this tab was loaded anew for. Not twice: one of several hosts may still have the old one. */
const wantedVersion = 'tiro.wantedVersion';

/**
 * Loads the host's version of the app, if that is another one than this: the files of older ones may be gone. Where it
 * must not do so unasked, `OldVersion` tells the customer.
 */
export async function openNewVersion(mayStartAnew: () => Promise<boolean>): Promise<void> {
  const files = [...(await readPage()).matchAll(/<script src="(\/_expo[^"]+)"/g)].map(([, file]) => file);
  if (files.every((file) => document.querySelector(`script[src="${file}"]`))) return;
  const version = files.join();
  if (sessionStorage.getItem(wantedVersion) === version || !(await mayStartAnew())) throw new OldVersion();
  sessionStorage.setItem(wantedVersion, version);
  window.location.reload();
  // Until the page is gone, there is nothing to say.
  await new Promise(() => {});
}
