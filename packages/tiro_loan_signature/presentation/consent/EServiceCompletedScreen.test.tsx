/*
 * Types into the email field and checks, after the field is left, whether the error text shows and
 * whether the button is disabled.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { openScreen } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { EServiceCompletedScreen } from './EServiceCompletedScreen.tsx';

test('who mistypes the address for their copy reads so; nobody has to give one', async () => {
  await openScreen(<EServiceCompletedScreen />, { register: (di) => void recordTracking(di) });
  const field = screen.getByRole('textbox');
  const button = screen.getByRole('button', { name: 'Tiếp tục' });
  // Focus, change and blur each get their own `act`, so React has applied one before the next. The
  // result is the pair of error shown and button disabled.
  const enter = async (text: string) => {
    await act(async () => void fireEvent.focus(field));
    await act(async () => void fireEvent.change(field, { target: { value: text } }));
    await act(async () => void fireEvent.blur(field));
    return [
      screen.queryByText('Email không hợp lệ') !== null,
      button.getAttribute('aria-disabled') === 'true',
    ];
  };
  // Half an address gives both, a full one neither, and neither does an empty field.
  expect(await enter('mai.do@')).toEqual([true, true]);
  expect(await enter('mai.do@example.com')).toEqual([false, false]);
  expect(await enter('')).toEqual([false, false]);
});
