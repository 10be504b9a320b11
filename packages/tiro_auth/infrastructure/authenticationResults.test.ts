import { expect, test } from 'vitest';
import { toAuthenticateBosResult, toIdentifyBosResult, toSecondIdTypes } from './authenticationResults.ts';

test('second identifiers are offered in a fixed order', () => {
  expect(toSecondIdTypes({ email: true, lan: true, pan: false })).toEqual(['loanAccount', 'email']);
});

test('one good outcome outweighs the bad ones, and none at all is a failure', () => {
  expect([
    toIdentifyBosResult({ bosResult: { existingNotUpdated: true, canceled: true } }),
    toIdentifyBosResult({ bosResult: { canceled: true } }),
    toIdentifyBosResult({}),
  ]).toEqual(['success', 'failed', undefined]);
  expect([
    toAuthenticateBosResult({ bosResult: { approvedNotUpdated: true, rejected: true } }),
    toAuthenticateBosResult({ bosResult: { rejected: true } }),
    toAuthenticateBosResult({ bosResult: {} }),
    toAuthenticateBosResult({}),
  ]).toEqual(['approved', 'notApproved', 'failed', undefined]);
});
