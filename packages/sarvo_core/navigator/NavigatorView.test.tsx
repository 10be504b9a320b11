/*
 * Drives a `SarvoNavigator` through its rendered view and checks what customers and callers get
 * from it: the names on the stack, the promises of pushes, the focus and which taps count. A fresh
 * navigator with a home page is started and drawn before each test, and the helpers below open
 * pages or send taps inside `act`, so that React has settled before anything is checked. Tests on
 * quick taps freeze `performance.now` and move it by hand. One test swaps the default view for the
 * phones' one, on the same navigator.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { useContext, useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ScreenArguments, sarvoRoute } from '../routes/SarvoRoute.ts';
import { screenType } from '../routes/screenType.ts';
import type { NavigatorEntry } from './NavigatorEntry.ts';
import { NavigatorView } from './NavigatorView';
import { NavigatorView as PhonesView } from './NavigatorView.tsx';
import { SarvoNavigator } from './SarvoNavigator.ts';
import { EntryContext, useBackGuard, useEntry } from './useEntry.ts';
import { useFocusAgain } from './useFocusAgain.ts';
import { useIsNew } from './useIsNew';

/**
 * Joining turns a missing value into an empty string, so Home without arguments has the heading
 * "Home " with a space at its end. The button closes the entry that this screen was drawn for,
 * which need not be the top one.
 */
function TestScreen({ name, value }: { name: string; value?: unknown }) {
  const entry = useEntry();
  return (
    <>
      <Text accessibilityRole="header">{[name, value].join(' ')}</Text>
      <TextInput accessibilityLabel={`${name} note`} />
      <Pressable accessibilityRole="button" onPress={() => entry.close(`${name} result`)}>
        <Text>Close {name}</Text>
      </Pressable>
    </>
  );
}

function StubbornScreen() {
  useBackGuard(() => false);
  return <Text>Stubborn</Text>;
}

/**
 * The route name is the type in lower case: `page('Loans')` finds the screen by its type, while
 * the stack lists it as "loans".
 */
const route = (type: string) =>
  sarvoRoute({
    module: 'TiroTestProd',
    packageName: 'TiroTest',
    type,
    routeName: type.toLowerCase(),
    // Arguments are undefined for a screen opened without options, as the first one is by `start`.
    child: (screenArguments) =>
      type === 'Stubborn' ? <StubbornScreen /> : <TestScreen name={type} value={screenArguments?.value} />,
  });

let navigator: SarvoNavigator;
beforeEach(() => {
  navigator = new SarvoNavigator(['Home', 'Loans', 'Cards', 'Stubborn'].map(route));
  // The stack needs its first entry before the view is drawn, for the phones' view takes its
  // initial routes from it.
  navigator.start('tiro_test/home');
  render(<NavigatorView navigator={navigator} />);
});
// A clock frozen by `stopClock` would otherwise stand still in the tests that follow.
afterEach(() => void vi.restoreAllMocks());

const page = (name: string) => screenType<ScreenArguments | undefined, unknown>('TiroTest', name);
/**
 * The promise travels inside an object. Returned bare from an async function it would be awaited
 * by `act`, which would then hang until the screen closes.
 */
const open = (name: string, value?: unknown) =>
  act(async () => ({
    result: navigator.pushTyped(page(name), { arguments: { value } }),
  }));
const names = () => navigator.stack.entries.map((entry) => entry.content.name);
const tap = (element: HTMLElement, clientX: number, clientY: number) =>
  act(async () => {
    // A detail of 1 marks a click made by a pointer. `fireEvent.click` leaves it at 0, as a press
    // by keyboard has it, so tests that aren't about taps use that.
    for (const type of ['mousedown', 'click'])
      element.dispatchEvent(new MouseEvent(type, { bubbles: true, detail: 1, clientX, clientY }));
  });
/** All taps are quick ones then, however slow the machine is. */
const stopClock = () => vi.spyOn(performance, 'now').mockReturnValue(performance.now());
/**
 * Entries are drawn in stack order, so the last heading belongs to the topmost screen that has
 * one.
 */
