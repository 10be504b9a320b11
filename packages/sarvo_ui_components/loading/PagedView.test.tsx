import { act, screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { openScreen } from '../testing/openScreen.tsx';
import { PagedView } from './PagedView.tsx';
import { usePaged } from './usePaged.ts';

afterEach(() => void vi.unstubAllGlobals());

/** The end of the list is in sight as long as fewer rows than this are drawn. */
let window = 0;
/**
 * Covers just the part of IntersectionObserver that is used here. It answers once per observe
 * call, so loading goes on only if the list observes its end again after a page.
 */
class Sight {
  readonly #tell: (entries: readonly object[]) => void;
  constructor(tell: (entries: readonly object[]) => void) {
    this.#tell = tell;
  }
  observe() {
    const isIntersecting = screen.queryAllByText(/^Row/).length < window;
    // Answers after observe has returned, as a real observer does.
    queueMicrotask(() => this.#tell([{ isIntersecting }]));
  }
  disconnect() {}
}

test('a history loads on by itself until the window is full, and draws no row twice', async () => {
  vi.stubGlobal('IntersectionObserver', Sight);
  window = 16;
  // A purchase of today moves the last of a page to the next one.
  const loadPage = vi.fn(async (page: number) => {
    // Pages overlap by one entry: page 1 holds 0 to 4, page 2 holds 4 to 8.
    const first = (page - 1) * 4;
    const items = [0, 1, 2, 3, 4].map((index) => ({ id: String(first + index) }));
    return ok({ items, isLast: page === 20 });
  });
  const drawn: string[] = [];
  const draw = ({ id }: { readonly id: string }) => {
    // Notes each call, so a repeated id shows up whether an entry came twice or a drawn row was
    // drawn again.
    drawn.push(id);
    return <Text>{`Row ${id}`}</Text>;
  };
  function History() {
    return <PagedView list={usePaged(loadPage)} screenName="history" renderItem={draw} />;
  }
  await openScreen(<History />);
  await act(async () => void (await vi.waitUntil(() => drawn.length >= 16)));
  // n pages give 4n + 1 different rows: 13 after three, still short of 16, and 17 after four. The
  // last page is the 20th, so it isn't the end of the list that stops the loading.
  const pages = loadPage.mock.calls.length;
  expect(pages).toBe(4);
  expect(drawn).toEqual(Array.from(new Set(drawn)));
  screen.getByText('Row 0');
});
