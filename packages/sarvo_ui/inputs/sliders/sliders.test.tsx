import { act, fireEvent, render, screen } from '@testing-library/react';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DynamicSlider } from './DynamicSlider.tsx';
import { SarvoSlider } from './SarvoSlider.tsx';

beforeEach(() => {
  CurrencyFormatter.init('vnd');
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

/** Moves the knob and lets it go. */
function drag(value: number) {
  const slider = screen.getByRole('slider');
  fireEvent.pointerDown(slider);
  fireEvent.input(slider, { target: { value } });
  slider.dispatchEvent(new Event('change', { bubbles: true }));
}

test('a knob taken up again at once was never let go', () => {
  const onChangeEnd = vi.fn();
  render(<SarvoSlider label="x" value={0} min={0} max={10} onChanged={() => {}} onChangeEnd={onChangeEnd} />);
  drag(3);
  pass(90);
  drag(7);
  pass(90);
  expect(onChangeEnd).not.toHaveBeenCalled();
  pass(10);
  expect(onChangeEnd).toHaveBeenCalledExactlyOnceWith(7);
});

function showAmount(value: number) {
  const onChanged = vi.fn();
  const draw = (amount: number) => (
    <DynamicSlider value={amount} min={1000} max={200_000} onChanged={onChanged} />
  );
  const { rerender } = render(draw(value));
  const field = screen.getByRole<HTMLInputElement>('textbox');
  const position = () => Number(screen.getByRole<HTMLInputElement>('slider').value);
  return {
    onChanged,
    field,
    position,
    update: (amount: number) => rerender(draw(amount)),
    type(text: string) {
      fireEvent.focus(field);
      fireEvent.change(field, { target: { value: text } });
    },
  };
}

test.each([
  ['250000', 200_000, '200.000'],
  ['500', 1000, '1.000'],
  ['', 1000, '1.000'],
  ['150000', 150_000, '150.000'],
])('typing "%s" and leaving the field reports %i, once', (typed, amount, shown) => {
  const { onChanged, field, type, position } = showAmount(5000);
  type(typed);
  expect([position(), onChanged.mock.calls.length]).toEqual([amount, 0]);
  fireEvent.keyDown(field, { key: 'Enter' });
  fireEvent.blur(field);
  expect(field.value).toBe(shown);
  expect(onChanged).toHaveBeenCalledExactlyOnceWith(amount);
});

test('amounts that the screen sets are shown whole, however many digits can be typed', () => {
  const { field, update, type } = showAmount(1_500_000);
  const shown = [field.value];
  update(12_345_678);
  shown.push(field.value);
  type('1234567');
  shown.push(field.value);
  expect(shown).toEqual(['1.500.000', '12.345.678', '123.456']);
});