const heading = () => screen.getAllByRole('heading').at(-1)?.textContent;

test('a pushed screen gets its arguments and gives its result', async () => {
  const { result } = await open('Loans', 42);
  expect(heading()).toBe('Loans 42');
  await act(async () => fireEvent.click(screen.getByText('Close Loans')));
  expect(await result).toBe('Loans result');
  expect(heading()).toBe('Home ');
});

test('what a page or its dialog opens late is known to come from there', async () => {
  // Holds the navigator that the dialog finds in its context, to be used once the dialog is gone.
  let later = navigator;
  function Later() {
    later = useContext(EntryContext)?.navigator ?? later;
    return null;
  }
  await act(async () => void navigator.showDialog(() => <Later />));
  const dialog = navigator.stack.top;
  await act(async () => {
    navigator.pop();
    void later.pushTyped(page('Loans'));
    void navigator.pushTyped(page('Cards'));
  });
  // Home is cut off first. Loans names the dialog as its opener although that has left the stack;
  // Cards, pushed right after through the plain navigator, has none, so the opener doesn't leak
  // into the next push.
  expect(navigator.stack.entries.slice(1).map(({ opener }) => opener)).toEqual([dialog, undefined]);
});

test('a tap that a slow phone comes to only after the next screen is there presses nothing on it', async () => {
  // An event bears the time of its creation, so this one is older than the Loans screen on which
  // it's dispatched.
  const late = new MouseEvent('click', { bubbles: true, detail: 1 });
  await open('Loans');
  await act(async () => void screen.getByText('Close Loans').dispatchEvent(late));
  expect(names()).toEqual(['home', 'loans']);
  await act(async () => fireEvent.click(screen.getByText('Close Loans')));
  expect(names()).toEqual(['home']);
});

test('a new screen lets no second tap of a double one through, but any tap elsewhere, and whoever comes back from there', async () => {
  stopClock();
  const isOpen = (name: string) => names().includes(name);
  await tap(screen.getByLabelText('Home note'), 200, 300);
  await open('Loans');
  // Only 10 pixels away from the tap before the screen opened, and at the same frozen moment: it
  // counts as the second half of a double tap. The one at 30, 30 is far enough off to press.
  await tap(screen.getByText('Close Loans'), 210, 290);
  expect(isOpen('loans')).toBe(true);
  await tap(screen.getByText('Close Loans'), 30, 30);
  expect(isOpen('loans')).toBe(false);
  // The last tap before this opening was at 30, 30. A tap elsewhere, here on the heading, ends the
  // guard, so that the same spot presses again.
  await open('Loans');
  await tap(screen.getByRole('heading', { name: /Loans/ }), 200, 300);
  await tap(screen.getByText('Close Loans'), 30, 30);
  expect(isOpen('loans')).toBe(false);
});

test('so does a new step on the same screen', async () => {
  stopClock();
  function Steps() {
    const [step, setStep] = useState(1);
    useIsNew(step);
    return <Text onPress={() => setStep(step + 1)}>Step {step}</Text>;
  }
  await act(async () => void navigator.showDialog(() => <Steps />));
  const step = screen.getByText(/^Step/);
  // The first tap leads to step 2 and the second, 10 pixels beside it, is swallowed. React keeps
  // the same element for both steps, so `step` stays valid throughout.
  for (const clientX of [200, 210]) await tap(step, clientX, 300);
  expect(step.textContent).toBe('Step 2');
  await tap(step, 30, 300);
  expect(step.textContent).toBe('Step 3');
});

test('a dialog that comes by itself lets no tap through that was meant for what it covers', async () => {
  // The argument reads the clock already frozen, so time stands 500 ms after that moment and no
  // recent tap explains the shield.
  stopClock().mockReturnValue(performance.now() + 500);
  await act(async () => void navigator.showDialog(() => <Text>Paid already</Text>));
  const shield = screen.getByText('Paid already').closest('[tabindex="-1"]')?.lastElementChild;
  expect(shield).toMatchObject({ hidden: false, style: { width: '100%', height: '100%' } });
  await vi.waitFor(() => expect(shield).toHaveProperty('hidden', true));
});

