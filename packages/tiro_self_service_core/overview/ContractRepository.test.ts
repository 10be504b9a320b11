/*
 * Checks how the repository shares, renews and drops the customer's contracts, with a real
 * SalesApi over a fake client. A test lines up the replies in open, reads through numbers or
 * getContractInfo, and looks at what came back and often at how many requests were sent. The
 * contract numbers in the replies tell one request from the next. User and flag sit in mutable
 * holders, so a test can change them between two reads.
 */
import { HttpError, parseJson } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { CurrentUser } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { SalesApi } from 'selfcareapi/sales';
import { expect, test, vi } from 'vitest';
import { ContractRepository } from './ContractRepository.ts';

const overview = (...numbers: readonly string[]) =>
  JSON.stringify({
    loanContracts: numbers.map((contractNumber) => ({ contractNumber, loanType: 'cash' })),
    revolvingContracts: [{ accountNumber: 4200017, contractType: 'creditCard' }],
  });

/** A customer before a back-end that gives these replies, one after the other. */
function open(...replies: readonly (string | number)[]) {
  const waiting = [...replies];
  const { client, backEnd } = testClient(() => {
    // Once the replies have run out, further requests get a 500, so a request too many shows up as
    // a failure.
    const reply = waiting.shift() ?? 500;
    return typeof reply === 'string' ? { body: parseJson(reply) } : { status: reply };
  });
  const signedIn = { user: CurrentUser({ id: 'lan', signOnState: 'client' }) };
  // hasSold is declared further down. That works because the flag is read during a load and not in
  // the constructor.
  const repository = new ContractRepository({
    api: SalesApi.over(client),
    users: { getCurrentUser: async () => signedIn.user },
    flags: { isEnabledCached: () => hasSold.value },
    logger: recordingLogger(),
  });
  const hasSold = { value: false };
  const numbers = async (refresh = false) => {
    const details = await repository.getContractsOverviewDetails(refresh);
    return details.map(({ loanContracts }) => loanContracts.map(({ contractNumber }) => contractNumber));
  };
  return { repository, backEnd, signedIn, numbers, hasSold };
}

test('however many screens read the contracts, they are asked for once', async () => {
  const { repository, backEnd, numbers } = open(overview('1'), overview('2'));
  // Both reads start before a reply is there, which covers sharing a request under way; the read
  // further down covers a reply that has arrived.
  const all = await Promise.all([numbers(), repository.getContractInfo({})]);
  expect(all[0]._unsafeUnwrap()).toEqual(['1']);
  expect(all[1]._unsafeUnwrap().map(({ contractNumber }) => contractNumber)).toEqual(['1', '4200017']);
  await numbers();
  expect(backEnd).toHaveBeenCalledTimes(1);
});

test('who asks for new ones while others are under way gets new ones', async () => {
  const { numbers } = open(overview('1'), overview('2'));
  // The first read keeps the reply to its own request, though the second request has replaced it
  // as the known one.
  const [before, changed] = await Promise.all([numbers(), numbers(true)]);
  expect([before._unsafeUnwrap(), changed._unsafeUnwrap()]).toEqual([['1'], ['2']]);
});

test('sold loans are there once the flags of the customer are, however early the others were asked for', async () => {
  const { numbers, hasSold } = open(overview('1'), overview('1', 'sold'));
  await numbers();
  // The flag changes the status filter, and a reply loaded with the other filter does not count as
  // known.
  hasSold.value = true;
  expect((await numbers())._unsafeUnwrap()).toEqual(['1', 'sold']);
});

test('one customer never gets what was loaded for another', async () => {
  const { signedIn, backEnd, numbers } = open(overview('1'), overview('2'));
  await numbers();
  signedIn.user = CurrentUser({ id: 'nam', signOnState: 'client' });
  expect((await numbers())._unsafeUnwrap()).toEqual(['2']);
  // Someone merely registered is turned away before a request is made, hence two calls for three
  // customers.
  signedIn.user = CurrentUser({ id: 'mai', signOnState: 'registered' });
  expect((await numbers())._unsafeUnwrapErr().case).toBe('noContent');
  expect(backEnd).toHaveBeenCalledTimes(2);
});

test('a contract signed since is found after one more look', async () => {
  const { repository, backEnd } = open(overview('1'), overview('1', '2'), overview('1', '2'));
  const onRefreshed = vi.fn();
  repository.refreshed.subscribe(onRefreshed);
  await repository.getContractInfo({});
  expect(onRefreshed).not.toHaveBeenCalled();
  // Contract 2 is not in the first reply, so the repository looks once more and finds it. For
  // contract 3 the second look finds nothing either and ends the search, which makes 1 + 1 + 1
  // requests.
  expect((await repository.getContractInfo({ contractNumber: '2' }))._unsafeUnwrap()).toHaveLength(1);
  expect(onRefreshed, 'Open pages hear of it').toHaveBeenCalledOnce();
  expect((await repository.getContractInfo({ contractNumber: '3' }))._unsafeUnwrap()).toEqual([]);
  expect(backEnd).toHaveBeenCalledTimes(3);
});

test('without a connection, nobody hears that there are no contracts', async () => {
  const { repository, backEnd, numbers } = open();
  backEnd.mockImplementation(async (request) => {
    throw new HttpError('connection', request);
  });
  expect((await numbers())._unsafeUnwrapErr().case).toBe('unexpectedInstallmentFailure');
  // The lookup tries twice here, and the failure stays an error instead of turning into an empty
  // list.
  expect((await repository.getContractInfo({ contractNumber: '1' })).isErr()).toBe(true);
});

test.each([
  [204, undefined],
  [403, 'notRegistered'],
  [503, 'unexpectedInstallmentFailure'],
  ['{"loanContracts": 5}', 'unexpectedInstallmentFailure'],
])('a reply %s ends as %s, and the next reader asks again', async (reply, failure) => {
  const { backEnd, numbers } = open(reply, overview('1'));
  const details = await numbers();
  expect(details.isErr() ? details.error.case : undefined).toBe(failure);
  // A 204 counts as a successful, empty reply and is kept, so there is no second request to check.
  if (failure === undefined) return;
  expect((await numbers())._unsafeUnwrap()).toEqual(['1']);
  expect(backEnd).toHaveBeenCalledTimes(2);
});
