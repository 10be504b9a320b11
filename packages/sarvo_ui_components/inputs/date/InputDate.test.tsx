/*
 * Drives the date input through the DOM, from the tap that opens the picker to the text that ends
 * up in the field. `open` draws the input as the home route of a navigator, because the picker is
 * a dialog of that navigator, and hands back the field and the two spies. The tests then tap days,
 * months and years, and compare the header, the marked days and the calls. Months are addressed by
 * page, counted from the month of the first date.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { Temporal } from 'temporal-polyfill';
import { expect, test, vi } from 'vitest';
import { InputDate } from './InputDate.tsx';

// A calendar has many days to draw, and the machine may be busy.
vi.setConfig({ testTimeout: 20_000 });
/**
 * Both ends lie in the middle of a month, so the first and last pages have days that cannot be
 * chosen. March 2020 is page 0, January 2021 page 10, February 2021 page 11 and March 2022 page
 * 24.
 */
const bounds = {
  firstDate: Temporal.PlainDate.from('2020-03-15'),
  lastDate: Temporal.PlainDate.from('2022-03-15'),
};

/**
 * Leaves the picker open. `selected` is an ISO date, or undefined for a field without one.
 */
async function open(selected: string | undefined, { allowTypedDate = false, isBirthday = false } = {}) {
  const [onChanged, onDatePicked] = [vi.fn(), vi.fn()];
  const selectedDate = selected === undefined ? undefined : Temporal.PlainDate.from(selected);
  const draw = () => (
    <InputDate
      {...bounds}
      label="Ngày"
      {...{ selectedDate, allowTypedDate, isBirthday, onChanged, onDatePicked }}
    />
  );
  const route = sarvoRoute({ module: 'Test', type: 'Home', routeName: '/', prefix: '', child: draw });
  const core = new SarvoCore(new ServiceLocator(), [route]);
  core.navigator.start('/');
  await act(async () => {
    render(
      <CoreProvider value={core}>
        <NavigatorView navigator={core.navigator} />
      </CoreProvider>,
    );
  });
  const field = screen.getByLabelText<HTMLInputElement>('Ngày');
  // Read before the tap, because `field` is the live element and its value changes once a date is
  // confirmed.
  const shownAtFirst = field.value;
  await tap(field);
  return { field, shownAtFirst, onChanged, onDatePicked };
}

/**
 * The async `act` waits for the promises and renders that a click sets off, such as the dialog
 * opening or closing.
 */
const tap = (element: HTMLElement) => act(async () => void fireEvent.click(element));
/**
 * The texts of the month and year buttons, in that order, found by how their labels end.
 */
const header = () => screen.getAllByLabelText(/, Chọn (Tháng|Năm)$/).map((part) => part.textContent);
// Roles take long to look up among so many days.
const day = (page: number, number: number) =>
  within(screen.getByTestId(`Month_${page}`)).getAllByTestId(`__day_${number}__`)[0] as HTMLElement;

test('a chosen day is shown and told; the calendar opens on the nearest one', async () => {
  const { field, shownAtFirst, onChanged, onDatePicked } = await open('2030-01-01');
  // 2030 lies outside the bounds, so the field stays empty and the calendar goes to the nearest
  // date, 15 March 2022.
  expect([shownAtFirst, header()]).toEqual(['', ['Tháng 3', '2022']]);
  await tap(day(24, 5));
  await tap(screen.getByTestId('__confirmDateButton__'));
  expect(field.value).toBe('05/03/2022');
  // Turning the calls into a string flattens them to the ISO date. A second call would add a comma
  // and another date, so this also checks that there was just one.
  expect(String(onChanged.mock.calls)).toBe('2022-03-05');
  expect(onDatePicked).toHaveBeenCalledOnce();
});

test('a birthday is chosen, not confirmed: the year comes first, and no day by itself', async () => {
  const { field, onChanged } = await open(undefined, { isBirthday: true });
  await tap(screen.getByText('2021'));
  await tap(screen.getByTestId('__confirmDateButton__'));
  // The year alone is no date: confirming now must tell the parent nothing.
  expect(onChanged).not.toHaveBeenCalled();
  await tap(screen.getByLabelText(/Chọn Tháng/));
  await tap(screen.getByText('Thg 2'));
  // Choosing the month must not mark a day either.
  expect(screen.queryAllByRole('button', { pressed: true })).toEqual([]);
  await tap(day(11, 5));
  await tap(screen.getByTestId('__confirmDateButton__'));
  expect(field.value).toBe('05/02/2021');
});

