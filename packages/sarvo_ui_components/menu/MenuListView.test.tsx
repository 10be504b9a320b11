/*
 * Draws a menu of three entries and checks which headings appear and what a tap calls.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { MenuListView } from './MenuListView.tsx';

test('an entry without a title draws only what stands below it, and the last one nothing', () => {
  const onTap = vi.fn();
  render(
    <MenuListView
      scrollable={false}
      items={[
        { title: '', sectionTitleBelow: 'Account' },
        { title: 'Profile', onTap, sectionTitleBelow: '  ' },
        { title: 'Topics', onTap, subItems: [{ title: 'Loans', onTap }], sectionTitleBelow: 'Never shown' },
      ]}
    />,
  );
  // Blank section titles are dropped after trimming, and no separator follows the last entry, so
  // only the first heading is left, in capitals.
  expect(screen.getAllByRole('heading').map((heading) => heading.textContent)).toEqual(['ACCOUNT']);
  const [profile, topics] = screen.getAllByRole('button');
  fireEvent.click(profile as HTMLElement);
  fireEvent.click(topics as HTMLElement);
  // The tap on Topics both unfolds it and calls its onTap.
  expect(onTap).toHaveBeenCalledTimes(2);
  expect(topics?.getAttribute('aria-expanded')).toBe('true');
  fireEvent.click(screen.getByRole('button', { name: 'Loans' }));
  expect(onTap).toHaveBeenCalledTimes(3);
});
