/*
 * Runs dialogs and a bottom sheet in a navigator and checks which ways close them, what they give
 * back and when a question comes first. Results are collected in an array, which tells a dialog
 * that is still open, `[]`, from one closed without an answer, `[undefined]`. Steps that change
 * the screen run in an async `act`, so that promises and React updates settle before the next
 * check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';
import { expect, test, vi } from 'vitest';
import { showSarvoBottomSheet } from '../../sheets/showSarvoBottomSheet.tsx';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { dialogWithProgressIndicator } from './dialogWithProgressIndicator.tsx';
import { showNetworkIssueDialog } from './showNetworkIssueDialog.tsx';
import { showSarvoOverlay } from './showSarvoOverlay.tsx';
import { mayLeaveAll, useIsChanged, useUnsaved } from './useUnsaved.ts';

/**
 * The home page draws nothing but counts as an entry on the stack: one entry means that no dialog
 * is open.
 */
async function openApp() {
  const route = sarvoRoute({ module: 'Test', type: 'Home', routeName: '/', prefix: '', child: () => null });
  const core = new SarvoCore(new ServiceLocator(), [route]);
  core.navigator.start('/');
  await act(async () => {
    render(
      <CoreProvider value={core}>
        <NavigatorView navigator={core.navigator} />
      </CoreProvider>,
    );
  });
  return core.navigator;
}

/** Opens a dialog and tells what it was closed with, once it was. */
async function open<R>(show: () => Promise<R>) {
  const results: R[] = [];
  await act(async () => void show().then((result) => results.push(result)));
  return results;
}

const tap = (element: HTMLElement) => act(async () => void fireEvent.click(element));

test('a dialog gives what its button closed it with', async () => {
  const navigator = await openApp();
  const results = await open(() =>
    showSarvoOverlay(
      navigator,
      (dialog) => <PrimaryButton text="Yes" onPressed={() => dialog.close('yes')} />,
      { title: 'Sure?' },
    ),
  );
  expect(screen.getByRole('dialog', { name: 'Sure?' })).toBeTruthy();
  expect(screen.getByTestId('modal-backdrop').tabIndex).toBe(-1);
  await tap(screen.getByRole('button', { name: 'Yes' }));
  expect(results).toEqual(['yes']);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('only a dismissible dialog closes on Back and on a tap beside it', async () => {
  const navigator = await openApp();
  // Without a handler this button cannot close anything, so a result can come only from Back or
  // the backdrop.
  const button = () => <PrimaryButton text="Yes" />;
  const firm = await open(() => showSarvoOverlay(navigator, button, { dismissible: false }));
  await tap(screen.getByTestId('modal-backdrop'));
  await act(async () => void fireEvent.keyDown(window, { key: 'Escape' }));
  expect(firm).toEqual([]);

  // Opens on top of the firm dialog, which is still there. Escape must therefore close the upper
  // one and leave the lower alone.
  const loose = await open(() => showSarvoOverlay(navigator, button));
  await act(async () => void fireEvent.keyDown(window, { key: 'Escape' }));
  expect(loose).toEqual([undefined]);
  expect(firm).toEqual([]);
});

test('trying again closes the offline dialog first', async () => {
  const navigator = await openApp();
  // The check sits inside the callback because only there the order can be seen: once all is over,
  // the dialog would be gone either way.
  const onRetry = vi.fn(() => expect(navigator.canPop()).toBe(false));
  const results = await open(() => showNetworkIssueDialog(navigator, onRetry));
  await tap(screen.getByRole('button'));
  expect(results).toEqual([true]);
  expect(onRetry).toHaveBeenCalledOnce();
});

test('the progress dialog closes itself and nothing else', async () => {
  const navigator = await openApp();
  let close = () => {};
  await act(async () => {
    close = dialogWithProgressIndicator(navigator);
    // A second dialog covers the first, so closing whatever is on top would remove the wrong one.
    void navigator.showDialog(() => null);
  });
  // The home page, the progress dialog and the one above it.
  expect(navigator.stack.entries.length).toBe(3);
  await act(async () => close());
  // The second call finds its entry gone and must change nothing; popping the top instead would
  // leave one entry, not two.
  await act(async () => close());
  expect(navigator.stack.entries.length).toBe(2);
});

/**
 * Counts as unsaved while its text differs from what it began with.
 */
function Note() {
  const [text, setText] = useState('');
  useUnsaved(useIsChanged(text));
  return <TextInput aria-label="Note" value={text} onChangeText={setText} />;
}

test('who has typed something is asked before Back, a tap beside it or a link takes it away', async () => {
  const navigator = await openApp();
  const notes = await open(() => showSarvoBottomSheet(navigator, () => <Note />, { label: 'Note' }));
  const field = screen.getByLabelText('Note', { selector: 'input' });
  const type = (value: string) => act(async () => void fireEvent.change(field, { target: { value } }));
  const answer = (name: string) => tap(screen.getByRole('button', { name }));
  // Each way is tried on the same sheet. Answering 'Ở lại' keeps the sheet and its text, so the
  // second way starts where the first did.
  const ways = [
    () => act(async () => void navigator.maybePop()),
    () => tap(screen.getByTestId('sheet-backdrop')),
  ];

  // Nothing is typed yet, so no question may come; one would leave this `await` hanging with
  // nobody to answer it.
  expect(await mayLeaveAll(navigator)).toBe(true);
  await type('mine');
  for (const leave of ways) {
    await leave();
    await answer('Ở lại');
    expect(notes).toEqual([]);
  }
  // Started through `open`, because the promise stays pending until the question is answered.
  // `false` means that the customer stays.
  const link = await open(() => mayLeaveAll(navigator));
  await answer('Ở lại');
  expect(link).toEqual([false]);

  // Leaving takes away both the question and the sheet: only the home page is left, and the sheet
  // gives no value.
  await act(async () => void navigator.maybePop());
  await answer('Rời khỏi');
  expect(notes).toEqual([undefined]);
  expect(navigator.stack.entries).toHaveLength(1);
});

test('who has taken back what they typed leaves without a question', async () => {
  const navigator = await openApp();
  const notes = await open(() => showSarvoBottomSheet(navigator, () => <Note />, { label: 'Note' }));
  const field = screen.getByLabelText('Note', { selector: 'input' });
  // Typing and then clearing the field brings back the first value. What counts is the difference
  // now, not that something was once typed, so Back closes the sheet straight away.
  for (const value of ['mine', ''])
    await act(async () => void fireEvent.change(field, { target: { value } }));
  await act(async () => void navigator.maybePop());
  expect(notes).toEqual([undefined]);
});
