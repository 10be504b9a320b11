/*
 * Checks the number and phone fields as an owner uses them: drawn with props, edited through the
 * DOM, and drawn again. Each test compares what the input shows with what onChanged was told.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { TextEditingController } from 'sarvo_ui';
import { expect, test, vi } from 'vitest';
import { NumberTextField } from './NumberTextField.tsx';
import { PhoneTextField } from './PhoneTextField.tsx';

const format = { example: '', mask: '0000000000' };
const formats = { national: format, international: format };
const phoneNumbers: PhoneNumberConfig = {
  phoneNumberLength: 10,
  phoneNumberPattern: /^0\d{9}$/,
  country: { region: 'VN', countryName: 'Vietnam', phoneCode: '84', mobile: formats, fixedLine: formats },
};
const field = () => screen.getByRole<HTMLInputElement>('textbox');
/**
 * Replaces the whole text in one event, so a test gives the full new content and not single keys.
 */
const type = (value: string) => fireEvent.change(field(), { target: { value } });

test('a number is grouped, and told without its marks', () => {
  const onChanged = vi.fn();
  const controller = new TextEditingController('1234567');
  // A function, because React skips an element that it has already drawn; each call makes a new
  // one, which counts as an update by the owner.
  const draw = () => <NumberTextField locale="en" label="x" controller={controller} onChanged={onChanged} />;
  const { rerender } = render(draw());
  expect(field().value).toBe('1,234,567');
  type('-1234');
  expect([field().value, onChanged.mock.lastCall]).toEqual(['-1,234', ['1234']]);
  // The decimal mark must survive the update. If regrouping dropped it, the 5 typed next would
  // turn -1,234 into -12,345. The owner gets the digits without the sign.
  type('-1,234.');
  rerender(draw());
  type(`${field().value}5`);
  expect([field().value, onChanged.mock.lastCall]).toEqual(['-1,234.', ['1234']]);
});

test('a phone number is taken over while the field is empty; typing can empty it', () => {
  const onChanged = vi.fn();
  const draw = (value: string) => (
    <PhoneTextField phoneNumbers={phoneNumbers} label="x" value={value} onChanged={onChanged} />
  );
  const { rerender } = render(draw(''));
  rerender(draw('0901 234 567'));
  expect(field().value).toBe('0901234567');
  type('');
  // The same value comes again after the field was emptied, and must not fill it. The single call,
  // with an empty text, also shows that taking over a value doesn't call onChanged.
  rerender(draw('0901 234 567'));
  expect([field().value, onChanged.mock.calls]).toEqual(['', [['']]]);
});
