/*
 * Runs the contract and consent repositories, and `GivenSignature` beneath the former, against a
 * back-end that gives one fixed reply or fails to connect. The first tests need nothing but `open`
 * and look at the order of documents, the paths called and the failures that replies turn into.
 * The later ones use `openContract`, which adds a fake clock, a store that several tabs share and
 * a lender who can note the signature at a chosen moment. They count the calls made, since a
 * contract must not be sent for signing again while its signature may still stand.
 */
import { TestDisk } from 'kub_storage/testing';
import { err, ok } from 'neverthrow';
import { HttpError, type HttpResponse } from 'sarvo_http';
import { testBegunStore } from 'sarvo_shared/testing';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { eServiceRepository } from './consent/eServiceRepository.ts';
import { eContractRepository } from './signing/eContractRepository.ts';
import { GivenSignature } from './signing/GivenSignature.ts';

// `openContract` fakes the clock, which would otherwise stay fake for the tests after it.
afterEach(() => void vi.useRealTimers());

type Reply = Partial<Pick<HttpResponse, 'status' | 'headers' | 'body'>>;

const isUnsigned = async () => false;
const picture = 'data:image/png;base64,iVBORw0KGgo=';

/**
 * With 'offline' each request fails to connect. Otherwise the first `failures` requests do, and
 * those after them get `reply`.
 */
function open(reply: Reply | 'offline', flags: TestFlags = {}, failures = 0) {
  let left = failures;
  const { di, backEnd } = testServices((request) => {
    // `left` is compared before it is lowered: with `failures` at 1, the first request finds 1 and
    // throws, the second finds 0 and is answered.
    if (reply === 'offline' || left-- > 0) throw new HttpError('connection', request);
    return reply;
  });
  di.registerSingleton(IFeatureFlagRepository, testFlags(flags).repository);
  return {
    contract: eContractRepository(di),
    consent: eServiceRepository(di),
    // Computed at each call, so a test can ask again after more requests. The common prefix is cut
    // off to keep the expected paths short.
    paths: () => backEnd.mock.calls.map(([{ path }]) => path.replace('/vn-loan-signature/', '')),
    backEnd,
  };
}

// The reply names the customer's own document first, so the expected order can't come from the
// reply itself. The first path, that of the list, is sliced off. The id 'a/b' has to arrive as
// 'a%2Fb', or its slash would split the path.
test('the terms come before the documents that are made for the customer', async () => {
  const body = {
    contractualDocuments: [{ type: 'CONTRACT', printoutExternalId: 'a/b' }],
    templates: [{ templateId: 'terms', type: 'GTC', version: '1' }],
  };
  const { contract, paths } = open({ body });
  const documents = (await contract.getSignatureDocuments('1'))._unsafeUnwrap();
  expect(documents.map(({ id }) => id)).toEqual(['terms', 'a/b']);
  for (const document of documents) await contract.getDocument(document);
  expect(paths().slice(1)).toEqual(['v1/templates/content/terms', 'v1/documents/a%2Fb/content']);
});

// After the reply come the failures expected of the list, of a document and of the consent check,
// in that order. The same 204 is `unexpected`, `notReady` and `alreadySigned` by turns, so the
// three can't share one table of statuses.
test.each<[Reply | 'offline', string, string, string]>([
  [{ status: 202 }, 'notReady', 'unexpected', 'unexpected'],
  [{ status: 204 }, 'unexpected', 'notReady', 'alreadySigned'],
  [{ status: 500 }, 'unexpected', 'unexpected', 'unexpected'],
  ['offline', 'unexpected', 'unexpected', 'unexpected'],
])('after %j, nobody takes something for read or signed', async (reply, list, document, check) => {
  const { contract, consent } = open(reply);
  const replies = [
    await contract.getSignatureDocuments('1'),
    await contract.getDocument({ documentType: 'document', id: '1' }),
    await consent.getCheck('1'),
  ];
  expect(replies.map((it) => it._unsafeUnwrapErr().case)).toEqual([list, document, check]);
});

// EFORM_FPT is second in the reply and comes out first, while ADS and OTHER keep their order
// behind it.
test('the sheet for electronic services is the first to be consented to', async () => {
  const templates = ['ADS', 'EFORM_FPT', 'OTHER'].map((type) => ({ templateId: type, type, version: '1' }));
  const documents = await open({ body: { templates } }).consent.getCheck('1');
  expect(documents._unsafeUnwrap().map(({ id }) => id)).toEqual(['EFORM_FPT', 'ADS', 'OTHER']);
});

// One failure is set up for three requests. The first fails, so no code has been sent and the
// second goes to the same path. That one succeeds, which makes the third a `regenerate`. The flag
// changes the path and the kind of body of the first request only.
test.each([
  [{}, 'v2/econsent/sign-request', 'json'],
  [{ us_55792_eservice_waf: '' }, 'v3/econsent/sign-request', 'multipart'],
])(
  'with the flags %j, a signature by hand goes to %s, until a code has been sent',
  async (flags, first, kind) => {
    const { consent, paths, backEnd } = open({ body: {} }, flags, 1);
    const codes = consent.codes(picture, isUnsigned);
    for (let times = 0; times < 3; times++) await codes.generateOtp();
    expect(paths()).toEqual([first, first, 'v2/econsent/regenerate']);
    expect(backEnd.mock.calls[0]?.[0].body?.kind).toBe(kind);
  },
);

