// @vitest-environment happy-dom

import type { JsonValue } from 'sarvo_http';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import { LegalLogTrackingBlocToken } from 'tiro_tracking';
import { expect, test, vi } from 'vitest';
import { findMandateEnd, findNews } from './begunMandates.ts';

const headers = { 'content-type': 'application/json' };

test('what the customer agreed to after they had turned back is news once, and goes to the legal log', async () => {
  // Each request reads this anew, so changing it later stands for the bank's answer coming in.
  let status = 'waiting';
  const { di } = testServices(({ path }) => {
    const latest = { eMandateId: 'm1', status, authenticationMode: 'SI-NB', vendor: 'V' };
    // Without ddmDetails, findMandateEnd would find no mandate and nothing would reach the log.
    const body: JsonValue = path.endsWith('e-mandate') ? latest : { ddmDetails: [{ contractNumber: '65' }] };
    return { status: 200, headers, body };
  });
  const log = vi.fn();
  const store = testBegunStore();
  di.registerSingleton(BegunStoreToken, store);
  di.registerSingleton(LegalLogTrackingBlocToken, { add: log } as never);
  di.registerSingleton(ICurrentUserRepository, { userId: async () => 'Lan' } as ICurrentUserRepository);
  const begins = {
    kind: 'direct debit',
    subject: '65',
    name: 'Mandate',
    shownAt: 0,
    mayGoOn: async () => true,
  } as const;
  const begun = await store.begin(begins);
  if (!begun) throw new Error('Nothing has begun');

  // While the lender still waits, findMandateEnd gives no end, so nothing is told yet.
  expect(await findNews(di, '65')).toBeUndefined();
  status = 'submitted';
  expect(await findMandateEnd(di, begun)).toBe('done');
  // findMandateEnd does not wait for recordMandate, so the log may be written after it has
  // answered.
  await settled();
  expect(log).toHaveBeenCalledOnce();
  await store.end(begun, 'done');
  // The store knows the end now, so findNews does not call findMandateEnd again, which would log a
  // second time.
  expect(await findNews(di, '65')).toMatchObject({ vendor: 'V' });
  await store.read(begun);
  // Having both an end and a reading, it is no longer found.
  expect(await findNews(di, '65')).toBeUndefined();
  expect(log).toHaveBeenCalledOnce();
});
