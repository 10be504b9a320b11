/*
 * Opens the filter screen with three shared filters, works it as a customer would, and checks the
 * filters it closes with. The tests cover clearing, untouched filters, single choice, and the
 * stepwise display of long lists.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { isEqual } from 'sarvo_bloc';
import { Messages } from 'sarvo_l10n';
import { Filter, FilterId, FilterItem } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { beforeAll, expect, test } from 'vitest';
import { FilterScreen } from './FilterScreen.tsx';

/**
 * Holds 43 entries: three letters given out of order, to show the sorting, and m10 to m49. The
 * quick filter mark is set so that tests can see whether it survives.
 */
const makers = Filter({
  id: new FilterId('MAKER'),
  quickFilter: true,
  filterType: 'multi',
  items: ['b', 'A', 'a', ...Array.from({ length: 40 }, (_, index) => `m${index + 10}`)].map((id) =>
    FilterItem({ id }),
  ),
});
/**
 * Leaves max and the initial bounds out. Mapping it for display would fill in an initial minimum
 * of 1, so it reveals whether an untouched filter was converted.
 */
const prices = Filter({ id: new FilterId('prices'), label: 'Price', filterType: 'range', min: 1, items: [] });
const order = Filter({
  id: new FilterId('order'),
  label: 'Order',
  items: [FilterItem({ id: 'new', selected: true }), FilterItem({ id: 'cheap' })],
});

// The tests look for English texts such as "(2 selected)".
beforeAll(() => Messages.setLocale('en_VN'));

async function open() {
  const navigator = await openScreen(<FilterScreen filters={[makers, prices, order]} />, {
    isSecond: true,
  });
  // Wrapped, or waiting for the screen to open would wait for it to close.
  return { result: navigator.stack.top?.result as Promise<readonly Filter[]> };
}

const press = (key: string) => tap(screen.getByTestId(`__filterScreen${key}FiltersButton__`));
/**
 * The hidden option also finds boxes that are left out of the accessibility tree.
 */
const tick = (name: string) => tap(screen.getByRole('checkbox', { name, hidden: true }));
const selectedIds = (filter: Filter | undefined) =>
  filter?.items.filter(({ selected }) => selected).map(({ id }) => id);

test('what was chosen after clearing is applied, and nothing from before', async () => {
  const { result } = await open();
  await tick('b');
  await press('Clear');
  await tick('A');
  await tick('a');
  expect(screen.getByText('(2 selected)')).toBeTruthy();
  await press('Apply');
  // "b" was ticked before clearing and must be gone, while "new" remains because the order filter
  // came with it selected.
  expect((await result).map(selectedIds)).toEqual([['A', 'a'], [], ['new']]);
  expect((await result)[0]?.quickFilter).toBe(false);
});

test('untouched filters go back as they came', async () => {
  const { result } = await open();
  await tick('b');
  await press('Clear');
  await press('Apply');
  // Clearing drops the change altogether, so even the quick filter mark is still there.
  expect(isEqual(await result, [makers, prices, order])).toBe(true);
});

test('of a single choice only the last one counts', async () => {
  const { result } = await open();
  await tap(screen.getByRole('radio', { name: 'cheap', hidden: true }));
  await press('Apply');
  // "new" was selected on arrival and has to give way.
  expect(selectedIds((await result)[2])).toEqual(['cheap']);
});

test('a long list shows a few entries, and more on request or search', async () => {
  await open();
  const list = within(screen.getByTestId('maker'));
  const names = () => list.getAllByRole('checkbox', { hidden: true }).map((row) => row.textContent);
  // Sorting ignores case, and five entries are shown at first.
  expect(names()).toEqual(['A', 'a', 'b', 'm10', 'm11']);
  // Looked up again for each tap, as the last button in the list at that moment.
  const more = () => list.getAllByRole('button', { hidden: true }).at(-1) as HTMLElement;
  await tap(more());
  await tap(more());
  // Two taps add 30 entries to the first five; the third adds the remaining 8.
  expect(names().length).toBe(35);
  await tap(more());
  expect(names().length).toBe(43);
  const field = list.getByRole('textbox', { hidden: true });
  await act(async () => void fireEvent.input(field, { target: { value: 'M2' } }));
  // "M2" matches m20 to m29, so the search ignores case.
  expect(names().length).toBe(10);
});
