/*
 * Taps the reminder and checks where that leads and which labels the click is tracked with. The
 * section runs with the real bloc, on a repository made for the test.
 */
import { screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { NEVER, of } from 'rxjs';
import { PendingActionsBloc, PendingActionsBlocToken } from 'sarvo_shared';
import { CurrentUser, type PendingActionModel } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IDeeplinkService } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { PendingActionsSection } from './PendingActionsSection.tsx';

const application: PendingActionModel = { id: '1', type: 'loanApplication' };

// The last column tells how often the action itself is opened. The list is expected the other way
// round: for 1 it is pushed 1 - 1 = 0 times, for 0 once.
test.each([
  ['one action opens it', [application], ['pending_Action', 'lets_start'], 1],
  ['several leads to their list', [application, { ...application, id: '2' }], ['pending_Action'], 0],
] as const)('a tap on %s, and analytics hear of no other', async (_, items, labels, opened) => {
  const open = vi.fn();
  let sent: ReturnType<typeof recordTracking> = [];
  const navigator = await openScreen(<PendingActionsSection isPinned={false} />, {
    register: (locator) => {
      sent = recordTracking(locator);
      locator.registerSingleton(IDeeplinkService, {
        prepare: async () => {},
      } as Partial<IDeeplinkService> as IDeeplinkService);
      // The repository answers with the items of the row, and its opening never emits anything.
      locator.registerSingleton(
        PendingActionsBlocToken,
        new PendingActionsBloc({
          repository: { load: async () => ok(items), open, opening: NEVER },
          users: of(CurrentUser({ id: 'Lan', signOnState: 'client' })),
        }),
      );
    },
  });
  // Pushes are counted here, not carried out.
  const list = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByRole('button'));
  // Other tracked events are left aside. All clicks are compared, so one too many fails the test
  // as well.
  const clicks = sent.filter(({ properties }) => properties.action === 'click');
  expect(clicks.map(({ properties }) => properties.label1)).toEqual(labels);
  expect([open.mock.calls.length, list.mock.calls.length]).toEqual([opened, 1 - opened]);
});
