/*
 * Runs a real navigator with a Home and a Loan route, and checks what a customer sees while a
 * screen's code loads, hangs, is missing or throws. Tests hand `openLoan` a `load` of their own,
 * open the Loan by its `open`, and then press buttons or move fake timers on. What the pages reach
 * for outside, such as `fetch`, `stop` and `requestAnimationFrame`, is replaced before each test
 * and put back after it. `changesUnderWay` is shared by the whole module, so a test that adds to
 * it must also delete from it.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ErrorObserver } from '../errors/ErrorObserver.ts';
import { ServiceLocator, token } from '../locator/ServiceLocator.ts';
import { NavigatorView } from '../navigator/NavigatorView';
import { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { SarvoCore } from '../SarvoCore.ts';
import { changesUnderWay } from './changesUnderWay.ts';
import { loadCode } from './loadCode.tsx';
import type { ScreenArguments } from './SarvoRoute.ts';
import { type Screen, screenRoute } from './screenRoute.ts';
import { screenType } from './screenType.ts';

interface LoanArguments extends ScreenArguments {
  readonly number: string;
}
const Home = screenType('Test', 'Home');
const Loan = screenType<LoanArguments>('Test', 'Loan');

/**
 * Home is already open when this returns, so one entry on the stack means that the Loan is closed
 * again. The push is not awaited, as the tests go on while the Loan is still open.
 */
function openLoan(load: () => Promise<Screen<LoanArguments>>) {
  const navigator = new SarvoNavigator([
    screenRoute(Home, { routeName: 'home' }, async () => () => <Text>Home</Text>),
    screenRoute(Loan, { routeName: 'loan' }, load),
  ]);
  navigator.start('test/home');
  render(<NavigatorView navigator={navigator} />);
  const open = () => act(async () => void navigator.pushTyped(Loan, { arguments: { number: '42' } }));
  return { navigator, open };
}

const reported = vi.fn();
/**
 * Kept because `restoreAllMocks` does not undo a plain assignment; `afterEach` puts it back by
 * hand.
 */
