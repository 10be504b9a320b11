/*
 * Opens the second id screen of a signed-in customer with stub services in the container and
 * follows it from the session request to the drawn field. The stubbed getAllowedSecondIds supplies
 * the kinds, so the form appears only after that promise has resolved.
 */
import { screen } from '@testing-library/react';
import type { UserSecondIdType } from 'identityapi/common';
import { ok } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { expect, test } from 'vitest';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { ChangeSecondIdNonVindarScreen } from './secondIdSetScreens.tsx';

const open = (available2ndIds: readonly UserSecondIdType[]) =>
  openScreen(<ChangeSecondIdNonVindarScreen />, {
    register: (di) => {
      const environment = { config: { tiroIdentity: { emailRegex: /@/ } } };
      // The session id is arbitrary; what the test varies is the list of kinds. The stub has this
      // one method, which is why it is cast through unknown below.
      const identity = { getAllowedSecondIds: async () => ok({ sessionId: '7', available2ndIds }) };
      di.registerSingleton(IEnvironmentConfigRepository, environment as IEnvironmentConfigRepository);
      di.registerSingleton(IIdentityRepository, identity as unknown as IIdentityRepository);
      di.registerSingleton(RegistrationLegalLogData, {});
    },
  });

// getByText throws when nothing matches, so the two bare calls are assertions too: the subtitle
// has to change once the radio button is tapped.
test('customers are told to choose, and then what the one thing is for that they can give', async () => {
  await open(['idCard', 'none']);
  screen.getByText(L10nTiroAuth.secondIdVerificationMultipleAlternativSubtitle);
  await tap(screen.getByRole('radio', { name: L10nTiroAuth.secondIdentifierIdcardLabel }));
  screen.getByText(L10nTiroAuth.secondIdSetHeadingSubtitle);
  expect(screen.getByRole('textbox')).toBeTruthy();
});
