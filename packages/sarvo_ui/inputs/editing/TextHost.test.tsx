/*
 * Renders the phone's text field in a DOM and tries to type into it while it is read-only.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import type { TextEdit } from './TextEdit.ts';
import { TextEditingController } from './TextEditingController.ts';
import { TextHost } from './TextHost.tsx';

// The field never gets the focus here, so nothing of this module is called.
vi.mock('./revealAboveKeyboard.ts', () => ({}));

test('phones keep the keyboard of a field that takes no typing for a while, such as that of a code being checked', () => {
  const onEdited = vi.fn();
  const controller = new TextEditingController('1234');
  const field = { field: createRef<never>(), controller, onEdited, format: (typed: TextEdit) => typed };
  const isFor = { scrollPadding: 0, isInvalid: false, describedBy: undefined, name: 'Code' };
  // Without `onTap` a read-only field is no button, and so stays editable.
  render(<TextHost {...field} {...isFor} isEnabled isReadOnly />);
  const input = screen.getByRole<HTMLInputElement>('textbox');
  expect([input.readOnly, input.disabled]).toEqual([false, false]);
  fireEvent.change(input, { target: { value: '12345' } });
  expect(onEdited).not.toHaveBeenCalled();
  // The change was dropped before `format`, so the controller still holds the old text, which is
  // shown again.
  expect(input.value).toBe('1234');
});
