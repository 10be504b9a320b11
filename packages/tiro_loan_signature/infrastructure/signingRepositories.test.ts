import { HttpError, type HttpResponse } from 'sarvo_http';
import { testBegunStore } from 'sarvo_shared/testing';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import { testServices } from 'tiro_api/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { eServiceRepository } from './consent/eServiceRepository.ts';
import { eContractRepository } from './signing/eContractRepository.ts';
import { GivenSignature } from './signing/GivenSignature.ts';

afterEach(() => void vi.useRealTimers());

type Reply = Partial<Pick<HttpResponse, 'status' | 'body'>>;

const isUnsigned = async () => false;
const picture = 'data:image/png;base64,iVBORw0KGgo=';

function open(reply: Reply | 'offline', flags: TestFlags = {}, failures = 0) {
  let left = failures;
  const { di, backEnd } = testServices((request) => {
    if (reply === 'offline' || left-- > 0) throw new HttpError('connection', request);
    return reply;
  });
  di.registerSingleton(IFeatureFlagRepository, testFlags(flags).repository);
  return {
    contract: eContractRepository(di),
    consent: eServiceRepository(di),
    paths: () => backEnd.mock.calls.map(([{ path }]) => path.replace('/vn-loan-signature/', '')),
    backEnd,
  };
}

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

test('the sheet for electronic services is the first to be consented to', async () => {
  const templates = ['ADS', 'EFORM_FPT', 'OTHER'].map((type) => ({ templateId: type, type, version: '1' }));
  const documents = await open({ body: { templates } }).consent.getCheck('1');
  expect(documents._unsafeUnwrap().map(({ id }) => id)).toEqual(['EFORM_FPT', 'ADS', 'OTHER']);
});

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
  [{ status: 503 }, { case: 'noConnection' }],
  ['offline', { case: 'noConnection' }],
])('the answer %j to a code signs nothing', async (reply, failure) => {
  const codes = open(reply).consent.codes(picture, isUnsigned);
  const answer = await codes.validateOtpCode({ code: '123456' });
  expect(answer._unsafeUnwrapErr()).toMatchObject(failure);
  expect(await codes.hasSigned()).toBe(false);
});

test('who leaves while their code is checked has signed all the same, but not who typed none', async () => {
  const codes = open({ body: {} }).consent.codes(picture, isUnsigned);
  expect(await codes.hasSigned()).toBe(false);
  void codes.validateOtpCode({ code: '123456' });
  expect(await codes.hasSigned()).toBe(true);
});

test('whoever signed has signed, though the answer to their code was lost', async () => {
  const codes = open('offline').consent.codes(picture, async () => true);
  expect((await codes.validateOtpCode({ code: '123456' })).isOk()).toBe(true);
});

test.each<[string, Reply | 'offline', number]>([
  ['refused', { status: 409, body: { message: 'OTP_INCORRECT' } }, 2],
  ['taken', { body: {} }, 1],
  ['never answered', 'offline', 1],
])('a contract whose code was %s is signed once, whichever tab tries again', async (_, reply, calls) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const { contract, paths } = open(reply);
  const store = testBegunStore();
  const inTab = () =>
    new GivenSignature(
      { store, tell: () => () => {}, isThere: () => true },
      { applicationCode: '1', name: 'Signature: 1' },
    );
  const signInTab = async () => {
    const signature = inTab();
    const answer = await contract.codes('1', signature, isUnsigned).validateOtpCode({ code: '123456' });
    return [answer.isOk(), (await signature.find()) !== undefined];
  };
  const isGiven = calls === 1;
  for (let tab = 0; tab < 2; tab++) expect(await signInTab()).toEqual([isGiven, isGiven]);
  expect(paths()).toHaveLength(calls);

  // What the lender has heard nothing of by then can't have reached him.
  vi.setSystemTime(Date.now() + 6 * 60_000);
  expect((await inTab().find()) !== undefined).toBe(isGiven && reply !== 'offline');
  // Once he has noticed, he may ask for another.
  await inTab().end();
  expect(await inTab().find()).toBeUndefined();
});
