/*
 * Runs the messages from the call that shows them to their removal, through a real `MessageLayer`
 * and the shared queues. Time is faked, so each test moves the clock itself and looks at what is
 * drawn at that moment. The numbers follow the queue's durations, 3000 ms for news and 4000 ms for
 * failures, plus 350 ms for the fade.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { MessageLayer } from './MessageLayer.tsx';
import { SarvoSnackBar } from './SarvoSnackBar.tsx';
import { showSarvoToast } from './showSarvoToast.tsx';
import { showToast } from './showToast.tsx';

/**
 * `act` lets React draw what the timers changed. The fade's timer is set by an effect after that
 * drawing, so the stay and the fade need a `pass` each.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTime(milliseconds));

beforeEach(() => {
  vi.useFakeTimers();
  // Vitest runs the returned function after each test.
  return () => vi.useRealTimers();
});

test('a toast waits until the one before it has faded out', () => {
  render(<MessageLayer />);
  act(() => {
    showToast('first');
    showToast('second');
  });
  expect(screen.getByText('first')).toBeTruthy();
  // The first toast now begins to fade but still heads the queue, so the second is not drawn.
  pass(3000);
  expect(screen.queryByText('second')).toBeNull();
  pass(350);
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeTruthy();
});

test('who fails three times reads so for four seconds more, and then what comes next', () => {
  render(<MessageLayer />);
  const fail = () => act(() => showToast('lost', { isFailure: true }));
  fail();
  act(() => showToast('found'));
  pass(3000);
  // The new message takes the old one's place, ahead of "found", under a new id. That remounts it,
  // and its 4000 ms start again from here.
  fail();
  fail();
  pass(3900);
  expect(screen.getAllByText('lost')).toHaveLength(1);
  pass(100);
  pass(350);
  expect(screen.queryByText('lost')).toBeNull();
  expect(screen.getByText('found')).toBeTruthy();
});

test('what comes while the customer is locked out waits for them, and can be read as long', () => {
  const { rerender } = render(<MessageLayer />);
  act(() => SarvoSnackBar.show('Deleted', { action: () => {}, actionLabel: 'Undo' }));
  rerender(<MessageLayer isWaiting />);
  act(() => showToast('Card unblocked'));
  // While the layer waits nothing is mounted, so no timer runs, however long this lasts.
  pass(9000);
  expect([screen.queryByText('Deleted'), screen.queryByText('Card unblocked')]).toEqual([null, null]);
  rerender(<MessageLayer />);
  // Just short of the toast's full 3000 ms, counted from the unlocking.
  pass(2900);
  expect([screen.queryByText('Deleted'), screen.queryByText('Card unblocked')]).not.toContain(null);
});

test('that something failed can be read for four seconds', () => {
  render(<MessageLayer />);
  act(() => {
    showToast('lost', { isFailure: true });
    // This one goes to the other queue, so both are on the screen together.
    showSarvoToast({ isSuccess: false, message: 'refused' });
  });
  pass(3900);
  expect([screen.queryByText('lost'), screen.queryByText('refused')]).not.toContain(null);
});

test('the action of a snack bar runs once and closes the bar', () => {
  const action = vi.fn();
  render(<MessageLayer />);
  act(() => SarvoSnackBar.show('Deleted', { action, actionLabel: 'Undo' }));
  const undo = screen.getByRole('button', { name: 'Undo' });
  fireEvent.click(undo);
  // The button is still mounted during the fade, so this click does reach it.
  fireEvent.click(undo);
  expect(action).toHaveBeenCalledOnce();
  pass(350);
  expect(screen.queryByText('Deleted')).toBeNull();
});

test.each([
  ['Copied', {}, 0],
  ['No action', { actionLabel: 'Undo' }, 0],
  ['Long label', { actionLabel: 'Settings…' }, 1],
])('%s: a bar with %o has %i buttons', (message, options, count) => {
  render(<MessageLayer />);
  act(() => SarvoSnackBar.show(message, options));
  expect(screen.queryAllByRole('button').length).toBe(count);
});
