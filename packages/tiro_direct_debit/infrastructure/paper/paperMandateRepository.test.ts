/*
 * Checks how `send` judges an upload whose reply is a 502, by comparing what the lender says
 * before and after it.
 */
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { paperMandateRepository } from './paperMandateRepository.ts';

test.each([
  ['a first picture whose reply got lost', ['N', 'Y'], true],
  ['a second one that never arrived, as the refused first one is there', ['Y', 'Y'], false],
  ['a first one that never arrived', ['N', 'N'], false],
])('%s is told as what it is', async (_, told, isSent) => {
  // Each status request takes the next answer from `told`. ['N', 'Y'] counts as sent; with 'Y'
  // first, `send` doesn't ask again.
  const { di } = testServices(({ method }) => {
    if (method === 'POST') return { status: 502, body: null };
    return {
      status: 200,
      headers: { 'content-type': 'application/json' },
      body: { isScanMandateUploaded: told.shift() ?? '' },
    };
  });
  expect((await paperMandateRepository(di).send('65', 'AAAA')).isOk()).toBe(isSent);
});
