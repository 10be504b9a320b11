/*
 * Checks in a table which parts of a pending action reach its link: the metadata, the id or
 * neither.
 */
import type { PendingActionType } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { deeplinkUrl } from './deeplinkUrl.ts';

const metadata = { ApplicationCode: 'A1', ProductType: 'CL' };

test.each<[PendingActionType, Record<string, string> | undefined, string]>([
  ['signContract', metadata, 'signContract?ApplicationCode=A1&ProductType=CL'],
  [
    'signContract',
    { ApplicationCode: 'A&1/2', ProductType: '' },
    'signContract?ApplicationCode=A%261%2F2&ProductType=',
  ],
  ['signContract', {}, 'signContract'],
  ['loanPending', undefined, 'loanPending'],
  ['transactionSignature', metadata, 'transactionSignature/42'],
  ['takeSelfie', metadata, 'takeSelfie'],
])('%s with %o opens %s', (type, data, path) => {
  // Every row has the id "42", but it shows up only in the link of "transactionSignature".
  const action = { id: '42', type, metadata: data };
  expect(deeplinkUrl('https://a.example/', action)).toBe(`https://a.example/${path}`);
});
