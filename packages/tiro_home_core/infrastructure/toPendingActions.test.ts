/*
 * Checks how replies become pending actions: the type and icon of loans, and what happens to
 * unknown types and empty metadata.
 */
import { recordingLogger } from 'sarvo_shared_core/testing';
import { PendingActionsListResponse } from 'selfcareapi/pendingActions';
import { expect, test } from 'vitest';
import { toPendingActions } from './toPendingActions.ts';

/**
 * Shared by the whole file. The last test expects exactly one line, so the cases before it must
 * log nothing.
 */
const logger = recordingLogger();

const read = (...items: object[]) => toPendingActions(PendingActionsListResponse.fromJson({ items }), logger);

test.each([
  ['scoring', 'offerScoring', false],
  ['selection', 'loanPending', true],
  [null, 'loanPending', true],
  ['accountVerification', 'loanPending', false],
])('a pending loan that waits for %s is shown as %s', (dataLoanPending, type, hasIcon) => {
  const [action] = read({ id: '1', type: 'loanPending', dataLoanPending });
  expect([action?.type, action?.icon !== undefined]).toEqual([type, hasIcon]);
});

// The null `ProductType` must leave no key behind, and the unknown type must cost one log line but
// not the second action.
test('a pending action that the app does not know hides no other', () => {
  const metadata = { ApplicationCode: 'A7', ProductType: null };
  const actions = read({ id: '1', type: 'unknown' }, { id: '2', type: 'signContract', metadata });
  expect(actions).toEqual([{ id: '2', type: 'signContract', metadata: { ApplicationCode: 'A7' } }]);
  expect(logger.lines).toEqual([expect.stringContaining('"type" is missing or unknown')]);
});
