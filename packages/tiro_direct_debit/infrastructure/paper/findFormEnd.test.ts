// @vitest-environment happy-dom

import type { JsonValue } from 'sarvo_http';
import { type Begun, BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import { LegalLogTrackingBlocToken } from 'tiro_tracking';
import { expect, test, vi } from 'vitest';
import { findFormEnd, noteFirst } from './findFormEnd.ts';
import { paperMandateRepository } from './paperMandateRepository.ts';

// Each row gives the lender's answer before the upload and the end expected after it. With 'N',
// `send` sees no earlier picture and calls `noteFirst`; the upload turns the answer to 'Y', so
// `findFormEnd` finds both the note and a picture and returns 'done'. With 'Y', nothing is noted,
// and a picture alone proves nothing about this form.
test.each([
  ['a first form', 'N', 'done'],
  ['a later one, as the first is there anyway', 'Y', undefined],
])('whose app closed while it sent %s is in the legal log if the lender has it', async (_, before, end) => {
  let isScanMandateUploaded = before;
  const { di } = testServices(({ method, path }) => {
    // The app closes before it hears of it.
    if (method === 'POST') isScanMandateUploaded = 'Y';
    const body: JsonValue = path.endsWith('ddmStatus')
      ? { isScanMandateUploaded }
      : { ddmDetails: [{ contractNumber: '65' }] };
    return { status: 200, headers: { 'content-type': 'application/json' }, body };
  });
  const log = vi.fn();
  const store = testBegunStore();
  di.registerSingleton(BegunStoreToken, store);
  di.registerSingleton(LegalLogTrackingBlocToken, { add: log } as never);
  di.registerSingleton(ICurrentUserRepository, { userId: async () => 'Lan' } as ICurrentUserRepository);
  const order = { kind: 'mandate form', subject: '65', shownAt: 0, mayGoOn: async () => true } as const;
  const begun = (await store.begin(order)) as Begun;
  // Looks the entry up anew by its mark, so that a note made while sending is read back from the
  // store.
  const kept = async () => (await store.find(({ mark }) => mark === begun.mark)) as Begun;

  // Nothing is noted yet, so the end stays open whatever the lender has.
  expect(await findFormEnd(di, await kept())).toBeUndefined();
  await paperMandateRepository(di).send('65', 'AAAA', () => noteFirst(di, begun));
  expect(await findFormEnd(di, await kept())).toBe(end);
  // `findFormEnd` doesn't wait for `recordMandate`, so the log may be written after it has
  // returned.
  await settled();
  expect(log).toHaveBeenCalledTimes(end ? 1 : 0);
});
