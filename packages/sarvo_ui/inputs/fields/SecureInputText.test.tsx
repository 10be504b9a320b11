/*
 * Drives the password field through the DOM as a customer would: by its eye button, by typing, and
 * by a check of the form around two fields. Fields are found by their label, so the tests also
 * need it to reach the input as its accessible name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { FormState, SarvoForm } from '../forms/FormState.tsx';
import { SecureInputText } from './SecureInputText.tsx';

test('a password is hidden until its eye is tapped, and again after', () => {
  render(<SecureInputText label="Mật khẩu" initialValue="a" onChanged={() => {}} />);
  const type = () => screen.getByLabelText('Mật khẩu').getAttribute('type');
  const types = [type()];
  // The button's name says what the next tap does, so it changes with each tap; a name that stayed
  // the same would fail the second lookup.
  for (const name of ['Hiện mật khẩu', 'Ẩn mật khẩu']) {
    fireEvent.click(screen.getByRole('button', { name }));
    types.push(type());
  }
  expect(types).toEqual(['password', null, 'password']);
});

test('a password is told as it is typed', () => {
  const onChanged = vi.fn();
  render(<SecureInputText label="Mật khẩu" onChanged={onChanged} />);
  // Outer spaces, a zero width space and an "e" with a separate accent: trimming or normalizing
  // would change this string and fail the test.
  const typed = ' \u200be\u0301 ';
  fireEvent.change(screen.getByLabelText('Mật khẩu'), { target: { value: typed } });
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(typed);
});

test('a form shows what is wrong with all its fields when it is checked', () => {
  const form = new FormState();
  const validator = (text: string) => (text.length < 3 ? `${text || 'Nothing'} is short` : undefined);
  render(
    <SarvoForm form={form}>
      <SecureInputText label="One" onChanged={() => {}} validator={validator} />
      <SecureInputText label="Two" initialValue="ab" onChanged={() => {}} validator={validator} />
    </SarvoForm>,
  );
  // The check sets state in the fields; `act` has that drawn before the messages are read.
  const check = () => {
    let isRight = false;
    act(() => {
      isRight = form.validate();
    });
    return isRight;
  };
  expect(check()).toBe(false);
  expect(screen.getAllByText(/is short/).map((text) => text.textContent)).toEqual([
    'Nothing is short',
    'ab is short',
  ]);
  for (const label of ['One', 'Two']) {
    fireEvent.change(screen.getByLabelText(label), { target: { value: 'abc' } });
  }
  expect(check()).toBe(true);
  expect(screen.queryByText(/is short/)).toBeNull();
});