test('a second tap on a grey button presses nothing that the first has switched on', async () => {
  const clock = stopClock();
  const onPress = vi.fn();
  function Footer() {
    const [isOn, setOn] = useState(false);
    return (
      <Text onPress={() => setOn(true)}>
        Footer <Pressable role="button" aria-label="Pay" disabled={!isOn} onPress={onPress} />
      </Text>
    );
  }
  await act(async () => void navigator.showDialog(() => <Footer />));
  await tap(screen.getByText('Footer'), 0, 0);
  const button = screen.getByRole('button', { name: 'Pay' });
  expect(button).toHaveProperty('disabled', false);
  await tap(button, 0, 0);
  expect(onPress).not.toHaveBeenCalled();
  // Half a second later the same spot counts as a new tap, and the button works.
  clock.mockReturnValue(performance.now() + 500);
  await tap(button, 0, 0);
  expect(onPress).toHaveBeenCalledOnce();
});

test('a screen below keeps what was typed', async () => {
  fireEvent.change(screen.getByLabelText('Home note'), { target: { value: 'mine' } });
  await open('Loans');
  await act(async () => navigator.pop());
  // The lower page stays mounted while covered; drawing it anew would give an empty field.
  expect(screen.getByLabelText('Home note')).toHaveProperty('value', 'mine');
});

test('a page leaves with all that it shows, so that phones never slide out an empty one', async () => {
  // Takes down the view from `beforeEach`, so that a single one draws this navigator.
  cleanup();
  render(<PhonesView navigator={navigator} />);
  await open('Loans');
  const frame = screen.getByText('Close Loans').closest('[tabindex="-1"]');
  await act(async () => navigator.pop());
  expect(frame?.isConnected).toBe(false);
  // The frame still has a parent though it's off the document: it left together with what
  // surrounds it. Had the page been emptied first, React would have detached the frame by itself.
  expect(frame?.parentElement).not.toBeNull();
});

test('a page keeps its layout under another, which browsers need not make again, and its looks under a dialog', async () => {
  const frame = screen.getByText('Close Home').closest<HTMLElement>('[tabindex="-1"]');
  const look = () => [frame?.style.contentVisibility, frame?.style.display, frame?.inert];
  await open('Loans');
  // With Loans on top, `seenFrom` is 1 and Home at index 0 is hidden, yet keeps its display. A
  // dialog leaves `seenFrom` at 0, so Home is merely covered: visible, but inert.
  expect(look()).toEqual(['hidden', 'flex', false]);
  await act(async () => navigator.pop());
  await act(async () => void navigator.showDialog(() => <TestScreen name="Question" />));
  expect(look()).toEqual(['', 'flex', true]);
});

test('a screen closes itself, not the one that came above it', async () => {
  const { result } = await open('Loans');
  await open('Cards');
  // Loans is under Cards here. `pop` takes the entry it's given out of the middle and leaves the
  // top alone.
  await act(async () => fireEvent.click(screen.getByText('Close Loans')));
  expect(await result).toBe('Loans result');
  expect(names()).toEqual(['home', 'cards']);
});

test('whoever waits for a screen gets what the one that continues it closes with', async () => {
  const { result } = await open('Loans');
  // The replaced entry ends with the promise of the new one, so the first caller's promise stays
  // open until Cards closes.
  await act(async () => void navigator.pushReplacementTyped(page('Cards'), { isContinuation: true }));
  await act(async () => fireEvent.click(screen.getByText('Close Cards')));
  expect(await result).toBe('Cards result');
});

