/*
 * Exercises DeviceScoring with stubbed services and a recording logger, checking what is
 * collected, what is sent and under whose name. All tests start from setUp, whose session object
 * stands for the signed-in customer and is read afresh by the token and user stubs. Tests change
 * that object in the middle of a run to imitate a sign-out or a change of customer. The rest cover
 * missing consent, failing steps and switched-off flags.
 */
import { err, ok } from 'neverthrow';
import { AuthTokens } from 'sarvo_auth';
import { recordingLogger, type TestFlags, testFlags } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { CredolabFailure, DataScoreFailure } from '../domain/failures.ts';
import type { IScoringDevice } from '../domain/IScoringDevice.ts';
import { DeviceScoring } from './DeviceScoring.ts';

const failure = err(DataScoreFailure.unexpected());

/**
 * The default switches on us51471_run_datascore, without which nothing would be collected; a test
 * that passes {} has both flags off.
 */
function setUp(flags: TestFlags = { us51471_run_datascore: '' }) {
  // Shared and mutable on purpose of the tests: assigning userId or accessToken here changes what
  // currentUser and tokens answer from then on.
  const session = { userId: 'Lan', accessToken: 'old' as string | undefined };
  // The template has one item, so the error about empty permissions is not logged and the log
  // tests can expect exactly one line.
  const repository = {
    isConsentMissing: vi.fn(async () => ok(false)),
    getTemplate: vi.fn(async (eventCode: string) =>
      ok({ id: '1', eventCode, items: [{ name: 'calendar' }] }),
    ),
  };
  const device = {
    getRequiredPermissions: vi.fn(async () => ['android.permission.READ_CALENDAR']),
    askForPermissions: vi.fn(async () => {}),
    collect: vi.fn(async () => 'data'),
    send: vi.fn<IScoringDevice['send']>(async () => {}),
  };
  const credolab = {
    executeCredolab: vi.fn(async () => err(CredolabFailure.notFound())),
    executeIovation: vi.fn(async () => err(CredolabFailure.notFound())),
  };
  const identity = {
    refreshToken: vi.fn(async () => {
      // A session without a token stays without one, so refreshing does not sign anybody in again.
      if (session.accessToken) session.accessToken = 'new';
      return ok(undefined);
    }),
  };
  const setLastCheck = vi.fn(async () => {});
  const logger = recordingLogger();
  const scoring = new DeviceScoring({
    repository: repository as never,
    storage: { setLastCheck },
    device,
    credolab,
    identity,
    tokens: { getTokens: async () => AuthTokens(session) },
    currentUser: { isInsider: async () => false, userId: async () => session.userId },
    flags: testFlags(flags).repository,
    logger,
  });
  return { session, identity, repository, device, credolab, setLastCheck, logger, scoring };
}

// An error answer must count as a missing consent, so both rows expect the same silence.
test.each([
  ['missing', ok(true)],
  ['unknown', failure],
])('a loan application looks at no device while the consent is %s', async (_, answer) => {
  const { repository, device, credolab, scoring } = setUp();
  repository.isConsentMissing.mockResolvedValue(answer as never);
  await scoring.look('0BOD');
  expect(credolab.executeIovation).not.toHaveBeenCalled();
  expect(device.askForPermissions).not.toHaveBeenCalled();
  expect(device.collect).not.toHaveBeenCalled();
});

test('what is collected goes out with the token that holds by then', async () => {
  const { device, credolab, setLastCheck, scoring } = setUp();
  await scoring.look('0BOD');
  expect(credolab.executeIovation).toHaveBeenCalledOnce();
  // The session began with the token 'old'. Seeing 'new' here proves that the refresh comes before
  // the token is read.
  expect(device.send.mock.calls).toEqual([[{ accessToken: 'new', isInsider: false, data: 'data' }]]);
  // The event code is 0BOD, and the last check is noted for REGULAR alone.
  expect(setLastCheck).not.toHaveBeenCalled();
  expect(credolab.executeCredolab).not.toHaveBeenCalled();
  await scoring.lookAfterConsent('REGULAR', 'homepage');
  expect(setLastCheck).toHaveBeenCalledOnce();
  expect(credolab.executeCredolab).toHaveBeenCalledOnce();
});

test('nothing goes out after the customer has signed out', async () => {
  const { session, identity, device, scoring } = setUp();
  // The customer changes during the refresh. The guest does have a token, so it is the comparison
  // of user ids that stops the sending.
  identity.refreshToken.mockImplementationOnce(async () => {
    Object.assign(session, { userId: 'a guest', accessToken: "a guest's" });
    return ok(undefined);
  });
  await scoring.look('0BOD');
  // Now the user id stays the same throughout and the missing token is what stops it.
  session.accessToken = undefined;
  await scoring.look('0BOD');
  expect(device.send).not.toHaveBeenCalled();
});

test('what one customer has allowed is neither collected nor sent for the next', async () => {
  const { session, repository, device, credolab, scoring } = setUp();
  device.collect.mockImplementationOnce(async () => {
    session.userId = 'Nam';
    return 'data';
  });
  // Both calls note Lan as their customer before either collects. The first is in collect when Nam
  // takes over, so it neither sends nor runs Credolab; the second finds Nam when its turn comes
  // and does nothing, hence the single getTemplate call.
  await Promise.all([scoring.lookAfterConsent('REGULAR', 'homepage'), scoring.look('0BOD')]);
  expect(device.send).not.toHaveBeenCalled();
  expect(credolab.executeCredolab).not.toHaveBeenCalled();
  expect(repository.getTemplate).toHaveBeenCalledOnce();
});

test('what needs no permission is collected when asking for it fails', async () => {
  const { device, scoring } = setUp();
  device.askForPermissions.mockRejectedValue(new Error('No dialog'));
  await scoring.look('0BOD');
  expect(device.send).toHaveBeenCalledOnce();
});

// Each row pairs the failing step with the log level and message expected for it. That look()
// resolves at all shows that the error was swallowed.
test.each([
  ['collect', 'e: Error Fetch Data'],
  ['getRequiredPermissions', 'wtf: Unexpected error when getPermissions'],
  ['send', 'wtf: Unexpected error when triggerWorkManager'],
] as const)('what fails (%s) is logged by its name and disturbs nobody', async (step, sentence) => {
  const { device, logger, scoring } = setUp();
  device[step].mockRejectedValue(new Error('Broken'));
  await scoring.look('0BOD');
  expect(logger.lines).toEqual([`${sentence} Error: Broken`]);
});

test('where nothing is to be collected, the back-end is not even asked for the consent', async () => {
  const { repository, scoring } = setUp({});
  await scoring.look('0BOD');
  expect(repository.isConsentMissing).not.toHaveBeenCalled();
});
