import { ChainHttpClient, fetchTransport, type HttpClient } from 'sarvo_http';
import { hosts } from 'tiro_config';
import type { ScoringUpload } from '../../domain/IScoringDevice.ts';
import { sendScoringData, uploadPaths } from './sendScoringData.ts';

/** A connection that hangs would hold up whatever is collected next. */
const timeouts = { connect: 30_000, receive: 30_000, send: 120_000 };

/** Nothing of the app is needed, for it also runs while the app is not there. */
const ownClient = (): HttpClient =>
  new ChainHttpClient({ baseUrl: hosts.apiBaseUrl, headers: {}, timeouts }, fetchTransport());

export async function uploadNow(upload: ScoringUpload, signal?: AbortSignal): Promise<void> {
  const answer = await sendScoringData(ownClient(), uploadPaths.current, upload, signal);
  if (answer === '') throw new Error('The back-end has not taken the data');
}
