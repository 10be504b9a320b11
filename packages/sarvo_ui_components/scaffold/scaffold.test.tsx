/*
 * Tests how the scaffold's parts behave: the offline hook, the footer's shadow and focus handling,
 * the room at the end of a tab, and the footer heights that messages heed. Nothing is laid out
 * here, so the tests supply sizes themselves, by defining scroll dimensions, replacing the
 * window's height or calling a layout handler through `measure`. The offline test drives a mocked
 * `expo-network` through the `network` object: `current` is the answer to a question, `tell` a
 * change reported later. That promise can be settled just once, so a second test of the hook would
 * need a fresh one.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { type NetworkState, NetworkStateType } from 'expo-network';
import { Platform, Text, TextInput } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { footers, PrimaryButton } from 'sarvo_ui';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openScreen } from '../testing/openScreen.tsx';
import { BottomSpace } from './BottomSpace.tsx';
import { StickyFooterShadow } from './StickyFooterShadow.tsx';
import { TabContext } from './TabContext.ts';
import { useIsOffline } from './useIsOffline.ts';

/**
 * `vi.mock` is moved above the imports, so what its factory refers to has to be created up there
 * as well.
 */
const network = vi.hoisted(() => ({
  current: Promise.withResolvers<NetworkState>(),
  // Goes nowhere until the hook subscribes and its listener takes this place.
  tell: (_: NetworkState) => {},
}));
vi.mock('expo-network', () => ({
  NetworkStateType: { NONE: 'NONE', WIFI: 'WIFI' },
  // Stays unanswered until the test resolves it, so that a change can be made to come first.
  getNetworkStateAsync: () => network.current.promise,
  addNetworkStateListener: (listener: (state: NetworkState) => void) => {
    network.tell = listener;
    return { remove: () => {} };
  },
}));

test('a change of the connection outweighs the answer to an older question', async () => {
  const { result } = renderHook(useIsOffline);
  expect(result.current).toBe(false);
  act(() => network.tell({ type: NetworkStateType.NONE }));
  expect(result.current).toBe(true);
  // The awaited `act` lets the hook's `then` run before the check. Otherwise the next line would
  // pass even if the late answer were heeded.
  await act(async () => network.current.resolve({ type: NetworkStateType.WIFI }));
  expect(result.current).toBe(true);
  act(() => network.tell({ type: NetworkStateType.WIFI }));
  expect(result.current).toBe(false);
});

test('the footer casts a shadow only while content goes on above and below', async () => {
  vi.useFakeTimers();
  render(<StickyFooterShadow content={<Text>Content</Text>} />);
  const content = screen.getByText('Content').closest('[tabindex]') as HTMLElement;
  // Content of 900 in a view of 500 can be scrolled from 0 to 400.
  Object.defineProperties(content, { scrollHeight: { value: 900 }, offsetHeight: { value: 500 } });
  const opacityAt = async (scrollTop: number) => {
    // A second of fake time passes before the scroll and again after it, so that the opacity is
    // read when timed updates are through.
    await act(async () => vi.advanceTimersByTimeAsync(1000));
    fireEvent.scroll(content, { target: { scrollTop } });
    await act(async () => vi.advanceTimersByTimeAsync(1000));
    return Number(screen.getByTestId('__stickyFooterShadow__').style.opacity);
  };
  expect(await opacityAt(1)).toBe(1);
  // Scroll offsets can be fractions: half a pixel short of the end at 400 has to count as the end.
  expect(await opacityAt(399.5)).toBe(0);
  expect(await opacityAt(200)).toBe(1);
  expect(await opacityAt(0)).toBe(0);
  vi.useRealTimers();
});

// The inset, then the height expected: 48 more of inset adds 28 of room, so the two are not simply
// summed.
test.each([
  [0, 80],
  [48, 108],
])(
  "where a phone's own buttons take %i, the end of a tab stays clear of what stands above them",
  (bottom, room) => {
    const { container } = render(
      <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom }}>
        <TabContext value>
          <BottomSpace />
        </TabContext>
      </SafeAreaInsetsContext>,
    );
    expect(container.querySelector('div')?.style.height).toBe(`${room}px`);
  },
);

test('on phones, a tap that no button takes leaves the field, which then says what is wrong with it', () => {
  const buttons = (
    <>
      <PrimaryButton text="Works" onPressed={() => {}} />
      <Text>Grey</Text>
    </>
  );
  render(<StickyFooterShadow content={<TextInput />} footer={buttons} />);
  const field = screen.getByRole('textbox');
  // Focuses the field anew, so that the second tap does not start from what the first one left.
  const keepsFocus = (name: string) => {
    field.focus();
    fireEvent.mouseDown(screen.getByText(name));
    fireEvent.mouseUp(screen.getByText(name));
    return document.activeElement === field;
  };
  const { OS } = Platform;
  // `Platform` is shared with the other tests, so its `OS` is put back even when the expectation
  // fails.
  onTestFinished(() => void Object.assign(Platform, { OS }));
  Object.assign(Platform, { OS: 'ios' });
  expect([keepsFocus('Works'), keepsFocus('Grey')]).toEqual([true, false]);
});

test.each([
  [844, false],
  [200, true],
])('in a window %i high, whether the buttons scroll with the page: %s', (height, scrolls) => {
  const window = vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height);
  onTestFinished(() => window.mockRestore());
  render(<StickyFooterShadow content={<Text>Contract</Text>} footer={<Text>Sign</Text>} testID="page" />);
  const isInPage = () => screen.getByTestId('page').contains(screen.getByText('Sign'));
  expect(isInPage()).toBe(scrolls);
  // As a keyboard does.
  window.mockReturnValue(1044 - height);
  // 1044 is the sum of both heights: 844 shrinks to 200, and 200 grows to 844. The buttons must
  // stay where the first height put them.
  fireEvent(globalThis.window, new Event('resize'));
  expect(isInPage()).toBe(scrolls);
});

test('messages stand above the buttons of the page in front, and only of that', async () => {
  const navigator = await openScreen(<StickyFooterShadow content={null} footer={<Text>Pay</Text>} />, {
    isSecond: true,
  });
  measure(screen.getByText('Pay').parentElement, 64);
  expect(footers.state).toEqual([64]);
  // The empty first screen is in front now, and the height of the page that left must not linger.
  await act(async () => navigator.pop());
  expect(footers.state).toEqual([]);
});

test('in a tab without buttons of its own, messages stand right above the navigation bar', async () => {
  await openScreen(
    <TabContext value={true}>
      <StickyFooterShadow content={null} />
    </TabContext>,
  );
  const footer = screen.getByTestId('__stickyFooterShadow__').parentElement;
  const heights = [...(footer?.children ?? [])].map((it) =>
    Number.parseFloat((it as HTMLElement).style.height),
  );
  // `filter(Boolean)` drops the NaN of children without a height, which would make the maximum
  // NaN. The 0 stands in when none is left, where `Math.max` would give -Infinity.
  measure(footer, Math.max(0, ...heights.filter(Boolean)));
  expect(footers.state).toEqual([]);
});

/** Nothing has a size here. */
function measure(element: HTMLElement | null, height: number): void {
  // React Native for Web keeps a view's `onLayout` handler on its element under this name. An
  // element that is null or has no such handler makes the call throw.
  const measured = element as HTMLElement & { __reactLayoutHandler: (event: object) => void };
  act(() => measured.__reactLayoutHandler({ nativeEvent: { layout: { height } } }));
}