test('going home and signing out leave one screen, and everyone waiting hears of it', async () => {
  const { result } = await open('Loans');
  await open('Cards');
  const release = vi.fn();
  // What is leased to an entry must be released when that entry ends, also when `pushAlone`
  // removes it and not a Back.
  navigator.stack.top?.lease(release);
  await act(async () => void navigator.pushAlone(page('Home')));
  expect(names()).toEqual(['home']);
  expect(await result).toBeUndefined();
  expect(release).toHaveBeenCalledOnce();
});

test('a dialog stands over its page, gives its result, and observers pass it by', async () => {
  const seen: string[] = [];
  const tell = (what: string) => (entry: NavigatorEntry) => void seen.push(`${what} ${entry.content.name}`);
  navigator.stack.observers.add({ didPush: tell('push'), didPop: tell('pop'), didReplace: tell('replace') });
  const dialog = await act(async () => ({
    result: navigator.showDialog<string>(() => <TestScreen name="Question" />),
  }));
  expect(screen.getByText('Close Home')).toBeTruthy();
  await act(async () => fireEvent.click(screen.getByText('Close Question')));
  expect(await dialog.result).toBe('Question result');
  // `#notify` skips entries that aren't pages, so neither the push nor the pop of the dialog was
  // heard.
  expect(seen).toEqual([]);

  await open('Loans');
  await act(async () => void navigator.pushReplacementTyped(page('Cards')));
  await act(async () => navigator.pop());
  expect(seen).toEqual(['push loans', 'replace cards', 'pop cards']);
});

test("the customer's Back leaves a screen that refuses, and the last one, where they are", async () => {
  // Home refuses nothing, but `pop` returns false for the only entry. Stubborn could be popped and
  // is held by its guard alone.
  expect(navigator.maybePop()).toBe(false);
  await open('Stubborn');
  expect(navigator.maybePop()).toBe(false);
  expect(names()).toEqual(['home', 'stubborn']);
});

test('who wants to know where customers turn back hears of a Back that closes something, and of no other end', async () => {
  const heard: string[] = [];
  const listen = () => {
    // Subscribes to whatever is on top at the time, so it has to run after the screen has opened
    // and before it closes.
    const { top } = navigator.stack;
    top?.turnedBack.subscribe(() => heard.push(top.content.name));
  };
  await open('Loans');
  listen();
  await act(async () => void navigator.maybePop());
  await open('Cards');
  listen();
  await act(async () => fireEvent.click(screen.getByText('Close Cards')));
  await open('Stubborn');
  listen();
  await act(async () => void navigator.maybePop());
  // Cards closed by its own button and Stubborn refused to go, so Loans alone was turned back
  // from.
  expect(heard).toEqual(['loans']);
});

test('a name that no package has opens a page that says so', async () => {
  // No route matches, nor is one registered for unknown screens, so the navigator makes a page of
  // its own that shows the name asked for.
  await act(async () => void navigator.pushTyped(page('Gone')));
  expect(screen.getByText('Gone')).toBeTruthy();
});

test('a step that gives way to the next leaves keyboard and screen reader on its screen', async () => {
  function Steps() {
    const [step, setStep] = useState(1);
    return (
      <Pressable key={step} accessibilityRole="button" onPress={() => setStep(step + 1)}>
        <Text>Step {step}</Text>
      </Pressable>
    );
  }
  await act(async () => void navigator.showDialog(() => <Steps />));
  // The key changes with the step, so React removes this very button while it has the focus, which
  // browsers then drop to the body.
  const button = screen.getByRole('button', { name: 'Step 1' });
  button.focus();
  await act(async () => fireEvent.click(button));
  await vi.waitFor(() => expect(document.activeElement?.textContent).toContain('Step 2'));
  // The body's text contains "Step 2" as well, so the check above would pass even with the focus
  // lost.
  expect(document.activeElement).not.toBe(document.body);
});

