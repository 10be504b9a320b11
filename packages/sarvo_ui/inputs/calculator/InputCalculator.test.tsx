/*
 * Checks InputCalculator through its rendered controls and the stop arithmetic of sliderAmounts
 * directly. The component tests go through show, whose mocks record what the owner is told. The
 * value prop does not follow those calls: a test that wants the owner to answer calls update
 * itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { beforeAll, expect, test, vi } from 'vitest';
import { InputCalculator } from './InputCalculator.tsx';
import { nearestAmount, nextAmount } from './sliderAmounts.ts';

// The help texts below are matched in Vietnamese, so the messages have to be there before the
// first render.
beforeAll(async () => {
  CurrencyFormatter.init('vnd');
  await Messages.ready();
});

function show(value: number, editable: boolean) {
  const [onChanged, onMoved] = [vi.fn(), vi.fn()];
  const draw = (amount: number) => (
    <InputCalculator
      title="Số tiền vay"
      min={1_000_000}
      max={5_000_000}
      step={300_000}
      value={amount}
      currency="vnd"
      editable={editable}
      onChanged={onChanged}
      onMoved={onMoved}
    />
  );
  const { rerender } = render(draw(value));
  return { onChanged, onMoved, update: (amount: number) => rerender(draw(amount)) };
}

// 4.9 million plus a step of 0.3 would be 5.2, which is clamped to 5. The amount then equals max,
// onIncrease is undefined and the second click reaches a disabled button.
test('a step ends at the bound', () => {
  const { onChanged } = show(4_900_000, false);
  fireEvent.click(screen.getByTestId('__inputCalculatorIncreseButton__'));
  fireEvent.click(screen.getByTestId('__inputCalculatorIncreseButton__'));
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(5_000_000);
  expect(screen.getByTestId('__inputCalculatorValueText__').textContent).toBe('5.000.000\u00a0₫');
});

test('what the knob shows is told at once, and a tap on plus right after it is not taken back', () => {
  vi.useFakeTimers();
  const { onChanged, onMoved } = show(1_000_000, false);
  const slider = screen.getByRole('slider');
  fireEvent.pointerDown(slider);
  fireEvent.input(slider, { target: { value: 2_200_000 } });
  expect(onMoved).toHaveBeenLastCalledWith(2_200_000);
  fireEvent.pointerUp(slider);
  fireEvent.click(screen.getByTestId('__inputCalculatorIncreseButton__'));
  // Lets timers due within 200 ms run after the tap, so that a late end of the drag would show
  // here if it brought 2.2 million back.
  act(() => vi.advanceTimersByTime(200));
  vi.useRealTimers();
  expect(screen.getByTestId('__inputCalculatorValueText__').textContent).toBe('2.500.000\u00a0₫');
  expect(onChanged).toHaveBeenLastCalledWith(2_500_000);
});

test('a typed amount within the bounds is told at once, and the field is left as it was typed', () => {
  const { onChanged, update } = show(2_000_000, true);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: '3000000,' } });
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(3_000_000);
  // The owner answers with the amount it was told. The stream then emits 3000000, which equals the
  // amount in the field, so the trailing comma survives until blur.
  update(3_000_000);
  expect(field.value).toBe('3.000.000,');
  expect(field.getAttribute('aria-invalid')).toBe('false');
  // getByText throws when nothing matches, so this is an assertion too.
  screen.getByText(/Phần sau dấu thập phân/);
  fireEvent.blur(field);
  expect(field.value).toBe('3.000.000');
});

// The maximum has seven digits and the field takes one more, so 90000000 fits. Being out of bounds
// it sets isEditing instead of calling onChanged, which is why the redraw with 2 million leaves it
// alone.
test('an amount out of bounds is explained while it is typed and corrected when the field is left', () => {
  const { onChanged, update } = show(2_000_000, true);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.focus(field);
  fireEvent.change(field, { target: { value: '90000000' } });
  // The screen draws itself for another reason.
  update(2_000_000);
  expect(field.value).toBe('90.000.000');
  // A plain space here: getByText normalises the non-breaking one, whereas textContent above keeps
  // it.
  expect(screen.getByText('Số tiền tối đa là 5.000.000 ₫')).toBeTruthy();
  fireEvent.blur(field);
  expect(field.value).toBe('5.000.000');
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(5_000_000);
});

// Positions are in full, the other two columns in millions. At 1.5 million both stops are equally
// far, so the starting amount decides. At 4.4 million the stops around it are 4 and the maximum
// 4.5, which is nearer.
test.each([
  [1_400_000, 1, 1],
  [1_600_000, 1, 2],
  [1_500_000, 1, 1],
  [1_500_000, 2, 2],
  [3_900_000, 1, 4],
  [4_400_000, 1, 4.5],
])('at %i the slider stops, coming from %i million, at %d million', (position, from, stop) => {
  const amounts = { min: 1_000_000, max: 4_500_000, step: 1_000_000 };
  expect(nearestAmount(position, amounts, from * 1_000_000)).toBe(stop * 1_000_000);
});

test('keys go from stop to stop, also from an amount that is none', () => {
  const amounts = { min: 1_000_000, max: 4_500_000, step: 1_000_000 };
  const path = (from: number, direction: 1 | -1) => nextAmount(from, direction, amounts) / 1_000_000;
  expect([path(4_000_000, 1), path(4_500_000, 1), path(4_500_000, -1), path(2_300_000, -1)]).toEqual([
    4.5, 4.5, 4, 2,
  ]);
  expect(path(1_000_000, -1)).toBe(1);
});
