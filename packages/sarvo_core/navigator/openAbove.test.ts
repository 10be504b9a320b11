/*
 * Checks on a real navigator, without rendering, that what `openAbove` opens depends on its
 * opener. Both tests start from two open dialogs, of which the upper is the opener, and end with
 * only the lower one left.
 */
import { expect, test } from 'vitest';
import { openAbove } from './openAbove.ts';
import { SarvoNavigator } from './SarvoNavigator.ts';

function openDocuments() {
  const navigator = new SarvoNavigator([]);
  const { stack } = navigator;
  const showDialog = () => navigator.showDialog<boolean>(() => null);
  const below = [showDialog(), showDialog()];
  const [home, entry] = stack.entries;
  if (!home || !entry) throw new Error(`${below.length} screens should be open`);
  const close = () => void stack.pop(entry);
  // Built by hand, as `useEntry` needs a React context.
  const openNotice = () =>
    openAbove(navigator, { entry, close, lease: (release) => entry.lease(release) }, showDialog);
  return { stack, home, close, openNotice };
}

test('a screen that the back-end closes takes the notice above it along', async () => {
  const { stack, home, close, openNotice } = openDocuments();
  // Not awaited yet: the promise settles only once the notice closes, which `close()` below brings
  // about.
  const notice = openNotice();
  expect(stack.entries).toHaveLength(3);
  close();
  expect(await notice).toBeUndefined();
  expect(stack.entries).toEqual([home]);
});

test('a screen that was left opens nothing above the others', async () => {
  const { stack, home, close, openNotice } = openDocuments();
  close();
  expect(await openNotice()).toBeUndefined();
  expect(stack.entries).toEqual([home]);
});
