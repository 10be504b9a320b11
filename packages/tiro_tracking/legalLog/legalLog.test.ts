/*
 * Follows a legal step up to the request body. Most tests send an event through the real bloc and
 * its mapping, with fake look-ups and a spy as the repository; the last one runs the real
 * repository against a fake back-end. `open` builds a new bloc each time, and its `session`
 * decides who is signed in at each reading.
 */
import { ok } from 'neverthrow';
import { CurrentUser, initMarketFormats, parseDateTime } from 'sarvo_shared_core';
import { LegalLogsApi } from 'selfcareapi/legalLogs';
import { testServices } from 'tiro_api/testing';
import { vietnam } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { LegalLogTrackingBloc } from './LegalLogTrackingBloc.ts';
import { LegalLogTrackingEvent } from './LegalLogTrackingEvent.ts';
import { type LegalLogRepository, legalLogRepository } from './legalLogRepository.ts';

initMarketFormats(vietnam.shared);

function open(ipAddress = '10.0.0.1') {
  const saveLegalLog = vi.fn<LegalLogRepository['saveLegalLog']>(async () => {});
  const user = CurrentUser({
    id: 'u-1',
    nickname: 'Nam',
    phoneNumber: '09',
    email: 'nam@test',
    signOnState: 'client',
  });
  // Held in an object so that a test can change the user while a record is under way: `getUser`
  // reads it anew on each call.
  const session = { user };
  const getPosition = vi.fn(async () => null);
  const bloc = new LegalLogTrackingBloc({
    location: { getPosition },
    imeis: { getImeis: async () => ['1', '2'] },
    ipAddresses: {
      async getIpAddress() {
        // Stands for a look-up that fails; the record must be saved all the same.
        if (ipAddress === 'unreachable') throw new Error(ipAddress);
        return ipAddress;
      },
    },
    platform: { getDeviceId: async () => 'phone-1' },
    currentUser: { getUser: async () => ok(session.user) },
    repository: { saveLegalLog },
  });
  const record = async (event: LegalLogTrackingEvent) => {
    // Handlers go on after `add` returns, so the count before it tells when this event's own save
    // has come.
    const count = saveLegalLog.mock.calls.length;
    bloc.add(event);
    await vi.waitFor(() => expect(saveLegalLog).toHaveBeenCalledTimes(count + 1));
    const { type, category, attributes = [], ...origin } = saveLegalLog.mock.lastCall?.[0] ?? {};
    // Type and category come first, so attribute number n, counted from 0, is at n + 2. A missing
    // value shows as the text "undefined", which proves that its attribute was still sent.
    return { told: [type, category, ...attributes.map((it) => `${it.type}=${it.value}`)], origin };
  };
  return { record, bloc, session, getPosition, saveLegalLog };
}

const { trackFullUserLogin, trackOnDemandCuidPairing, trackLumarLoanDrawdown, trackLumarBankConfirmation } =
  LegalLogTrackingEvent;

test.each([
  [
    trackFullUserLogin({ secondIdValue: 'x', secondIdType: 'pan', verifiedMobileNumber: '09' }),
    ['signIn', 'signInSignUpJourney', 'verifiedMobileNumber=09', 'secondIdType=PAN', 'secondIdValue=x'],
  ],
  [
    trackOnDemandCuidPairing({ secondIdType: 'dateOfBirth' }),
    [
      'signUp',
      'signInSignUpJourney',
      'secondIdType=VindarSecondIdType.dateOfBirth',
      'secondIdValue=undefined',
    ],
  ],
  [
    trackLumarBankConfirmation({ bankName: 'ACB' }),
    [
      'lumarConfirmationOfbankDetails',
      'loanOrigination',
      'submissionDate=undefined',
      'bankName=ACB',
      'accountNumber=undefined',
      'consentDrawDownTnc=Y',
      'drawDownConsentVersion=v1',
      'mobileNumber=09',
      'emailID=nam@test',
      'journeyType=lumar',
    ],
  ],
])('%s is recorded with its attributes in order', async (event, expected) => {
  expect((await open().record(event)).told).toEqual(expected);
});

