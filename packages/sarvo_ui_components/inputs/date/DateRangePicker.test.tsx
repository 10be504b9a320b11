/*
 * Drives the range picker with taps and arrow keys while the clock stands at 10 March 2026.
 * `Picker` owns the range and copies it to `chosen` as it renders, where `told` reads it. Days are
 * found by their spoken names, so the locale has to be set before each test.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Messages } from 'sarvo_l10n';
import { Temporal } from 'temporal-polyfill';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openScreen, tap } from '../../testing/openScreen.tsx';
import { DateRangePicker } from './DateRangePicker.tsx';
import type { DateRange } from './dateRange.ts';

beforeEach(async () => {
  await Messages.setLocale('en_VN');
  // Only `Date` is faked, so real timers still run for whatever waits on them. Months count from
  // 0: the 2 is March.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 2, 10, 12) });
});
afterEach(() => void vi.useRealTimers());

const today = Temporal.PlainDate.from('2026-03-10');
let chosen: DateRange;

function Picker() {
  const [range, setRange] = useState<DateRange>({});
  chosen = range;
  return <DateRangePicker range={range} lastDate={today} dayHeight={40} onChanged={setRange} />;
}

const day = (name: string) => screen.getByRole('button', { name });
/**
 * A missing side joins as nothing: " to " is no range at all, "03-10 to " one that has only begun.
 */
const told = () => [chosen.start, chosen.end].map((it) => it?.toString().slice(5)).join(' to ');

test('the first tap begins a range, the second ends it, and a tap on what is chosen takes it back', async () => {
  await openScreen(<Picker />);
  await tap(day('5 March 2026'));
  await tap(day('5 March 2026'));
  expect(told()).toBe(' to ');
  await tap(day('5 March 2026'));
  // A day before the begun one becomes the new start instead of closing the range, so the 9th can
  // still end it.
  await tap(day('3 March 2026'));
  await tap(day('9 March 2026'));
  expect(told()).toBe('03-03 to 03-09');
  // The 11th lies past `lastDate`, so the range stays as it was.
  await tap(day('11 March 2026'));
  expect(told()).toBe('03-03 to 03-09');
  await tap(day('10 March 2026'));
  expect(told()).toBe('03-10 to ');
});

test('arrow keys lead from day to day, on into other months, and never beyond the last day', async () => {
  await openScreen(<Picker />);
  const stops = () => screen.getAllByRole('button', { name: /2026/ }).filter((it) => it.tabIndex === 0);
  const go = async (...keys: string[]) => {
    for (const key of keys) {
      const [stop] = stops();
      fireEvent.keyDown(stop as HTMLElement, { key });
    }
    // Just one day may be in the tab order, and it has to be the focused one.
    expect(stops()).toEqual([document.activeElement]);
    return document.activeElement?.getAttribute('aria-label');
  };
  expect(await go('ArrowRight', 'ArrowUp', 'ArrowUp')).toBe('24 February 2026');
  expect(await go('ArrowDown', 'ArrowLeft')).toBe('2 March 2026');
  // The first key leads to the 9th; the second would lead to the 16th and is held at the last day.
  expect(await go('ArrowDown', 'ArrowDown')).toBe('10 March 2026');
});
