/*
 * Runs the account check repository against a played back end. Each test gives withBackEnd a map
 * from request path to JSON reply, calls one method of the repository built on it, and unwraps the
 * result to compare it with plain values.
 */
import type { JsonValue } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { accountCheckRepository } from './accountCheckRepository.ts';

/**
 * A path that is not in the map is answered with 404, so a test makes a lookup fail by leaving its
 * path out.
 */
function withBackEnd(replies: Readonly<Record<string, JsonValue>>) {
  const { di } = testServices(({ path }) =>
    path in replies ? { body: replies[path] ?? null } : { status: 404 },
  );
  return accountCheckRepository(di);
}

const statements = {
  applicationCode: 'A1',
  contractCode: 'C1',
  validationMode: 'statement',
  consentVersion: '1',
} as const;

// The last two rows expect no page: one says isPerfios but brings only the other address, and the
// other has an address that parses but is neither http nor https. The first row also shows that
// yodleeParam is ignored when isPerfios is true.
test.each<[JsonValue, string?, (readonly string[])?, string?]>([
  [
    { isPerfios: true, perfiosUrl: 'https://one.example/a', yodleeParam: 'x=1', bankHosts: ['bank.example'] },
    'https://one.example/a',
    ['one.example', 'bank.example'],
    'PERFIOS',
  ],
  [
    { isPerfios: false, yodleeUrl: 'https://two.example/b', yodleeParam: 'x=1' },
    'https://two.example/b?x=1',
    ['two.example'],
    'yodlee',
  ],
  [{ isPerfios: true, yodleeUrl: 'https://two.example/b' }],
  [{ isPerfios: true, perfiosUrl: 'javascript:alert(1)' }],
])('the firm’s page of %j is %s', async (reply, url, ownHosts, partner) => {
  const { initWebView } = withBackEnd({ '/bank-account/analysis/A1': reply });
  const page = (await initWebView(statements, 'https://tiro.example/')).unwrapOr(undefined);
  // Without a url the whole expression is undefined, which is also what unwrapOr makes of a
  // failure.
  expect(page).toEqual(url && { url, ownHosts, partner });
});

test('an account that can not be read is missing data, not a verified one', async () => {
  const { getAnalysis } = withBackEnd({ '/bank-account/analysis/A1': { status: 'verified', account: {} } });
  expect((await getAnalysis('A1'))._unsafeUnwrap()).toEqual({ status: 'dataMissing' });
});

test('known accounts stand there with their branch, or without one that nobody knows', async () => {
  const account = (accountNumber: string | null, bankBranchCode: string) => ({
    bankCode: 'TARB',
    bankName: 'Tarang Bank',
    accountNumber,
    bankBranchCode,
  });
  // Three accounts go in and two come out. The one without a number is dropped, while the 404 for
  // TARB0000999 costs account 2 only its branch name.
  const { getAccounts } = withBackEnd({
    '/bank-account/accounts': {
      bankAccountInfoDtos: [account('1', 'TARB0000001'), account('2', 'TARB0000999'), account(null, '')],
    },
    '/v1/banks/TARB0000001/ifsc': { bank: { branchDetail: { name: 'Baner' } } },
  });
  const accounts = (await getAccounts())._unsafeUnwrap();
  expect(accounts.map((it) => [it.accountNumber, it.branchName])).toEqual([
    ['1', 'Baner'],
    ['2', undefined],
  ]);
});