test('a month that is pulled with the mouse takes no day along', async () => {
  const { onChanged } = await open(undefined, { isBirthday: true });
  await tap(screen.getByText('2021'));
  const [month] = header();
  const [held] = screen.getAllByTestId('__day_15__') as [HTMLElement];
  const at = (pageY: number) => {
    // The time grows as the finger moves up: 700 at 300, 850 at 150. The moves therefore come in a
    // sensible order for code that works out a speed.
    const pointer = { identifier: 0, target: held, pageX: 0, pageY, timestamp: 1000 - pageY };
    return { touches: [pointer], changedTouches: [pointer] };
  };
  await act(async () => {
    fireEvent.touchStart(held, at(300));
    for (const y of [280, 200, 150]) fireEvent.touchMove(held, at(y));
    fireEvent.touchEnd(held, { ...at(150), touches: [] });
    // With a mouse, a click follows the release on the day that was held. It must not count as
    // choosing that day.
    fireEvent.click(held);
  });
  // The pull has to have turned the month, or the check below would prove nothing about it.
  expect(header()[0]).not.toBe(month);
  await tap(screen.getByTestId('__confirmDateButton__'));
  expect(onChanged).not.toHaveBeenCalled();
});

test('choosing only another month or year keeps the day, and what is shown is what is taken', async () => {
  const { field } = await open('2022-01-31');
  await tap(screen.getByLabelText(/Chọn Tháng/));
  await tap(screen.getByText('Thg 2'));
  await tap(screen.getByLabelText(/Chọn Năm/));
  await tap(screen.getByText('2021'));
  const marked = () => screen.getAllByRole('button', { pressed: true }).map((it) => it.textContent);
  // February 2021 has no 31st, so its last day is marked.
  expect([header(), marked()]).toEqual([['Tháng 2', '2021'], ['28']]);
  await tap(screen.getByLabelText(/Chọn Tháng/));
  await tap(screen.getByText('Thg 3'));
  await tap(screen.getByTestId('__confirmDateButton__'));
  // The 31st is back in March: the day first chosen was kept, not the 28th that stood in for it.
  expect(field.value).toBe('31/03/2021');
});

test('a year without such a month is refused and explained until a day is chosen', async () => {
  const { onChanged } = await open('2021-01-10');
  await tap(screen.getByLabelText(/Chọn Năm/));
  await tap(screen.getByText('2020'));
  const explained = () => screen.queryByText('Chọn ngày từ phạm vi 15/03/2020 - 15/03/2022') !== null;
  // January 2020 ends before the first date, 15 March 2020, so the calendar stays at January 2021
  // and the allowed range is shown.
  expect([header(), explained()]).toEqual([['Tháng 1', '2021'], true]);
  // The keyboard passes by the months that are out of sight.
  expect([day(9, 11), day(10, 11), day(11, 11)].map(({ tabIndex }) => tabIndex)).toEqual([-1, 0, -1]);
  await tap(day(10, 11));
  expect(explained()).toBe(false);
  // Cancelling closes the picker without a date, even though a day was tapped before.
  await tap(screen.getByTestId('__cancelButton__'));
  expect(onChanged).not.toHaveBeenCalled();
});

test('a typed date is the one that is confirmed, and half a date is none', async () => {
  const { field } = await open('2021-01-10', { allowTypedDate: true });
  // The dots match the slashes of the pattern in the label.
  const typed = screen.getByLabelText(/dd.MM.yyyy/);
  const type = (value: string) => act(async () => void fireEvent.change(typed, { target: { value } }));
  const confirm = () => tap(screen.getByTestId('__confirmDateButton__'));
  await type('5/3/20');
  await confirm();
  // "5/3/20" lacks two digits of its year, so the field still shows the date it had at first.
  expect(field.value).toBe('10/01/2021');
  await type('05/03/2021');
  await confirm();
  expect(field.value).toBe('05/03/2021');
});
