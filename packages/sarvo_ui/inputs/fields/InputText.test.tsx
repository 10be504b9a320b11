/*
 * Draws the field in a simulated browser page and checks what the customer sees against what the
 * owner is told. `show` plays both sides: `type` and `leave` are the customer, `update` is the
 * owner who draws again with other props. The tests cover the length limit, tidied text, digits,
 * and when errors come and go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { InputText, type InputTextProps } from './InputText.tsx';

function show(props: Omit<InputTextProps, 'label'>) {
  const draw = (given: typeof props) => <InputText label="Tên" {...given} />;
  const { rerender } = render(draw(props));
  const field = screen.getByRole<HTMLInputElement>('textbox', { name: 'Tên' });
  return {
    field,
    // Each update starts from the first props, so the changes of an earlier update are gone unless
    // they are given again.
    update: (changes: typeof props) => rerender(draw({ ...props, ...changes })),
    // This replaces the whole text: `type('12x')` after `type('12')` leaves '12x', not '1212x'.
    type: (value: string) => fireEvent.change(field, { target: { value } }),
    // Blur is what tidies and validates; the focus before it makes the field one that can be left.
    leave() {
      fireEvent.focus(field);
      fireEvent.blur(field);
    },
    isError: () => field.getAttribute('aria-invalid') === 'true',
  };
}

test('a text is cut to the limit, whoever sets it, and only typing is reported', () => {
  const onChanged = vi.fn();
  const values = new Subject<string>();
  const { field, update, type } = show({
    initValue: '0123456789',
    maxLength: 8,
    valueStream: values,
    onChanged,
  });
  const shown = [field.value];
  // The stream sends nine characters into a field of eight, so the last one is dropped.
  act(() => values.next('abcdefghi'));
  shown.push(field.value);
  update({ initValue: 'ABCDEFGHIJ' });
  shown.push(field.value);
  expect(shown).toEqual(['01234567', 'abcdefgh', 'ABCDEFGH']);
  expect(onChanged).not.toHaveBeenCalled();
  type('x');
  expect(onChanged).toHaveBeenCalledExactlyOnceWith('x');
});

test('leaving the field puts blanks in order, once', () => {
  const onChanged = vi.fn();
  const { field, leave } = show({ initValue: '  Lê   Văn  An ', onChanged });
  leave();
  // The second time the text is already in order, so there is nothing to report.
  leave();
  expect(field.value).toBe('Lê Văn An');
  expect(onChanged).toHaveBeenCalledExactlyOnceWith('Lê Văn An');
});

test.each([
  ['blanks around it', ' lan@tiro.example ', 'lan@tiro.example'],
  ['marks that nobody sees', '\u202a+84\u00a0912\u2060345\u202c', '+84 912345'],
  ['accents that come apart', 'Mỹ'.normalize('NFD'), 'Mỹ'],
  ['marks that shape Hindi words', 'क्\u200dष', 'क्\u200dष'],
])('a text is told without %s while it is typed', (_, typed, told) => {
  const onChanged = vi.fn();
  const { field, type, update } = show({ maxLength: 20, onChanged });
  type(typed);
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(told);
  // The shown text may still differ from what was told, for example by the blanks around it.
  const shown = field.value;
  // The owner hands back what it was told. The field must know it as its own text and leave what
  // is shown alone, or typing would be disturbed.
  update({ initValue: told });
  expect(field.value).toBe(shown);
});

test.each([
  ['number-pad', '०९१२ ३४५ ६७८', '0912 345 678'],
  ['decimal-pad', '１，５００．５０', '1,500.50'],
  ['default', 'मकान १२', 'मकान १२'],
] as const)('digits of other scripts are digits where numbers are typed: %s', (keyboardType, typed, told) => {
  const onChanged = vi.fn();
  show({ keyboardType, onChanged }).type(typed);
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(told);
});

test('an error is found on leaving and gone with the first right text', () => {
  // With the flag "g" an expression goes on where it last stopped.
  const { type, leave, isError } = show({ validationRegExp: /^\d+$/g, helpText: 'Chỉ chữ số' });
  // An empty field is an error here, with another message than a text that does not match.
  leave();
  expect([isError(), screen.queryByText('Vui lòng nhập Tên') !== null]).toEqual([true, true]);
  type('12');
  expect([isError(), screen.queryByText('Chỉ chữ số') !== null]).toEqual([false, true]);
  // A wrong text brings no error while it is typed; that waits until the field is left.
  type('12x');
  expect(isError()).toBe(false);
  leave();
  expect([isError(), screen.queryByText('Tên không hợp lệ') !== null]).toEqual([true, true]);
});

test("the owner's error counts when it changes, not whenever the owner draws", () => {
  const { type, leave, update, isError } = show({ validationRegExp: /^\d+$/ });
  leave();
  // A new function makes the owner draw again with `isError` unchanged, which must not wipe out
  // the error that the field found itself.
  update({ onTap: () => {} });
  expect(isError()).toBe(true);
  type('1');
  update({ isError: true, helpText: 'Đã dùng' });
  expect([isError(), screen.queryByText('Đã dùng') !== null]).toEqual([true, true]);
  // '1' matches the expression, yet the owner's error outlasts the field's own check.
  leave();
  expect(isError()).toBe(true);
});

test('what was typed stays when the owner draws with an older text', () => {
  const { field, type, update } = show({ initValue: 'a' });
  type('ab');
  // `initValue` is still 'a', as in the drawing before, so it does not count as a new text.
  update({ helpText: 'x' });
  expect(field.value).toBe('ab');
});