// `toMatchObject` compares just the fields named here. A 409 is told apart by the `message` in its
// body, so the bare string 'OTP_EXPIRED' ends as `unexpected`. Whatever the failure, `hasSigned`
// has to be false afterwards.
test.each<[Reply | 'offline', object]>([
  [
    { status: 409, body: { message: 'OTP_INCORRECT' } },
    { case: 'invalid', response: { remainingAttempts: 3 } },
  ],
  [
    { status: 409, body: { message: 'OTP_BLOCKED' } },
    // Another one can be had at once.
    { case: 'invalid', response: { remainingAttempts: 0, lockedUntil: undefined } },
  ],
  [
    { status: 409, body: { message: 'OTP_EXPIRED' } },
    { case: 'otpExpired', response: { lockedUntil: undefined } },
  ],
  [{ status: 409, body: 'OTP_EXPIRED' }, { case: 'unexpected' }],
  [{ status: 404 }, { case: 'notFound' }],
  [{ status: 422 }, { case: 'clientError' }],
  [{ status: 500 }, { case: 'unexpected' }],
  [{ status: 503 }, { case: 'noConnection' }],
])('the answer %j to a code signs nothing', async (reply, failure) => {
  const codes = open(reply).consent.codes(picture, isUnsigned);
  const answer = await codes.validateOtpCode({ code: '123456' });
  expect(answer._unsafeUnwrapErr()).toMatchObject(failure);
  expect(await codes.hasSigned()).toBe(false);
});

// The check is deliberately not awaited: `hasSigned` is asked while the answer is still on its
// way, and has to say true from the moment a code is handed in.
test('who leaves while their code is checked has signed all the same, but not who typed none', async () => {
  const codes = open({ body: {} }).consent.codes(picture, isUnsigned);
  expect(await codes.hasSigned()).toBe(false);
  void codes.validateOtpCode({ code: '123456' });
  expect(await codes.hasSigned()).toBe(true);
});

// The request fails, yet `isSigned` says true, and that outweighs the lost answer.
test('whoever signed has signed, though the answer to their code was lost', async () => {
  const codes = open('offline').consent.codes(picture, async () => true);
  expect((await codes.validateOtpCode({ code: '123456' })).isOk()).toBe(true);
});

/** One contract, whose code is typed in any tab. The lender may say that he has `noted` the signature. */
function openContract(reply: Reply | 'offline') {
  // The clock has to be fake before the first signature, whose waiting would otherwise take real
  // seconds and minutes.
  vi.useFakeTimers();
  const { contract, paths } = open(reply);
  // All tabs share this one store. It is the only thing through which a second `GivenSignature`
  // can learn of the first.
  const store = testBegunStore();
  const lender = { hasNoted: false };
  const followReading = vi.fn();
  // Makes a new `GivenSignature` each time, as another tab or a reopened page would, so nothing is
  // carried over in the object itself.
  const inTab = () =>
    new GivenSignature(
      { store, tell: () => () => {}, isThere: () => true, followReading },
      { applicationCode: '1', name: 'Signature: 1', isStepSeen: () => true },
    );
  /** Gives what the page with the code says, and after how many seconds. */
  const sign = async () => {
    const start = Date.now();
    const codes = contract.codes('1', inTab(), async () => lender.hasNoted);
    const answer = codes.validateOtpCode({ code: '123456' });
    // Time moves on by a second at a time until the check has ended, so the clock stops close to
    // the moment of the answer.
    while (codes.isChecking) await vi.advanceTimersByTimeAsync(1000);
    const end = (await answer).match(
      () => 'signed',
      (failure) => failure.case,
    );
    // Rounds down to whole tens, so that a second or two of polling doesn't matter: 23 seconds
    // count as 20.
    return [end, Math.floor((Date.now() - start) / 10_000) * 10];
  };
  const isWaiting = async () => (await inTab().find()) !== undefined;
  return { sign, isWaiting, lender, inTab, followReading, calls: () => paths().length };
}

