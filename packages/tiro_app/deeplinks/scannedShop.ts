/*
 * Trades the `code` of a link for coordinates and stores them. The first request answers with a
 * redirect whose location carries an encrypted message, and the second has that message decoded. A
 * step that yields nothing ends the run before the write, so an earlier place stays stored.
 */
import { KubStorageProvider } from 'kub_storage';
import { attempt } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { IdDeeplinkDecodeApi, IdDeeplinkExpandApi } from 'selfcareapi/deeplinkQr';
import { DeeplinkCoordsStorage } from 'tiro_loan_origination_unified/links';
import type { Open } from './DeeplinkContext.ts';

/** "…/gps?code=…", behind a shop's QR code. The next loan application tells where it was scanned. */
export const scannedShop: Open = async ({ core: { di }, link }) => {
  const code = link.query('code');
  if (!code) return;
  await attempt(
    async () => {
      // Only the back-end can read it, in two steps.
      const { httpCode, headers } = await di.get(IdDeeplinkExpandApi).deeplinkQrExpandV1({ code });
      const location = Number(httpCode) === 302 ? locationIn(headers) : undefined;
      // Takes all that follows the first 'code=', further '&' and '=' included, so nothing may be
      // cut off at the next parameter.
      const encryptedMessage = /code=(.*)$/s.exec(location ?? '')?.[1];
      if (encryptedMessage === undefined) return;
      const { jsonData } = await di
        .get(IdDeeplinkDecodeApi)
        .deeplinkQrDecodeV1({ body: { encryptedMessage } });
      const { deeplinkLatitude: latitude, deeplinkLongitude: longitude } = jsonData ?? {};
      // Both or neither: half a place is not stored.
      if (latitude === undefined || longitude === undefined) return;
      await new DeeplinkCoordsStorage(di.get(KubStorageProvider)).setCoords(latitude, longitude);
    },
    { unexpected: undefined, logger: di.get(Logger), message: 'A QR code could not be read' },
  );
};

/** Header names have no letter case. */
function locationIn(headers: unknown): string | undefined {
  // If several spellings of the name occur, the last one counts.
  const location = Object.entries(headers ?? {}).findLast(([name]) => name.toLowerCase() === 'location')?.[1];
  return typeof location === 'string' ? location : undefined;
}
