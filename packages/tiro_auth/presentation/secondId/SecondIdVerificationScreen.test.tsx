/*
 * Tests the shared verification step through a small journey of its own, built with secondIdScreen
 * and a mocked post. The tests cover which field appears for which allowed kinds, how typed values
 * are kept and tidied, when a format error shows, and which dialog follows a failure. They share
 * the mock and the open helper, while the container is filled anew for each opening.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { UserSecondIdType } from 'identityapi/common';
import { err, ok, type Result } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { secondIdScreen } from './SecondIdVerificationScreen.tsx';

/**
 * Succeeds unless a test queues another answer. It is shared by the whole module, so a test that
 * changes it should do so for one call only.
 */
const post = vi.fn<() => Promise<Result<string, UserVerificationFailure>>>(async () => ok('proven'));
/**
 * Only the moment 'entered' has an event, so the length of the recorded list counts entries and
 * nothing else.
 */
const draw = secondIdScreen({
  post,
  onSuccess: () => {},
  events: { entered: ['login2ndIdSecondIdEnter'] },
});

/**
 * Resolves to the list of tracked events. It is handed out before the test types anything and
 * still shows later events, so hold on to the list itself and not to a copy.
 */
async function open(allowed2ndIds: readonly UserSecondIdType[]) {
  const environment = { config: { tiroIdentity: { emailRegex: /@/ } } };
  // Recording can start only inside register, where the container is at hand, hence the variable
  // out here.
  let sent: ReturnType<typeof recordTracking> = [];
  await openScreen(draw({ allowed2ndIds, sessionId: '7', prefilledInfo: { username: 'mai' } }), {
    register: (di) => {
      di.registerSingleton(IEnvironmentConfigRepository, environment as IEnvironmentConfigRepository);
      di.registerSingleton(RegistrationLegalLogData, {});
      sent = recordTracking(di);
    },
  });
  return sent;
}

// 'none' is not a typed kind and is left out when there is another: ['none', 'loanAccount'] leaves
// loanAccount alone, which is chosen at once. With ['none'] nothing typed remains, so 'none'
// itself is the first choice and gives a checkbox.
test.each<[readonly UserSecondIdType[], string]>([
  [['loanAccount'], 'textbox'],
  [['none', 'loanAccount'], 'textbox'],
  [['none'], 'checkbox'],
])('whoever may prove one thing, of %j, is asked for it at once', async (allowed2ndIds, field) => {
  await open(allowed2ndIds);
  expect(screen.getByRole(field)).toBeTruthy();
  expect(screen.queryByRole('radio')).toBeNull();
});

// Each kind keeps its own value: the PAN field starts empty, and going back to the loan account
// brings its number back. Choosing that kind again does not count as a second entry.
test('whoever looks at another proof finds what they typed for the first, which counts as entered once', async () => {
  const sent = await open(['loanAccount', 'pan']);
  const [loan, pan] = screen.getAllByRole('radio') as [HTMLElement, HTMLElement];
  await tap(loan);
  await act(
    async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value: '3402210045' } }),
  );
  await tap(pan);
  expect(screen.getByRole('textbox')).toHaveProperty('value', '');
  await tap(loan);
  expect(screen.getByRole('textbox')).toHaveProperty('value', '3402210045');
  expect(sent).toHaveLength(1);
});

// With a single allowed kind its field is there without a choice. Spaces go from the idCard
// number, dots from the ktp number, and a PAN also gets capital letters.
test.each<[UserSecondIdType, string, string]>([
  ['idCard', '079 188 000 003', '079188000003'],
  ['ktp', '3171.0101.0190.0001', '3171010101900001'],
  ['pan', 'abcpe 1234 f', 'ABCPE1234F'],
])('a number of the kind %s is whole when it is pasted as it is printed', async (kind, printed, number) => {
  await open([kind]);
  const field = screen.getByRole('textbox');
  await act(async () => void fireEvent.change(field, { target: { value: printed } }));
  expect(field).toHaveProperty('value', number);
});

test('who mistypes a PAN reads so with its last letter, while the keyboard is still open', async () => {
  await open(['pan']);
  const field = screen.getByRole('textbox');
  // Each call replaces the whole value of the field, as a change event does, and does not add to
  // it.
  const type = (value: string) => act(async () => void fireEvent.change(field, { target: { value } }));
  const { secondIdVerificaitonPanIncorrectFormat: error } = L10nTiroAuth;
  // The field gets focus and no blur follows, so the error must come from typing alone.
  await act(async () => void fireEvent.focus(field));
  // Nine characters with a wrong fourth letter are still unfinished and show no error. The tenth
  // completes the number and brings the error; with P as the fourth letter it goes away again.
  await type('ABCXE1234');
  expect(screen.queryByText(error)).toBeNull();
  await type('ABCXE1234F');
  screen.getByText(error);
  await type('ABCPE1234F');
  expect(screen.queryByText(error)).toBeNull();
});

test('who proves who they are while the lender is busy does not read that their details are wrong', async () => {
  // Holds for the next call only, after which post succeeds again. explainSecondIdFailure turns
  // this failure into the dialog 'errorOnOurSide' and not into the one for a wrong answer.
  post.mockResolvedValueOnce(err(Failure('sessionStartsRateExceeded')));
  await open(['loanAccount']);
  await act(
    async () => void fireEvent.change(screen.getByRole('textbox'), { target: { value: '3402210045' } }),
  );
  await tap(screen.getByTestId('__2ndIdConfirmButton__'));
  expect(screen.getByRole('dialog', { name: L10nTiroAuth.errorOnOurSide })).toBeTruthy();
});
