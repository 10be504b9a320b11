import { registerTaskAsync, unregisterTaskAsync } from 'expo-background-task';
import { File, Paths } from 'expo-file-system';
import { deleteFile } from 'kub_platform/scratchFile';
import { KubSecureStorage } from 'kub_storage';
import { inTurn } from 'sarvo_bloc';
import { HttpError } from 'sarvo_http';
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import type { ScoringUpload } from '../../domain/IScoringDevice.ts';
import { uploadNow } from './uploadNow.ts';
import { uploadTask } from './uploadTask.ts';

const name = 'datascore';
const fileOfUpload = () => new File(Paths.document, name);
/** The app and the system may both be at it: what one has sent must not take with it what the other keeps. */
const oneByOne = inTurn();
/** Aborted as the customer signs out. */
let session = new AbortController();

/** Keeps it encrypted, in place of an older one, and has the system send it once there is a connection. */
export function keepUpload(upload: ScoringUpload): Promise<void> {
  const { signal } = session;
  return oneByOne(() => keep(upload, signal));
}

/** Uses nothing of the app, which may not be there. What fails is tried again by the system. */
export const sendKeptUpload = (): Promise<void> => oneByOne(send);

/** The customer signs out: what is under way ends. The system's next try finds nothing, and is the last. */
export function forgetUpload(): Promise<void> {
  session.abort('signed out');
  session = new AbortController();
  return deleteFile(fileOfUpload().uri);
}

async function keep(upload: ScoringUpload, signal: AbortSignal): Promise<void> {
  const cipher = await new KubSecureStorage().cipher();
  const file = fileOfUpload();
  await file.write(toBase64(await cipher.encrypt(JSON.stringify(upload), name)));
  if (signal.aborted) return deleteFile(file.uri);
  // The shortest time that the system allows, in minutes.
  await registerTaskAsync(uploadTask, { minimumInterval: 15 });
}

async function send(): Promise<void> {
  const { signal } = session;
  const file = fileOfUpload();
  if (file.exists) {
    const cipher = await new KubSecureStorage().cipher();
    const sealed = fromBase64(await file.text());
    const upload = JSON.parse(await cipher.decrypt(sealed, name));
    await uploadNow(upload, signal).catch(giveUpIfTooLate);
    await deleteFile(file.uri);
  }
  await unregisterTaskAsync(uploadTask);
}

/** The token that it was kept with is over, and nobody can renew it. */
function giveUpIfTooLate(error: unknown): void {
  if (!(error instanceof HttpError && error.status === 401)) throw error;
}
