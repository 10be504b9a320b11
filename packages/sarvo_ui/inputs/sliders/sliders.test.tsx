/*
 * Tests when the sliders tell their owner of a value, with fake timers in place of real waiting.
 * `drag` moves the range input the way a browser would, and `pass` lets the time after it go by.
 * `showAmount` plays the owner of a `DynamicSlider`: it hands each told amount back as the new
 * `value`, and gives the tests the field, the knob's position and the calls so far.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DynamicSlider } from './DynamicSlider.tsx';
import { SarvoSlider } from './SarvoSlider.tsx';

beforeAll(() => Messages.ready());
beforeEach(() => {
  CurrencyFormatter.init('vnd');
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/**
 * Wrapped in `act`, so that what the timers change is drawn before the next expectation.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

/** Moves the knob and lets it go. */
function drag(value: number) {
  const slider = screen.getByRole('slider');
  fireEvent.pointerDown(slider);
  fireEvent.input(slider, { target: { value } });
  // `fireEvent.input` reaches React's `onChange` only. The web host hears the end of a move
  // through its own listener for the browser's `change`, so that event is sent by hand.
  slider.dispatchEvent(new Event('change', { bubbles: true }));
}

test('a knob taken up again at once was never let go', () => {
  const onChangeEnd = vi.fn();
  render(<SarvoSlider label="x" value={0} min={0} max={10} onChanged={() => {}} onChangeEnd={onChangeEnd} />);
  drag(3);
  pass(90);
  drag(7);
  // The second drag starts the wait again: 180 ms after the first one nothing is told yet, and at
  // 100 ms after the second only 7 is, never 3.
  pass(90);
  expect(onChangeEnd).not.toHaveBeenCalled();
  pass(10);
  expect(onChangeEnd).toHaveBeenCalledExactlyOnceWith(7);
});

function showAmount(first: number) {
  const onChanged = vi.fn();
  const onEditingChanged = vi.fn();
  const draw = (value: number) => (
    <DynamicSlider
      value={value}
      min={1000}
      max={200_000}
      onChanged={(amount) => {
        onChanged(amount);
        // Without this the slider would keep its old `value`, as its owner had never taken the new
        // one.
        rerender(draw(amount));
      }}
      onEditingChanged={onEditingChanged}
    />
  );
  const { rerender } = render(draw(first));
  const field = screen.getByRole<HTMLInputElement>('textbox');
  return {
    onChanged,
    onEditingChanged,
    field,
    position: () => Number(screen.getByRole<HTMLInputElement>('slider').value),
    // A change by the owner itself, which doesn't pass through `onChanged`.
    update: (amount: number) => rerender(draw(amount)),
    type(text: string) {
      fireEvent.focus(field);
      fireEvent.change(field, { target: { value: text } });
    },
  };
}

test('a typed amount is told at once, as a tap on a button of a phone leaves the focus in the field', () => {
  const { onChanged, onEditingChanged, field, type } = showAmount(5000);
  type('8000');
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(8000);
  expect(onEditingChanged).toHaveBeenLastCalledWith(false);
  fireEvent.blur(field);
  expect(onChanged).toHaveBeenCalledOnce();
});

test.each([
  ['250000', 200_000, '200.000', 'Số tiền tối đa là 200.000 ₫'],
  ['500', 1000, '1.000', 'Số tiền tối thiểu là 1.000 ₫'],
  ['', 1000, '1.000', 'Số tiền tối thiểu là 1.000 ₫'],
])(
  'the field says what is wrong with "%s", and becomes %i when it is left',
  (typed, amount, shown, problem) => {
    const { onChanged, onEditingChanged, field, type, position } = showAmount(5000);
    type(typed);
    // While the wrong text stands in the field, the knob is already at the nearest bound, but the
    // owner hears nothing until the blur. An empty field counts as below the minimum.
    expect([position(), onChanged.mock.calls.length]).toEqual([amount, 0]);
    expect(onEditingChanged).toHaveBeenLastCalledWith(true);
    screen.getByText(problem);
    fireEvent.blur(field);
    expect(field.value).toBe(shown);
    expect(onChanged).toHaveBeenCalledExactlyOnceWith(amount);
    expect(screen.queryByText(problem)).toBeNull();
  },
);

test('amounts that the screen sets are shown whole, however many digits can be typed', () => {
  const { field, update, type } = showAmount(150_000);
  const shown = [field.value];
  update(200_000);
  shown.push(field.value);
  // Seven digits are more than the six of the maximum, so the field keeps what it showed.
  type('1234567');
  shown.push(field.value);
  expect(shown).toEqual(['150.000', '200.000', '200.000']);
});
