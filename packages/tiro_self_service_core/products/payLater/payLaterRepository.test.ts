/*
 * Runs the pay-later repository over HTTP against a sandbox server, as a signed-in user. The
 * account comes first, then its history in pages, its authorizations and an account number that
 * fails.
 */
import { createSandbox } from 'sandbox';
import { createSignedInApp } from 'sarvo_auth/testing';
import { afterAll, expect, test } from 'vitest';
import { payLaterRepository } from './payLaterRepository.ts';

const { url, close } = await createSandbox().listen();
afterAll(close);

test('a pay-later account and its history can be read, part by part', async () => {
  const { locator } = await createSignedInApp({ url: `${url}/`, username: 'lan.trinh03' });
  const { getAccount, getTransactions, getAuthorizations } = payLaterRepository(locator);
  const accountNumber = '6300022100321';
  const account = (await getAccount(accountNumber))._unsafeUnwrap();
  expect(account).toMatchObject({ contractStatus: 'active', isBlocked: false, firstName: 'Lan' });

  // A page size of 1 forces paging: each read hands over the last item of the page before.
  const read = async (last?: Parameters<typeof getTransactions>[1]) =>
    (await getTransactions(accountNumber, { pageSize: 1, ...last }))._unsafeUnwrap();
  const first = await read();
  const second = await read({ last: first.items[0] });
  const end = await read({ last: second.items[0] });
  // The end shows only as an empty page. The second page holds the last transaction and still says
  // that more may follow.
  expect([first, second, end].map(({ items, isLast }) => [items.length, isLast])).toEqual([
    [1, false],
    [1, false],
    [0, true],
  ]);
  expect(first.items).not.toEqual(second.items);
  expect((await getAuthorizations(accountNumber))._unsafeUnwrap().items).toEqual([]);
  // The failure arrives as an error value; a rejected promise would fail the test at the `await`.
  expect((await getAccount('6300022100999')).isErr()).toBe(true);
});
