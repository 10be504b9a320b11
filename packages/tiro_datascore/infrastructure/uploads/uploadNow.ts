import { ChainHttpClient, fetchTransport, type HttpClient } from 'sarvo_http';
import { hosts } from 'tiro_config';
import type { ScoringUpload } from '../../domain/IScoringDevice.ts';
import { sendScoringData, uploadPaths } from './sendScoringData.ts';

/** Nothing of the app is needed, for it also runs while the app is not there. */
const ownClient = (): HttpClient =>
  new ChainHttpClient({ baseUrl: hosts.apiBaseUrl, headers: {}, timeouts: {} }, fetchTransport());

export async function uploadNow(upload: ScoringUpload): Promise<void> {
  const answer = await sendScoringData(ownClient(), uploadPaths.current, upload);
  if (answer === '') throw new Error('The back-end has not taken the data');
}
