import { screen } from '@testing-library/react';
import type { UserSecondIdType } from 'identityapi/common';
import { ok } from 'neverthrow';
import { openScreen } from 'sarvo_ui_components/testing';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { expect, test } from 'vitest';
import { RegistrationLegalLogData } from '../../domain/RegistrationLegalLogData.ts';
import { secondIdScreen } from './SecondIdVerificationScreen.tsx';

const draw = secondIdScreen({ post: async () => ok('proven'), onSuccess: () => {}, events: {} });

test.each<[readonly UserSecondIdType[], string]>([
  [['loanAccount'], 'textbox'],
  [['none', 'loanAccount'], 'textbox'],
  [['none'], 'checkbox'],
])('whoever may prove one thing, of %j, is asked for it at once', async (allowed2ndIds, field) => {
  const environment = { config: { tiroIdentity: { emailRegex: /@/ } } };
  await openScreen(draw({ allowed2ndIds, sessionId: '7', prefilledInfo: { username: 'mai' } }), {
    register: (di) => {
      di.registerSingleton(IEnvironmentConfigRepository, environment as IEnvironmentConfigRepository);
      di.registerSingleton(RegistrationLegalLogData, {});
    },
  });
  expect(screen.getByRole(field)).toBeTruthy();
  expect(screen.queryByRole('radio')).toBeNull();
});
