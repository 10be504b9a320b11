/*
 * Taps both tabs while 'All' stays selected, and expects `onSelected` to hear of 'Loans' alone.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { tap } from '../testing/openScreen.tsx';
import { CategoryTabs } from './CategoryTabs.tsx';

test('a tap on the category that is shown already changes nothing', async () => {
  const tabs = ['All', 'Loans'].map((title) => ({ id: title, title }));
  const onSelected = vi.fn();
  render(<CategoryTabs tabs={tabs} selectedId="All" onSelected={onSelected} />);
  for (const name of ['All', 'Loans']) await tap(screen.getByRole('tab', { name }));
  // Compares the whole list of calls: one for 'All' would add `[tabs[0], 0]` in front and fail.
  expect(onSelected.mock.calls).toEqual([[tabs[1], 1]]);
});