test('a screen reader hears which screen has opened, and the keyboard is back where it was after that', async () => {
  const note = screen.getByLabelText('Home note');
  note.focus();
  await open('Loans');
  // The exact text shows that the heading has the focus and not the whole screen, whose text would
  // include the button's.
  await vi.waitFor(() => expect(document.activeElement?.textContent).toBe('Loans '));
  await act(async () => navigator.pop());
  await vi.waitFor(() => expect(document.activeElement).toBe(note));
});

test('a button that greys under the keyboard keeps its place, and does nothing until the focus leaves', async () => {
  const press = vi.fn();
  function Amount() {
    const [isLargest, setIsLargest] = useState(false);
    const add = () => {
      press();
      setIsLargest(true);
    };
    return (
      <>
        <Pressable role="button" aria-label="More" disabled={isLargest} onPress={add} />
        <Pressable role="button" aria-label="Pay" />
      </>
    );
  }
  await act(async () => void navigator.showDialog(() => <Amount />));
  const more = screen.getByRole<HTMLButtonElement>('button', { name: 'More' });
  more.focus();
  await act(async () => fireEvent.click(more));
  // A truly disabled button can't keep the focus, so it's only marked as disabled for screen
  // readers, and its press is held back until the focus moves on.
  await vi.waitFor(() => expect(more.disabled).toBe(false));
  expect(more.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(more);
  expect(press).toHaveBeenCalledOnce();
  screen.getByRole('button', { name: 'Pay' }).focus();
  expect(more.disabled).toBe(true);
});

test('arrows lead among radios and choose none', async () => {
  const choose = vi.fn();
  const radios = ['Cash', 'Card', 'Bank'].map((name) => (
    <Pressable key={name} role="radio" aria-label={name} disabled={name === 'Card'} onPress={choose} />
  ));
  await act(async () => void navigator.showDialog(() => <View role="radiogroup">{radios}</View>));
  screen.getByRole('radio', { name: 'Cash' }).focus();
  const passed = ['ArrowDown', 'ArrowRight', 'ArrowUp'].map((key) => {
    fireEvent.keyDown(document.activeElement as Element, { key });
    return document.activeElement?.getAttribute('aria-label');
  });
  // From Cash, down skips the disabled Card and reaches Bank, right wraps round to Cash, and up
  // wraps back to Bank.
  expect(passed).toEqual(['Bank', 'Cash', 'Bank']);
  // `fireEvent` gives true when nobody prevented the default: with Alt held, the arrow remains the
  // browser's own shortcut.
  const isLeftToBrowser = fireEvent.keyDown(document.activeElement as Element, {
    key: 'ArrowLeft',
    altKey: true,
  });
  expect(isLeftToBrowser).toBe(true);
  expect(choose).not.toHaveBeenCalled();
});

test('the space key chooses a tab and scrolls nothing', async () => {
  const choose = vi.fn();
  await act(async () => void navigator.showDialog(() => <Pressable role="tab" onPress={choose} />));
  const tab = screen.getByRole('tab');
  tab.focus();
  // False means that the default was prevented, which for the space key is scrolling the page.
  expect(fireEvent.keyDown(tab, { key: ' ' })).toBe(false);
  expect(choose).toHaveBeenCalledOnce();
});

test('a field has the focus once the customer has read a message, also one that opens only later', async () => {
  const requestFocus = vi.fn();
  let focusAgain: ReturnType<typeof useFocusAgain> = async () => {};
  function Password() {
    focusAgain = useFocusAgain();
    return null;
  }
  await act(async () => void navigator.showDialog(() => <Password />));
  vi.useFakeTimers();
  // Asked for before the message opens. Five seconds with the message on top must not bring the
  // focus; it comes once, after the message has closed.
  void focusAgain({ requestFocus });
  await act(async () => void navigator.showDialog(() => <Text>Wrong password</Text>));
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(requestFocus).not.toHaveBeenCalled();
  await act(async () => navigator.pop());
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(requestFocus).toHaveBeenCalledOnce();
  // `restoreAllMocks` doesn't bring back real timers, so the test does it itself.
  vi.useRealTimers();
});
