/*
 * Checks card widths, the instalment strip, the paged carousel and the load-more handler in a
 * rendered DOM. Nothing really scrolls in the tests that replace `HTMLElement.prototype.scroll`
 * with a spy: they look at where a list was told to go, and a carousel learns of a new page only
 * through a scroll event fired by hand or a changed `page`. Tests of the interval run on fake
 * timers and put the real ones back at their end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { expect, test, vi } from 'vitest';
import { offerCardWidth } from '../offers/OfferCard.tsx';
import { CardList, getCardWidth } from './CardList.tsx';
import { InstallmentPlan } from './InstallmentPlan.tsx';
import { loadMoreController } from './loadMoreController.ts';
import { PagedCarousel } from './PagedCarousel.tsx';

// The comparison is exact, so the row with 284.5 also holds that widths are not rounded to whole
// pixels.
test.each([
  [getCardWidth(400, 1), 400],
  [getCardWidth(400, 3), 360],
  [getCardWidth(800, 2), 400],
  [getCardWidth(800, 0), 360],
  [offerCardWidth(375, false), 343],
  [offerCardWidth(375, true), 284.5],
])('a card of width %d', (width, expected) => {
  expect(width).toBe(expected);
});

test('in a wide window, two cards are both seen whole', () => {
  const draw = (index: number) => <p>{index}</p>;
  render(<CardList isLoading={false} itemCount={2} itemBuilder={draw} loadingItemBuilder={draw} />);
  // The width comes from the inline style of the card's wrapper. Without one, `parseFloat` gives
  // NaN and the comparison below fails.
  const width = Number.parseFloat(screen.getByText('1').parentElement?.style.width ?? '');
  expect(12 + 2 * width).toBeLessThanOrEqual(640);
});

test('the strip follows its selection, and catches up on the second draw without one', () => {
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
  const draw = (selected: number) => (
    <InstallmentPlan title="Plans" plans={[3, 6, 9, 12]} selected={selected} onSelected={() => {}} />
  );
  const { rerender } = render(draw(9));
  // The horizontal targets of all scroll calls so far, in their order.
  const places = () => scrollTo.mock.calls.map(([options]) => (options as ScrollToOptions).left);
  rerender(draw(9));
  expect(places()).toEqual([]);
  rerender(draw(9));
  rerender(draw(12));
  rerender(draw(24));
  // The three later draws scroll once each. Plans 9 and 12 stand at index 2 and 3, which at 56 a
  // plan gives 112 and 168; 24 is not among the plans and leads back to 0.
  expect(places()).toEqual([112, 168, 0]);
});

test.each(['focusIn', 'touchStart', 'pointerEnter'] as const)(
  'pages that turn by themselves stop for good at the first %s',
  (event) => {
    vi.useFakeTimers();
    const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
    const drawPage = (page: string) => <p>{page}</p>;
    render(
      <PagedCarousel pages={['a', 'b']} keyOf={String} drawPage={drawPage} width={300} interval={1000} />,
    );
    // The carousel scrolls to its page as it mounts; without this, that call would be counted as a
    // turn.
    scrollTo.mockClear();
    vi.advanceTimersByTime(1000);
    expect(scrollTo).toHaveBeenCalledOnce();
    fireEvent[event](screen.getByText('a'), { changedTouches: [{ identifier: 0 }] });
    // A timer still running would scroll again every second, as the carousel hears of no new page
    // and stays at the first. A minute without another call shows that the interval is gone, not
    // merely put off.
    vi.advanceTimersByTime(60_000);
    expect(scrollTo).toHaveBeenCalledOnce();
    vi.useRealTimers();
  },
);

/** An app of these screens, the first of them open. */
function coreOf(screens: Readonly<Record<string, () => ReactNode>>): SarvoCore {
  // Each key is both the type and the route name of its screen. `start` opens '/', so the screens
  // must include that key.
  const routes = Object.entries(screens).map(([type, child]) =>
    sarvoRoute({ module: 'Test', type, routeName: type, prefix: '', child }),
  );
  const core = new SarvoCore(new ServiceLocator(), routes);
  core.navigator.start('/');
  render(
    <CoreProvider value={core}>
      <NavigatorView navigator={core.navigator} />
    </CoreProvider>,
  );
  return core;
}

