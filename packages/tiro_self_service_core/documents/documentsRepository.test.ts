/*
 * Checks against a faked back-end that an empty download becomes `noContent` and a filled one a
 * PDF.
 */
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { loanCalls } from '../products/loans/loanCalls.ts';
import { documentsRepository } from './documentsRepository.ts';

test('a document that is still being made is known as such, so that it can be asked for again', async () => {
  // Each request takes the next reply: first no bytes, then a single one, which is enough to count
  // as a document.
  const replies = [new Uint8Array(), new Uint8Array([37])];
  const { di } = testServices(() => ({ body: replies.shift() }));
  const documents = documentsRepository(di, async () => loanCalls(di));
  const download = () => documents.downloadContractualDocument('1', { dmsId: 'a', revision: 1 });
  expect((await download())._unsafeUnwrapErr().case).toBe('noContent');
  expect((await download())._unsafeUnwrap().bytes).toEqual(new Uint8Array([37]));
});
