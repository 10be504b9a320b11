/*
 * Drives the search bar with fake timers, so that the 300 ms of its typing pause pass at once and
 * to the millisecond. The helper draws a bar with mocked callbacks; the tests type into it, let
 * time pass and look at which callback has run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SearchBar } from './SearchBar.tsx';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function show() {
  const [onSearch, onClear] = [vi.fn(), vi.fn()];
  const { unmount } = render(<SearchBar onSearch={onSearch} onClear={onClear} />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  return {
    onSearch,
    onClear,
    field,
    unmount,
    type: (value: string) => fireEvent.change(field, { target: { value } }),
    // Inside act, so that state changed by a timer is drawn before the test goes on.
    pause: (time: number) => act(() => vi.advanceTimersByTime(time)),
  };
}

test('searches once the customer pauses', () => {
  const { onSearch, type, pause } = show();
  // 3 × 299 ms go by without a search, because typing starts the wait again. The last text has
  // blanks and a decomposed accent, which the search must not get to see.
  for (const text of ['a', 'ab', ` ${'tử'.normalize('NFD')} `]) {
    type(text);
    pause(299);
  }
  expect(onSearch).not.toHaveBeenCalled();
  pause(1);
  expect(onSearch).toHaveBeenCalledExactlyOnceWith('tử');
});

test('who has cleared it types on at once', () => {
  const { field, type } = show();
  type('abc');
  fireEvent.click(screen.getByTestId('__communityDealsSearchBarReset__'));
  expect(document.activeElement).toBe(field);
});

test('neither a reset nor leaving is followed by a search', () => {
  const { onSearch, onClear, field, type, pause, unmount } = show();
  type('abc');
  fireEvent.click(screen.getByTestId('__communityDealsSearchBarReset__'));
  pause(300);
  expect([field.value, onClear.mock.calls.length]).toEqual(['', 1]);
  type('d');
  unmount();
  pause(300);
  expect(onSearch).not.toHaveBeenCalled();
});