test('nothing turns under another page, where nobody sees what analytics would count as seen', () => {
  vi.useFakeTimers();
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
  const carousel = { pages: ['a', 'b'], keyOf: String, drawPage: () => null, width: 300, interval: 1000 };
  const core = coreOf({ '/': () => <PagedCarousel {...carousel} /> });
  // The same screen is pushed onto itself, so two carousels with an interval are mounted, one over
  // the other. The single scroll call expected below means that only one of them turns. `void`
  // drops the result of the push, so that `act` has nothing to wait for.
  act(() => void core.navigator.pushTyped({ package: 'Test', screen: '/' }));
  scrollTo.mockClear();
  vi.advanceTimersByTime(1000);
  expect(scrollTo).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test('what browsers do to pages under another screen chooses none of them', () => {
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
  const onPageChanged = vi.fn();
  const drawPage = (page: string) => <p>{page}</p>;
  const carousel = { pages: ['a', 'b', 'c'], keyOf: String, drawPage, width: 300, page: 2, onPageChanged };
  const core = coreOf({ '/': () => <PagedCarousel {...carousel} />, other: () => null });
  act(() => void core.navigator.pushTyped({ package: 'Test', screen: 'other' }));
  scrollTo.mockClear();
  // The scroll view is the one with a tabIndex of 0. The event has to be fired on it, because
  // React doesn't let scroll events bubble.
  const list = screen.getByText('a').closest('[tabindex="0"]') as HTMLElement;
  // An offset of 300 at a width of 300 would be page 1, while page 2 is the one in front. The
  // carousel must drop the event as long as it is covered.
  fireEvent.scroll(Object.assign(list, { scrollLeft: 300 }));
  expect(onPageChanged).not.toHaveBeenCalled();
  act(() => core.navigator.pop());
  // Back on top, it scrolls to the page it had kept: 2 * 300 = 600.
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ left: 600 }));
});

test('after the last page comes the first, past none of those between', () => {
  vi.useFakeTimers();
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
  const pages = { pages: ['a', 'b', 'c'], keyOf: String, drawPage: () => null };
  const { rerender } = render(<PagedCarousel {...pages} width={300} page={1} interval={1000} />);
  vi.advanceTimersByTime(1000);
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ left: 600, behavior: 'smooth' }));
  // The mocked scroll never tells the carousel that it has arrived at page 2, so the changed
  // `page` does. The next turn is then (2 + 1) % 3 = 0, which is scrolled to without animation.
  rerender(<PagedCarousel {...pages} width={300} page={2} interval={1000} />);
  vi.advanceTimersByTime(1000);
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ left: 0, behavior: 'auto' }));
  vi.useRealTimers();
});

test('of cards that the customer turns, screen readers have the one that the page is about', () => {
  const drawPage = (page: string) => <h2>{page}</h2>;
  render(<PagedCarousel pages={['a', 'b', 'c']} keyOf={String} drawPage={drawPage} width={300} page={1} />);
  // `getAllByRole` passes over what is aria-hidden. Without an interval, that is each page but the
  // current one.
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual(['b']);
});

test('a mouse turns the pages by an arrow at each edge that has more, a finger has none', () => {
  const scrollTo = vi.spyOn(HTMLElement.prototype, 'scroll').mockImplementation(() => {});
  const matchMedia = vi.spyOn(window, 'matchMedia');
  const open = (hasMouse: boolean) => {
    matchMedia.mockReturnValue({ matches: hasMouse } as MediaQueryList);
    const draw = (page: number) => (
      <PagedCarousel pages={['a', 'b']} keyOf={String} drawPage={() => null} width={300} page={page} />
    );
    const { rerender } = render(draw(0));
    return () => rerender(draw(1));
  };
  // This carousel stays mounted, but as it has no arrows, the queries further down find only those
  // of the second.
  open(false);
  expect(screen.queryByTestId('__mouseNext__')).toBeNull();
  const arrive = open(true);
  expect(screen.queryByTestId('__mousePrevious__')).toBeNull();
  const next = screen.getByTestId('__mouseNext__');
  fireEvent.click(next);
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ left: 300 }));
  // On the last page `hasNext` is false, and only the remembered click keeps the arrow there. It
  // goes when the pointer leaves.
  arrive();
  expect(next.isConnected, 'a click more would open what lies below').toBe(true);
  fireEvent.pointerLeave(next);
  expect(next.isConnected).toBe(false);
  matchMedia.mockRestore();
});

test('the next page is asked for beyond 70 % of the way', () => {
  const onLoadMore = vi.fn();
  const { onScroll } = loadMoreController(onLoadMore);
  const scroll = (y: number) =>
    onScroll?.({
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 1500 },
        layoutMeasurement: { height: 500 },
      },
    } as Parameters<NonNullable<typeof onScroll>>[0]);
  // The way to the end is 1500 - 500 = 1000, and 70 % of it is 700. The threshold itself is not
  // yet beyond, so 700 asks for nothing and 701 does.
  scroll(700);
  expect(onLoadMore).not.toHaveBeenCalled();
  scroll(701);
  expect(onLoadMore).toHaveBeenCalledOnce();
});