const { onError } = ErrorObserver;
beforeEach(() => {
  ErrorObserver.onError = reported.mockClear();
  vi.spyOn(console, 'error').mockReturnValue();
  // A reply that is not ok reads as an empty page: `openNewVersion` then finds no files and
  // returns, and `reloadPage` does not reload. Tests that want either to happen bring their own
  // `fetch`.
  vi.stubGlobal('fetch', async () => new Response('', { status: 503 }));
  vi.stubGlobal('stop', () => {});
  // Frames are drawn at once, so that loading, which waits for them, goes on inside `act`.
  vi.stubGlobal('requestAnimationFrame', (draw: () => void) => draw());
});
afterEach(() => {
  vi.useRealTimers();
  ErrorObserver.onError = onError;
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const LoanScreen = ({ number }: LoanArguments) => <Text>Loan {number}</Text>;
/**
 * `loadCode` rethrows what `isMissingCode` turns down, so the tests below need it to accept this
 * error.
 */
const missing = Object.assign(new Error('offline'), { name: 'AsyncRequireError' });
/**
 * Buttons are found by their Vietnamese labels: "Quay lại" goes back, "Thử lại" tries again.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));

test('a screen gets what it is opened with; another in its place is a type error', async () => {
  // @ts-expect-error
  screenRoute(Home, { routeName: 'home' }, async () => LoanScreen);
  const { open } = openLoan(async () => LoanScreen);
  await open();
  screen.getByText('Loan 42');
});

test('a tap shows a page before its code is asked for, and the way back from it', async () => {
  const frames: (() => void)[] = [];
  vi.stubGlobal('requestAnimationFrame', (draw: () => void) => frames.push(draw));
  // `splice(0)` empties the list before anything is drawn, so a frame that is asked for meanwhile
  // waits for the next `paint`.
  const paint = () =>
    act(async () => {
      for (const draw of frames.splice(0)) draw();
    });
  const load = vi.fn(() => new Promise<typeof LoanScreen>(() => {}));
  const { navigator, open } = openLoan(load);
  await paint();
  await open();
  screen.getByRole('progressbar');
  expect(load).not.toHaveBeenCalled();
  await paint();
  await paint();
  expect(load).toHaveBeenCalledOnce();
  await press('Quay lại');
  expect(navigator.stack.entries).toHaveLength(1);
});

test('a screen whose code does not arrive says so, and leaves a way on and a way back', async () => {
  // Only the first call fails; later ones bring the screen. The calls go: failure, failure (queued
  // again below), screen. Opening the Loan anew therefore has to call `load` again.
  const load = vi.fn(async () => LoanScreen).mockRejectedValueOnce(missing);
  const { navigator, open } = openLoan(load);
  await open();
  screen.getByText('Trang này chưa tải được');
  await press('Quay lại');
  expect(navigator.stack.entries).toHaveLength(1);

  load.mockRejectedValueOnce(missing);
  await open();
  await press('Thử lại');
  screen.getByText('Loan 42');
});

test('a screen whose code never comes says so too, and is there as soon as it does', async () => {
  vi.useFakeTimers();
  // A placeholder until the promise is made. Its executor runs synchronously, so `arrive` is the
  // real `resolve` before anyone calls it.
  let arrive = (_: typeof LoanScreen) => {};
  const code = new Promise<typeof LoanScreen>((resolve) => {
    arrive = resolve;
  });
  const { open } = openLoan(() => code);
  await open();
  await act(() => vi.advanceTimersByTimeAsync(20_000));
  screen.getByText('Trang này chưa tải được');
  // Nobody taps here: the late code must replace the message by itself.
  await act(async () => arrive(LoanScreen));
  screen.getByText('Loan 42');
});

test('where a connection hangs, the second try starts the app anew, and asks before anything typed is lost', async () => {
  vi.useFakeTimers();
  // The page is not empty, so `reloadPage` may reload, but it names no script, so `openNewVersion`
  // sees no other version. Each reload counted here thus comes from trying again.
  vi.stubGlobal('fetch', async () => new Response('the app'));
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  const { navigator, open } = openLoan(() => new Promise(() => {}));
  const wait = () => act(() => vi.advanceTimersByTimeAsync(20_000));
  await open();
  await wait();
  await press('Thử lại');
  expect(reload).not.toHaveBeenCalled();
  await wait();
  const request = {};
  // A request under way holds the reload back; once it is deleted, the reload follows within a
  // second. The same object must be added and deleted.
  changesUnderWay.add(request);
  await press('Thử lại');
  expect(reload).not.toHaveBeenCalled();
  changesUnderWay.delete(request);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(reload).toHaveBeenCalledOnce();

  // Input is held by Home, below the Loan, and counts too: the app now offers a button and reloads
  // only when that is pressed.
  navigator.stack.entries[0]?.holdInput(() => {});
  await wait();
  await press('Tải lại ứng dụng');
  expect(reload).toHaveBeenCalledTimes(2);
});

test('what is no screen, and does not arrive, says so on a page of its own, which goes with it', async () => {
  const { navigator } = openLoan(async () => LoanScreen);
  // The first failure is that of `loadCode` itself, the second that of the page it then pushes.
  // The tap makes the third call, which brings "rates"; the page closes with it, and so settles
  // the promise.
  const load = vi
    .fn(async () => 'rates')
    .mockRejectedValueOnce(missing)
    .mockRejectedValueOnce(missing);
  const rates = loadCode(navigator, load);
  await screen.findByText('Trang này chưa tải được');
  await press('Thử lại');
  expect(await rates).toBe('rates');
  expect(navigator.stack.entries).toHaveLength(1);

  // From here on every call fails, so only going back can end the wait, with `undefined`.
  load.mockRejectedValue(missing);
  const none = loadCode(navigator, load);
  await screen.findByText('Trang này chưa tải được');
  await press('Quay lại');
  expect(await none).toBeUndefined();
});

describe('where the host has a newer version', () => {
  const reload = vi.fn();
  // Must keep the form that `openNewVersion` searches for, with `src` first and a path that begins
  // with "/_expo".
  const files = (name: string) => `<script src="/_expo/${name}.js" defer></script>`;
  beforeEach(() => {
    // The version that was reloaded for is remembered here; left over from another test, it would
    // stop the reload.
    sessionStorage.clear();
    vi.spyOn(window.location, 'reload').mockImplementation(reload.mockClear());
    vi.stubGlobal('fetch', async () => new Response(files('new')));
  });
  const openMissing = () => openLoan(() => Promise.reject(missing));

  test('a screen that is gone brings it at once, but not again and again', async () => {
    const first = openMissing();
    await first.open();
    expect(reload).toHaveBeenCalledOnce();
    cleanup();

    // "/_expo/new.js" is remembered from the first opening, so the second throws `OldVersion` in
    // place of reloading, and the count stays at 1 until the customer presses the button.
    await openMissing().open();
    expect(reload).toHaveBeenCalledOnce();
    await press('Tải phiên bản mới');
    expect(reload).toHaveBeenCalledTimes(2);
  });

  test('so does what is no screen', async () => {
    const { navigator } = openMissing();
    await act(async () => void loadCode(navigator, () => Promise.reject(missing)));
    await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  });

  test('nothing that was typed is lost unasked', async () => {
    const { navigator, open } = openMissing();
    // Held before the Loan opens, so the top entry is still Home.
    navigator.stack.top?.holdInput(() => {});
    await open();
    screen.getByText('Ứng dụng có phiên bản mới');
    expect(reload).not.toHaveBeenCalled();
    await press('Quay lại');
    screen.getByText('Home');
  });

  test('the answer to what was sent comes first', async () => {
    vi.useFakeTimers();
    const request = {};
    changesUnderWay.add(request);
    await openMissing().open();
    await act(() => vi.advanceTimersByTimeAsync(5000));
    expect(reload).not.toHaveBeenCalled();
    changesUnderWay.delete(request);
    await act(() => vi.advanceTimersByTimeAsync(1000));
    expect(reload).toHaveBeenCalledOnce();
  });
});

test('a screen that fails while it is drawn does not blame the network, is reported, and can be tried again', async () => {
  const fault = new TypeError('rate of undefined');
  let isBroken = true;
  const { open } = openLoan(async () => (loan) => {
    if (isBroken) throw fault;
    return <LoanScreen {...loan} />;
  });
  await open();
  screen.getByText('Trang này đang gặp sự cố');
  // One report with one argument, however often React draws the component before it gives up.
  expect(reported.mock.calls).toEqual([[fault]]);

  isBroken = false;
  await press('Thử lại');
  screen.getByText('Loan 42');
});

test('what a screen shares with others is there before it is drawn', async () => {
  const Rate = token<string>('Rate');
  const core = SarvoCore.newInstance(new ServiceLocator(), []);
  // Home reads `Rate` while it is drawn, so it can show "7 %" only if `register` has been loaded
  // and run by then.
  const route = screenRoute(
    Home,
    { routeName: 'home', register: async () => (locator) => locator.registerSingleton(Rate, '7 %') },
    async () => () => <Text>{core.di.get(Rate)}</Text>,
  );
  const navigator = new SarvoNavigator([route]);
  navigator.start('test/home');
  render(<NavigatorView navigator={navigator} />);
  await screen.findByText('7 %');
});
