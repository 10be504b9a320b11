import { screen } from '@testing-library/react';
import { BehaviorSubject } from 'rxjs';
import type { ServiceLocator } from 'sarvo_core';
import { IValidationErrorsRepository } from 'sarvo_dynamic_forms/workflow';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { AccountVerification } from 'tiro_loan_shared/forms';
import { expect, test } from 'vitest';
import { IDeviceScoring } from '../../domain/IDeviceScoring.ts';
import { ScoredVerificationView } from './ScoredVerificationView.tsx';

test('the device is looked at before the application goes on', async () => {
  const calls: string[] = [];
  const dispatch = ({ case: name }: { readonly case: string }) => void calls.push(name);
  await openScreen(<ScoredVerificationView element={new AccountVerification()} dispatch={dispatch} />, {
    register: (locator: ServiceLocator) => {
      locator.registerSingleton(IDeviceScoring, {
        look: async (eventCode) => void calls.push(eventCode),
      });
      locator.registerSingleton(IValidationErrorsRepository, {
        stream: new BehaviorSubject({}),
      } as Partial<IValidationErrorsRepository> as IValidationErrorsRepository);
    },
  });
  await tap(screen.getByText('Tiếp tục'));
  expect(calls).toEqual(['0BOD', 'continue']);
});
