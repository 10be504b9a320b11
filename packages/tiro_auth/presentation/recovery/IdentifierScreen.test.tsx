/*
 * Tests IdentifierScreen as rendered: what the input shows for an identifier known beforehand,
 * what continuing sends, and when the error about a phone number's format appears. The helper open
 * registers the Vietnamese phone settings, recorded tracking and switched-off flags, then returns
 * the input, the button and the onContinue spy. The tests work on these through taps and through
 * focus, blur and change events.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { IFeatureFlagRepository, PhoneNumberConfig } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { IdentifierScreen, type IdentifierStep } from './IdentifierScreen.tsx';
import type { IdentifierField } from './useIdentifierField.ts';

/**
 * isEmptiedByTouch matters to the phone number alone; a masked user name makes room without it.
 */
const step: IdentifierStep = {
  texts: () => ({ title: 'Title', heading: 'Heading' }),
  testIDs: { screen: 'screen', button: 'button' },
  events: {
    goBack: 'authUnblockAccountScreenOnBackClick',
    goOn: 'authUnblockAccountScreenOnContinue',
  },
  isEmptiedByTouch: true,
};

async function open(field: IdentifierField, prefilledInfo: PrefilledInfo) {
  const onContinue = vi.fn(async () => {});
  await openScreen(
    <IdentifierScreen step={step} field={field} prefilledInfo={prefilledInfo} onContinue={onContinue} />,
    {
      register: (di) => {
        di.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
        recordTracking(di);
        // With the flags off, the phone hint stops before it asks for the SIM service, so no test
        // depends on a device's number.
        di.registerSingleton(IFeatureFlagRepository, {
          isEnabledCached: () => false,
        } as unknown as IFeatureFlagRepository);
      },
    },
  );
  const input = screen.getByRole<HTMLInputElement>('textbox');
  // Found by its Vietnamese label, so these tests need the texts in that language.
  const button = screen.getByRole('button', { name: 'Tiếp tục' });
  return { onContinue, input, button };
}

test('the lock screen shows no more of a user name than it did, and still finds its owner', async () => {
  const info = { maskedUsername: 'm******1', username: 'mai.do01' };
  const { onContinue, input, button } = await open('username', info);
  // The input holds the mask 'm******1' while the bloc holds 'mai.do01'; the tap must send the
  // latter.
  expect(input.value).toBe('m******1');
  await tap(button);
  expect(onContinue).toHaveBeenCalledExactlyOnceWith('mai.do01');
});

test.each([
  ['username', { maskedUsername: 'm******1', username: 'mai.do01' }],
  ['phoneNumber', { username: '0900000001' }],
] as const)('an earlier %s makes room for another one', async (field, info) => {
  const { input, button } = await open(field, info);
  // The known value can be sent as it stands. Without this check, a button that is disabled from
  // the start would pass the test as well.
  expect(button.getAttribute('aria-disabled')).not.toBe('true');
  fireEvent.focus(input);
  // Waits, as the cleared value reaches the button only with a later render.
  await vi.waitFor(() => expect(button.getAttribute('aria-disabled')).toBe('true'));
  expect(input.value).toBe('');
});

test('a user name is no phone number', async () => {
  const { input } = await open('phoneNumber', { username: 'mai.do01' });
  // The name doesn't match the pattern for phone numbers, so it never gets into the field.
  expect(input.value).toBe('');
});

test('who leaves a phone number half typed reads so until it is whole; nobody does who only passes by', async () => {
  const { input } = await open('phoneNumber', { username: '' });
  const error = 'Số điện thoại chưa đúng định dạng';
  // Wrapped in an async act, so that state changes have settled before the next step looks at the
  // page.
  const type = (value: string) => act(async () => void fireEvent.change(input, { target: { value } }));
  const leave = () => act(async () => void fireEvent.blur(input));
  const enter = () => act(async () => void fireEvent.focus(input));
  // Focus and blur with nothing typed must not count as leaving a number half done.
  await enter();
  await leave();
  await enter();
  // Five digits are too few, but the error holds back until the field is left.
  await type('09123');
  expect(screen.queryByText(error)).toBeNull();
  await leave();
  screen.getByText(error);
  await enter();
  // After that first error, nine digits still read as wrong, even while the customer is typing.
  await type('091234567');
  screen.getByText(error);
  await type('0912345678');
  expect(screen.queryByText(error)).toBeNull();
  // Ten digits, like the number before, but with a wrong beginning. The error now returns at once,
  // without another blur.
  await type('9912345678');
  screen.getByText(error);
});
