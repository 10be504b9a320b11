/*
 * Runs DataScoreBloc against a stubbed back-end, storage and scoring, and checks which step it
 * ends in and whether scoring was started. Each test builds its own set through openConsent,
 * changes single answers, and sends events through tell. The recurring rule is that
 * lookAfterConsent runs after a stored or newly saved consent, and not after a refusal, a failure
 * or a missing text.
 */
import { err, ok } from 'neverthrow';
import { settled } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { DataScoreFailure } from '../domain/failures.ts';
import { DataScoreBloc, DataScoreEvent } from './DataScoreBloc.ts';

const failure = err(DataScoreFailure.unexpected());

function openConsent() {
  const device = { isFirstStart: false };
  const consent = { code: 'GENERAL', locale: 'vi', oneTimeConsent: true, content: '<p>Please</p>' };
  const backEnd = {
    isConsentMissing: vi.fn(async () => ok(true)),
    getTemplate: vi.fn(async (eventCode: string) => ok({ id: '1', eventCode })),
    getConsent: vi.fn(async (_code: string) => ok(consent)),
    postConsent: vi.fn(async (_entryPoint: string) => ok({})),
  };
  const lookAfterConsent = vi.fn(async () => {});
  // With loadNotice undefined, the bloc has to fetch the text through getTemplate and getConsent,
  // whose failures are tested below.
  const bloc = new DataScoreBloc(
    { eventCode: 'REGULAR', requestType: 'homepage' },
    {
      repository: backEnd as never,
      storage: {
        isFirstStart: async () => device.isFirstStart,
        completeLegalConsent: async () => {
          device.isFirstStart = false;
        },
      },
      scoring: { lookAfterConsent },
      loadNotice: undefined,
      trackShown: vi.fn(),
    },
  );
  // Adds the events back to back without waiting between them, so that a second tap arrives while
  // the first is still being handled. The step is read once everything has settled.
  const tell = async (...events: readonly DataScoreEvent[]) => {
    for (const event of events) bloc.add(event);
    await settled();
    return bloc.state.step;
  };
  return { device, backEnd, lookAfterConsent, bloc, tell };
}

const { init, checkBoxConsent, agreeClicked } = DataScoreEvent;

test('nothing is collected before the customer has agreed, and a double tap agrees once', async () => {
  const { backEnd, lookAfterConsent, bloc, tell } = openConsent();
  expect(await tell(init())).toBe('asking');
  expect(bloc.state.consent).toBe('<p>Please</p>');
  expect(backEnd.getConsent).toHaveBeenCalledWith('GENERAL');
  // The box is not ticked yet, so agreeClicked returns early and the step stays at asking.
  expect(await tell(agreeClicked())).toBe('asking');
  expect(lookAfterConsent).not.toHaveBeenCalled();
  // The second agreeClicked comes while the first is pending and is ignored, which leaves one
  // postConsent call.
  expect(await tell(checkBoxConsent(true), agreeClicked(), agreeClicked())).toBe('finished');
  expect(backEnd.postConsent.mock.calls).toEqual([['1st Logged In']]);
  expect(lookAfterConsent.mock.calls).toEqual([['REGULAR', 'homepage']]);
});

test('who has agreed before is not asked again', async () => {
  const { backEnd, lookAfterConsent, tell } = openConsent();
  backEnd.isConsentMissing.mockResolvedValue(ok(false));
  expect(await tell(init())).toBe('finished');
  expect(lookAfterConsent).toHaveBeenCalledOnce();
});

test('on a new device everybody is asked', async () => {
  const { device, backEnd, tell } = openConsent();
  device.isFirstStart = true;
  // The back-end reports a consent, but a first start counts as missing before the back-end is
  // even asked.
  backEnd.isConsentMissing.mockResolvedValue(ok(false));
  expect(await tell(init())).toBe('asking');
});

test('an answer that did not arrive allows nothing, and holds nobody up', async () => {
  const { backEnd, lookAfterConsent, tell } = openConsent();
  // An error result still leads to finished, but isOk() is false, so scoring is not started.
  backEnd.postConsent.mockResolvedValue(failure as never);
  expect(await tell(init(), checkBoxConsent(true), agreeClicked())).toBe('finished');
  expect(lookAfterConsent).not.toHaveBeenCalled();
});

// The last row is a successful answer without content: it fails like the errors do, since there is
// nothing to show.
test.each([
  ['isConsentMissing', failure],
  ['getTemplate', failure],
  ['getConsent', failure],
  ['getConsent', ok({ content: undefined })],
] as const)('without a text to agree to (%s), the customer can try again', async (call, answer) => {
  const { backEnd, lookAfterConsent, tell } = openConsent();
  // Spoils one answer only; the second init gets the default again and so reaches asking.
  backEnd[call].mockResolvedValueOnce(answer as never);
  expect(await tell(init())).toBe('failed');
  expect(lookAfterConsent).not.toHaveBeenCalled();
  expect(await tell(init())).toBe('asking');
});
