/*
 * Plays the check step with a faked back-end and a faked navigator, and looks at which screens it
 * opens and which events it dispatches. `check` mounts the view within a journey; each pushed
 * screen is written down and closes at once with the value that `answers` holds for its name.
 * `checkAgain` mounts a new view on the same entry, as when the form comes round to the step
 * again.
 */
import { act } from '@testing-library/react';
import { useState } from 'react';
import { Subject } from 'rxjs';
import { type PackageScreen, SarvoNavigator, type ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { useSubscription } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { VnLoanSignatureApi } from 'selfcareapi';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import { expect, test, vi } from 'vitest';
import { LoanSignatureCheck } from '../../domain/check/LoanSignatureCheck.ts';
import { LoanSignatureCheckView } from './LoanSignatureCheckView.tsx';

const papers = 'PosCheckScreen';
const consent = 'EServiceDetailsScreen';
const loopError = 'EServiceLoopErrorScreen';

/** `answers`: what the screens close with. */
async function check(econsentCheckV2: () => Promise<unknown>, answers: object) {
  const opened: string[] = [];
  const pushTyped = async ({ screen }: PackageScreen) => {
    opened.push(screen);
    return new Map(Object.entries(answers)).get(screen);
  };
  // A screen without an entry in `answers` resolves to undefined, which stands for a customer who
  // left it.
  vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockImplementation(pushTyped as never);
  const dispatch = vi.fn();
  const register = (locator: ServiceLocator) => {
    locator.registerSingleton(VnLoanSignatureApi, { econsentCheckV2 } as never);
    locator.registerSingleton(IFeatureFlagRepository, {} as never);
  };
  const steps = new Subject<number>();
  // A new `key` makes React throw the old view away and mount another, while the surrounding entry
  // stays. So the count of tries outlives the view.
  function Steps() {
    const [step, setStep] = useState(0);
    useSubscription(steps, setStep);
    return <LoanSignatureCheckView key={step} element={new LoanSignatureCheck()} dispatch={dispatch} />;
  }
  await openScreen(
    <JourneyFrame journey={testJourney()}>
      <Steps />
    </JourneyFrame>,
    { register },
  );
  return {
    opened,
    events: () => dispatch.mock.calls.map(([event]) => event.case),
    checkAgain: () => act(async () => steps.next(1)),
  };
}

/**
 * A 204 without a body is how the back-end says that the consent is already there.
 */
const consented = async () => ({ status: 204 });
const offline = async () => {
  throw new TypeError('offline');
};

// The last two columns are the screens opened and the events dispatched. True from the task gives
// changeValue and continue, false gives continue alone, and undefined gives nothing.
test.each([
  [
    'who has consented goes on to the papers',
    consented,
    { [papers]: true },
    [papers],
    ['changeValue', 'continue'],
  ],
  ['nobody passes for consenting without a connection', offline, {}, [consent], []],
  ['after the consent come the papers', offline, { [consent]: true }, [consent, papers], []],
  [
    'where the back-end went on, no papers are asked for',
    offline,
    { [consent]: false },
    [consent],
    ['continue'],
  ],
])('%s', async (_, reply, answers, screens, events) => {
  const checked = await check(reply, answers);
  expect([checked.opened, checked.events()]).toEqual([screens, events]);
});

// The first round counts one try, so the second opens the loop error before anything else. Only
// true leads from there to the papers again.
test.each([
  ['wants to try again', true, [papers, loopError, papers]],
  ['has had enough', undefined, [papers, loopError]],
])(
  'nobody is sent round in circles: who is checked once more is asked, and %s',
  async (_, again, screens) => {
    const { opened, checkAgain } = await check(consented, { [papers]: true, [loopError]: again });
    await checkAgain();
    expect(opened).toEqual(screens);
  },
);

// The first view still waits for its reply when the second takes over and opens the papers. The
// late 204 must not open them another time, so one `papers` is expected and not two.
test('nobody who went home before the back-end answered is called back', async () => {
  const first = Promise.withResolvers<unknown>();
  const replies = [first.promise, consented()];
  const { opened, checkAgain } = await check(async () => replies.shift(), { [papers]: true });
  await checkAgain();
  await act(async () => first.resolve({ status: 204 }));
  expect(opened).toEqual([papers]);
});
