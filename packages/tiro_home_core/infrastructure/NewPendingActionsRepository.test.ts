/*
 * Checks which pending actions the repository lets through for given flags, and how a failed load
 * is reported. A helper builds the repository from a stubbed API call and a plain list of enabled
 * flags, so each case states its whole setup.
 */
import { HttpError, type HttpRequest, type HttpResponse } from 'sarvo_http';
import type { PendingActionModel } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import type { PendingActionsApi } from 'selfcareapi/pendingActions';
import { expect, test, vi } from 'vitest';
import { NewPendingActionsRepository } from './NewPendingActionsRepository.ts';

const logger = recordingLogger();
const signing = '43709_sign_contract_pending_action';

/**
 * The entry 'mandates' in the list sets the option hasMandates; the others are looked up as flags.
 */
function repository(on: readonly string[], pendingActionsGet: PendingActionsApi['pendingActionsGet']) {
  return new NewPendingActionsRepository({
    api: () => ({ pendingActionsGet }),
    flags: () => ({ isEnabledCached: (flag) => on.includes(flag) }),
    logger,
    hasMandates: on.includes('mandates'),
  });
}

const sign = (ProductType?: string): Omit<PendingActionModel, 'id'> => ({
  type: 'signContract',
  metadata: ProductType ? { ProductType } : {},
});

// Signing needs the general flag, and some products their own as well: CASHLOAN is hidden with the
// general one alone and shown with both, while payLater stays hidden with the flag for cash loans.
// For motorbike the general one is enough.
test.each([
  [{ type: 'takeSelfie' }, [], true],
  [{ type: 'setupDirectDebit' }, [], false],
  [{ type: 'setupDirectDebit' }, ['mandates'], true],
  [{ type: 'cuidPairing' }, [], false],
  [{ type: 'cuidPairing' }, ['us_60565_pair_cuid_later'], true],
  [sign(), [], false],
  [sign(), [signing], true],
  [sign('motorbike'), [signing], true],
  [sign('CASHLOAN'), [signing], false],
  [sign('CASHLOAN'), [signing, 'us_84161_cashloan_signature'], true],
  [sign('payLater'), [signing, 'us_84161_cashloan_signature'], false],
] as const)('%o with the flags %o is shown: %s', (action, flags, isShown) => {
  expect(repository(flags, vi.fn()).allowPendingActions({ id: '1', ...action })).toBe(isShown);
});

test('an expired session is told apart from what else goes wrong', async () => {
  const request = { method: 'GET', path: '/pending-actions', headers: {} } as HttpRequest;
  const refusal = new HttpError('response', request, { response: { status: 401 } as HttpResponse });
  // _unsafeUnwrapErr throws on a success, so a load that swallowed the error would fail the test
  // too.
  const failureAfter = async (error: Error) =>
    (await repository([], () => Promise.reject(error)).load())._unsafeUnwrapErr().case;
  expect(await failureAfter(refusal)).toBe('unauthorized');
  expect(await failureAfter(new TypeError('Unreadable'))).toBe('unexpected');
});
