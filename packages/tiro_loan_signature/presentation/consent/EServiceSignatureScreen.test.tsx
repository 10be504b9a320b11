/*
 * Draws one stroke, confirms it, and looks at which screens follow. The faked navigator closes
 * each screen at once without a value, as if the customer had left the code, so only the
 * back-end's status can tell the two cases apart.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { type PackageScreen, SarvoNavigator } from 'sarvo_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { VnLoanSignatureApi } from 'selfcareapi';
import { expect, test, vi } from 'vitest';
import { EServiceSignatureScreen } from './EServiceSignatureScreen.tsx';

// Vitest lifts this above the imports, so the screen gets a fixed picture and nothing has to be
// drawn for real.
vi.mock('../../infrastructure/consent/takePicture', () => ({ takePicture: async () => 'picture' }));

const code = 'EServiceOtpScreen';
const thanks = 'EServiceCompletedScreen';

test.each([
  ['who leaves the code has not signed', 200, [code]],
  ['whose signature arrived does not sign again, though they never heard so', 204, [code, thanks]],
])('%s', async (_, status, screens) => {
  // 200 brings templates that still want a signature, so the code screen is the last. 204 means
  // that the consent is there, and the thanks follow.
  const opened: string[] = [];
  const pushTyped = async ({ screen }: PackageScreen) => void opened.push(screen);
  vi.spyOn(SarvoNavigator.prototype, 'pushTyped').mockImplementation(pushTyped as never);
  const reply = { status, read: () => ({ templates: [] }) };
  await openScreen(<EServiceSignatureScreen applicationCode="1" otpPhoneNumber="0900000001" />, {
    register(locator) {
      locator.registerSingleton(VnLoanSignatureApi, { econsentCheckV2: async () => reply } as never);
    },
  });
  // Pressing and letting go without moving is enough for a stroke; without one the confirm button
  // would do nothing.
  const pad = screen.getByTestId('__signPad__');
  act(() => void fireEvent.mouseDown(pad, { button: 0, buttons: 1 }));
  act(() => void fireEvent.mouseUp(pad));
  await tap(screen.getByTestId('__confirmButton__'));
  // Gives the promises that are still open after the tap a chance to settle before the screens are
  // compared.
  await act(async () => {});
  expect(opened).toEqual(screens);
});
