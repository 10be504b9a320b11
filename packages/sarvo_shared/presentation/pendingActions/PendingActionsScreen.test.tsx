/*
 * Opens the screen with a real bloc and a real tracking service over a stubbed repository and
 * recorded events, then checks what the customer reads and what analytics receive. `openList`
 * builds this setup for each test and returns the repository, the navigator and a function that
 * takes the events sent so far. The tests follow one signature from view to leaving, read the
 * texts of the plain list, and retry after a failed load.
 */
import { screen } from '@testing-library/react';
import { err, ok } from 'neverthrow';
import { NEVER, of } from 'rxjs';
import { Messages } from 'sarvo_l10n';
import {
  CurrentUser,
  type INewPendingActionsRepository,
  type PendingActionModel,
  PendingActionsFailure,
  SarvoTrackingService,
  SarvoTrackingServiceToken,
} from 'sarvo_shared_core';
import { recordingEvents } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import {
  PendingActionsBloc,
  PendingActionsBlocToken,
} from '../../application/pendingActions/PendingActionsBloc.ts';
import { PendingActionsScreen } from './PendingActionsScreen.tsx';

// The expected texts and button names are in English, so the locale has to be set before a screen
// is rendered.
beforeAll(() => Messages.setLocale('en_VN'));

/**
 * By default `load` answers with the very items the screen is given; a test passes its own to let
 * loading fail.
 */
async function openList(
  items: readonly PendingActionModel[],
  listLayout = false,
  load = vi.fn<INewPendingActionsRepository['load']>(async () => ok(items)),
) {
  const { events, sent } = recordingEvents();
  // `open` only records its calls, and `opening` never emits, so nothing comes back to the bloc
  // after a tap.
  const repository: INewPendingActionsRepository = { load, open: vi.fn(), opening: NEVER };
  const bloc = new PendingActionsBloc({
    repository,
    users: of(CurrentUser({ id: 'Lan', signOnState: 'client' })),
  });
  const navigator = await openScreen(<PendingActionsScreen items={items} listLayout={listLayout} />, {
    isSecond: true,
    register: (locator) => {
      locator.registerSingleton(PendingActionsBlocToken, bloc);
      locator.registerSingleton(SarvoTrackingServiceToken, new SarvoTrackingService(events));
    },
  });
  // `splice(0)` empties the recording, so each call returns only what was sent since the one
  // before. An event reads as action, category and label, for example "click
  // loan_origination_pending_action back_button".
  const takeSent = () =>
    sent.splice(0).map(({ name, properties }) => `${properties.action} ${name} ${properties.label1}`);
  return { repository, navigator, sent: takeSent };
}

test('a single signature is counted as such when it is shown, tapped and left', async () => {
  const signature: PendingActionModel = { id: '1', type: 'transactionSignature' };
  const { repository, navigator, sent } = await openList([signature]);
  const title = 'Pellor Card transaction signature';
  // The order is part of the check: the first four events come from `trackList`, the last from the
  // row itself. It holds because the screen reports the list in a layout effect.
  expect(sent()).toEqual([
    'view home_dashboard pending_Action',
    'view screen_view my_pending_action',
    'view screen_view loan_origination_pending_action',
    `view loan_origination_pending_action ${title}`,
    'view my_pending_actions standalone_signature',
  ]);
  await tap(screen.getByRole('button', { name: new RegExp(title) }));
  expect(repository.open).toHaveBeenCalledWith(signature);
  expect(sent()).toEqual([
    'click home_dashboard pending_Action',
    `click loan_origination_pending_action ${title}`,
    'click my_pending_actions standalone_signature',
  ]);
  // Going back must add one event and no more; the earlier ones were already taken by the calls
  // above.
  expect(navigator.maybePop()).toBe(true);
  expect(sent()).toEqual(['click loan_origination_pending_action back_button']);
});

test('a plain list says in one text what is to be done, and for which loan', async () => {
  const metadata = { ApplicationCode: 'A1' };
  const { sent } = await openList(
    [
      { id: '1', type: 'signContract', metadata },
      { id: '2', type: 'loanPending', dataLoanPending: 'accountVerification' },
      { id: '3', type: 'cuidPairing' },
    ],
    true,
  );
  // The rows are the last three buttons; taking them from the end skips whatever buttons come
  // before the list.
  const texts = screen.getAllByRole('button').map((row) => row.textContent);
  // The first two rows show the subtitle of their kind, while `cuidPairing` shows its title. Only
  // the first has a code, and `textContent` joins its two texts without a space.
  expect(texts.slice(-3)).toEqual([
    'Sign your loan application to continue.Loan number: A1',
    'Discover offers tailored just for you by verifying your account now.',
    'Can’t find your existing loans? Retrieve your account now.',
  ]);
  // With three actions `trackList` stops after its two general events. The filter drops the events
  // of the rows, whose category is "my_pending_actions"; the label "my_pending_action" lacks the
  // final s and stays.
  expect(sent().filter((event) => !event.includes('my_pending_actions'))).toHaveLength(2);
});

test('a list that fails to load is not called empty: the customer can try again', async () => {
  let isOffline = true;
  // The flag is read at each call, so the same mock fails at first and succeeds once the test has
  // flipped `isOffline`.
  const load = vi.fn<INewPendingActionsRepository['load']>(async () =>
    isOffline ? err(PendingActionsFailure.unexpected()) : ok([{ id: '1', type: 'takeSelfie' }]),
  );
  await openList([], false, load);
  isOffline = false;
  await tap(screen.getByRole('button', { name: 'Try Again' }));
  expect(screen.getByRole('button', { name: /selfie/i })).toBeTruthy();
});
