/*
 * Checks what stays on the screen while content loads anew or fails to. Pages are fed with
 * scripted replies, used up in order, and the tests look for the old text, the progress indicator
 * or the alert. LoadedView is tried with and without a way to pull down; LoadedPart with a failed
 * reload and a retry.
 */
import { act, screen } from '@testing-library/react';
import { err, ok, type Result } from 'neverthrow';
import { ScrollView, Text } from 'react-native';
import { expect, test } from 'vitest';
import { PullToRefresh } from '../refresh/PullToRefresh';
import { openScreen, tap } from '../testing/openScreen.tsx';
import { LoadedPart } from './LoadedPart.tsx';
import { LoadedView } from './LoadedView.tsx';
import { useLoaded } from './useLoaded.ts';

type Reply = Promise<Result<string, string>>;

/** A page whose content loads with these replies, one after the other. */
async function openPage(hasPull: boolean, ...replies: Reply[]) {
  // Set anew by each render, so that load below calls the functions of the latest one from outside
  // the page.
  let content: ReturnType<typeof useLoaded<string>> | undefined;
  function Page() {
    // The first reply answers the load on opening, the next ones the loads after it. When none are
    // left, 'New' comes.
    const loaded = useLoaded(() => replies.shift() ?? Promise.resolve(ok('New')));
    content = loaded;
    const { isLoading, reload } = loaded;
    return (
      <LoadedView content={loaded} screenName="page">
        {(text) => (
          <PullToRefresh enabled={hasPull} isLoading={isLoading} onRefresh={reload}>
            <ScrollView>
              <Text>{text}</Text>
            </ScrollView>
          </PullToRefresh>
        )}
      </LoadedView>
    );
  }
  await openScreen(<Page />);
  return { load: (again: 'reload' | 'refresh') => act(async () => content?.[again]()) };
}

const old: Reply = Promise.resolve(ok('Old'));
/**
 * Stays pending for good, which holds the page in its loading state while the test looks at it.
 */
const never: Reply = new Promise(() => {});

// The columns are the title, whether pulling is enabled, the way of loading, and whether the veil
// is expected. The last two cases can't be pulled down either; they differ only in that a refresh
// is quiet.
test.each([
  ['can be pulled down', true, 'reload', false],
  ['has no other sign of it', false, 'reload', true],
  ['loads by itself', false, 'refresh', false],
] as const)('the veil over content that %s', async (_, hasPull, again, isVeiled) => {
  const { load } = await openPage(hasPull, old, never);
  await load(again);
  screen.getByText('Old');
  expect(screen.queryByTestId('__progressIndicator__') !== null).toBe(isVeiled);
});

test('whoever tries again after a failure sees that something happens', async () => {
  // Opening shows 'Old', the reload fails, and the retry hangs. The page can be pulled down, so
  // the indicator is there only because the button was tapped.
  const { load } = await openPage(true, old, Promise.resolve(err('offline')), never);
  await load('reload');
  await tap(screen.getByRole('button'));
  screen.getByTestId('__progressIndicator__');
});

test('a part that could not be loaded anew says so, and stays', async () => {
  const replies = [old, Promise.resolve(err('offline'))];
  function Page() {
    const content = useLoaded(() => replies.shift() ?? Promise.resolve(ok('New')));
    return (
      <>
        <Text onPress={content.reload}>Load anew</Text>
        <LoadedPart content={content} screenName="page">
          {(text) => <Text>{text}</Text>}
        </LoadedPart>
      </>
    );
  }
  await openScreen(<Page />);
  await tap(screen.getByText('Load anew'));
  // The value of the first load outlives the failed one.
  screen.getByText('Old');
  // The replies are used up by now, so this retry gets 'New', and the alert has to go.
  await tap(screen.getByRole('button'));
  screen.getByText('New');
  expect(screen.queryByRole('alert')).toBeNull();
});