// The number is how long the customer waits. A 500 or 503 is reported at once, while after a 504
// or a lost connection the signature may have arrived, so some 20 seconds pass before
// `unanswered`.
test.each<[Reply | 'offline', string, number]>([
  [{ status: 500 }, 'unexpected', 0],
  [{ status: 503 }, 'noConnection', 0],
  [{ status: 503, headers: { 'content-type': 'text/html' }, body: '<html>' }, 'noConnection', 0],
  [{ status: 504 }, 'unanswered', 20],
  ['offline', 'unanswered', 20],
])(
  'after %j, the customer reads so where they typed the code, and can sign anew',
  async (reply, end, seconds) => {
    const { sign, isWaiting, lender, calls, followReading } = openContract(reply);
    // The second round shows that the failure left nothing behind: the call count rises to 2, so
    // the new code did reach the back-end.
    for (const times of [1, 2]) {
      expect([await sign(), await isWaiting(), calls()]).toEqual([[end, seconds], false, times]);
      expect(followReading).toHaveBeenCalledTimes(times);
    }
    // He had got the first one after all, and gets no other.
    lender.hasNoted = true;
    // Now the lender is found to have the signature before anything is sent, which is why the
    // count stays at 2.
    expect([await sign(), calls()]).toEqual([['signed', 0], 2]);
  },
);

test('a signature whose answer got lost is given, once the lender has noted it', async () => {
  const { sign, lender, calls } = openContract('offline');
  // This timer runs on the fake clock, so it fires while `sign` moves the time on, 10 seconds into
  // the wait.
  setTimeout(() => {
    lender.hasNoted = true;
  }, 10_000);
  expect([await sign(), calls()]).toEqual([['signed', 10], 1]);
});

test('who closes the app while their code is checked waits for the lender a while, and can sign anew', async () => {
  const { inTab, isWaiting } = openContract({ body: {} });
  // A call that never settles stands for the app that was closed during the check. The signature
  // is still awaited after one minute and given up by the second.
  void inTab().give(
    () => new Promise<never>(() => {}),
    async () => false,
  );
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await isWaiting()).toBe(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await isWaiting()).toBe(false);
});

// A refusal frees the contract, so both tries are sent. A signature that was taken holds it: the
// second tab hears 'signed' too, with the count still at 1, until `end('done')` lets go.
test('a contract is signed once, whichever tab tries again, until the lender asks for another signature', async () => {
  const refused = openContract({ status: 409, body: { message: 'OTP_INCORRECT' } });
  for (const times of [1, 2]) {
    expect([await refused.sign(), refused.calls()]).toEqual([['invalid', 0], times]);
    expect(await refused.isWaiting()).toBe(false);
  }
  const taken = openContract({ body: {} });
  for (let tab = 0; tab < 2; tab++) expect(await taken.sign()).toEqual(['signed', 0]);
  expect([await taken.isWaiting(), taken.calls()]).toEqual([true, 1]);
  await taken.inTab().end('done');
  expect(await taken.isWaiting()).toBe(false);
});

// After 61 minutes the signature is no longer awaited, and a new one is sent as call 2. After
// another 61 the lender has noted it, so the third try succeeds without a call.
test('a signature that the lender took and never completed can be given anew, unless he has it after all', async () => {
  const { sign, isWaiting, calls, lender } = openContract({ body: {} });
  await sign();
  await vi.advanceTimersByTimeAsync(61 * 60_000);
  expect(await isWaiting()).toBe(false);
  expect([await sign(), calls(), await isWaiting()]).toEqual([['signed', 0], 2, true]);
  await vi.advanceTimersByTimeAsync(61 * 60_000);
  lender.hasNoted = true;
  expect([await sign(), calls()]).toEqual([['signed', 0], 2]);
});

// Both signatures lie in one store under different names. Ending the second must leave the first
// in place.
test('who has signed one contract can sign the next, and is not taken to have signed it', async () => {
  const store = testBegunStore();
  const signatureOf = (applicationCode: string) =>
    new GivenSignature(
      { store, tell: () => () => {}, isThere: () => true, followReading: () => {} },
      { applicationCode, name: `Signature: ${applicationCode}`, isStepSeen: () => true },
    );
  const call = vi.fn(async () => ok(undefined));
  await signatureOf('1').give(call, isUnsigned);
  expect(await signatureOf('2').find()).toBeUndefined();
  await signatureOf('2').give(call, isUnsigned);
  expect(call).toHaveBeenCalledTimes(2);
  // Of the first, the lender has yet to hear.
  await signatureOf('2').end('done');
  expect(await signatureOf('1').find()).toBeDefined();
});

// The store asks for the customer's name each time, so changing `customer` is what signing out and
// in amounts to. It changes while the second `give` waits for the lender: no second call may
// follow, and Lan must find her entry again, marked `isLost`.
test('who signs out while the lender is asked about their first signature still hears what became of it', async () => {
  let customer = 'Lan';
  const store = testBegunStore(new TestDisk(), () => customer);
  const signature = new GivenSignature(
    { store, tell: () => () => {}, isThere: () => true, followReading: () => {} },
    { applicationCode: '1', name: 'Signature: 1', isStepSeen: () => true },
  );
  const call = vi.fn(async () => err({ case: 'unanswered' as const }));
  await signature.give(call, isUnsigned);
  await signature.give(call, async () => {
    customer = 'Nam';
    return false;
  });
  customer = 'Lan';
  expect([call.mock.calls.length, await store.findAll(() => true)]).toMatchObject([1, [{ isLost: true }]]);
});
