/*
 * Checks the app bar on a screen opened with a navigator, so that going back and opening sheets
 * really happen. The tests look at headings and buttons as a screen reader finds them, and at
 * `canPop()` to learn whether a screen was closed.
 */
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { SearchBar } from '../inputs/search/SearchBar.tsx';
import { openScreen, tap } from '../testing/openScreen.tsx';
import { SarvoAppBar } from './SarvoAppBar.tsx';

const backButton = '__SarvoAppBarBackButton__';

test('the first screen has no way back', async () => {
  await openScreen(<SarvoAppBar title="Home" />);
  expect(screen.getByRole('heading', { name: 'Home' })).toBeTruthy();
  // `queryBy…` gives null for what is absent, where `getBy…` would throw.
  expect(screen.queryByTestId(backButton)).toBeNull();
});

test('a bar without a title has no heading', async () => {
  await openScreen(<SarvoAppBar />);
  expect(screen.queryByRole('heading')).toBeNull();
});

test('a page that begins with a search field has a title all the same', async () => {
  await openScreen(
    <SarvoAppBar title="News" searchBar={<SearchBar onSearch={vi.fn()} onClear={vi.fn()} />} />,
  );
  expect(screen.getByRole('heading', { name: 'News', level: 1 })).toBeTruthy();
});

test('the back arrow closes its screen', async () => {
  const navigator = await openScreen(<SarvoAppBar />, { isSecond: true });
  await tap(screen.getByTestId(backButton));
  // `isSecond` put a screen beneath this one; with nothing left to pop, the upper one has gone.
  expect(navigator.canPop()).toBe(false);
});

test('a back arrow of its own leaves the screen open', async () => {
  const onGoBack = vi.fn();
  const navigator = await openScreen(<SarvoAppBar onGoBack={onGoBack} />, { isSecond: true });
  await tap(screen.getByTestId(backButton));
  expect(onGoBack).toHaveBeenCalledOnce();
  // The bar's own handler replaces the closing, so the second screen is still there to pop.
  expect(navigator.canPop()).toBe(true);
});

test('more actions open in a sheet, which stays open when one is chosen', async () => {
  const onTap = vi.fn();
  await openScreen(<SarvoAppBar moreActionsMenuItems={[{ title: 'Share', onTap }]} />);
  await tap(screen.getByTestId('__SarvoAppBarMoreActionsButton__'));
  await tap(screen.getByRole('button', { name: 'Share' }));
  expect(onTap).toHaveBeenCalledOnce();
  // Choosing an item runs its `onTap` and nothing more; here it takes a tap on the backdrop to
  // close the sheet.
  expect(screen.getByRole('dialog')).toBeTruthy();
  await tap(screen.getByTestId('sheet-backdrop'));
  expect(screen.queryByRole('dialog')).toBeNull();
});