test('a customer without a full name is recorded by nickname', async () => {
  const { told } = await open().record(trackLumarLoanDrawdown({ loanContractNo: '5' }));
  // Places 2 to 4 are the first three attributes. The test user has no full name, so the nickname
  // "Nam" fills `customerName`.
  expect(told.slice(2, 5)).toEqual(['loanContractNo=5', 'customerId=u-1', 'customerName=Nam']);
});

test.each([
  ['the next customer', 'client', 0],
  ['a guest', 'anonymous', 1],
] as const)('what a customer agreed to is not recorded for %s', async (_, signOnState, count) => {
  const { bloc, session, getPosition, saveLegalLog } = open();
  // Holds the position back while the first reading of the customer, started in the same step,
  // already has u-1. Once it resolves, the second reading finds u-2.
  const slow = Promise.withResolvers<null>();
  getPosition.mockReturnValue(slow.promise);
  bloc.add(trackLumarLoanDrawdown({ loanContractNo: '5' }));
  await vi.waitFor(() => expect(getPosition).toHaveBeenCalled());
  session.user = CurrentUser({ id: 'u-2', signOnState });
  slow.resolve(null);
  // A save that must not happen cannot be waited for, so the handler gets 20 ms to finish.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(saveLegalLog).toHaveBeenCalledTimes(count);
});

test('what a customer agreed to is not recorded of a guest, once they have signed out', async () => {
  const { record, bloc, session } = open();
  session.user = CurrentUser({ id: 'u-2', signOnState: 'anonymous' });
  bloc.add(trackLumarBankConfirmation({ bankName: 'ACB' }));
  // Follows the guest's bank confirmation as a marker: the wait expects a single save in all, and
  // it has to be this one.
  expect((await record(trackFullUserLogin({}))).told[0]).toBe('signIn');
});

test('a direct debit has all its attributes, with or without values', async () => {
  const { told } = await open().record(
    LegalLogTrackingEvent.trackDirectDebit('directDebitSuccess', { authenticationMode: 'Debit Card' }),
  );
  // 18 is type and category plus the 16 listed attributes. `authenticationMode` is number 14 of
  // them, counted from 0, and so at 2 + 14 = 16.
  expect([told.length, told[0], told[16]]).toEqual([
    18,
    'directDebitSuccess',
    'authenticationMode=Debit Card',
  ]);
});

test.each([
  ['10.0.0.1', '10.0.0.1'],
  ['none', undefined],
  ['unreachable', undefined],
])('where the address service is %s, the record has the address %s', async (answer, ipAddress) => {
  const { origin } = await open(answer).record(trackFullUserLogin({}));
  // The position look-up answers null, hence the zeros. "none" has no dot and "unreachable"
  // throws, and either way only the address is missing.
  expect(origin).toMatchObject({
    location: { latitude: 0, longitude: 0 },
    imeiCode: '[1, 2]',
    deviceId: 'phone-1',
    ipAddress,
  });
});

test('legal events are sent without the word "and"', async () => {
  const bodies: unknown[] = [];
  // Keeps each request body and answers with success, so that the real API client can run.
  const { di, logger } = testServices(({ body }) => {
    bodies.push(body);
    return { status: 200 };
  });
  await legalLogRepository(di.get(LegalLogsApi), logger).saveLegalLog({
    type: 'signIn',
    category: 'signInSignUpJourney',
    dateTime: parseDateTime('2026-05-01T10:20:30'),
    attributes: [{ type: 'consentName', value: 'Android AND Web' }, { type: 'secondIdType' }],
    location: { latitude: 0, longitude: 0 },
    deviceId: 'phone-1',
  });
  // The body arrives wrapped in `value`. The capital "AND" is replaced too, while "Android" keeps
  // its first letters.
  expect(bodies[0]).toMatchObject({
    value: {
      eventType: 'signIn',
      eventAtributes: [
        { attributeType: 'consentName', value: 'Android & Web' },
        { attributeType: 'secondIdType' },
      ],
      deviceId: 'phone-1',
      location: { latitude: 0, longitude: 0 },
    },
  });
});
