/*
 * Runs the onboarding screen along its way without a web view.
 */
import { screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { beforeAll, expect, test, vi } from 'vitest';
import { KivoOnBoardingWebViewScreen } from './KivoOnBoardingWebViewScreen.tsx';

vi.mock('tiro_config', () => ({ hosts: { payLaterOnboardingUrl: '' } }));

// The expectations below look for English texts.
beforeAll(() => Messages.setLocale('en_VN'));

test('without a page to apply for an account, customers read that they need one, and go back to the scanner', async () => {
  // Opened as the second screen, so that there is one beneath to go back to; canPop() being false
  // afterwards shows that this one has left.
  const navigator = await openScreen(<KivoOnBoardingWebViewScreen />, { isSecond: true });
  expect(screen.getByText(/need a Kivo PayLater account/)).toBeTruthy();
  await tap(screen.getByRole('button', { name: 'Go back' }));
  expect(navigator.canPop()).toBe(false);
});
