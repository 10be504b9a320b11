import { act, screen } from '@testing-library/react';
import { err, ok, type Result } from 'neverthrow';
import { ScrollView, Text } from 'react-native';
import { expect, test } from 'vitest';
import { PullToRefresh } from '../refresh/PullToRefresh';
import { openScreen, tap } from '../testing/openScreen.tsx';
import { LoadedView } from './LoadedView.tsx';
import { useLoaded } from './useLoaded.ts';

test.each([
  ['can be pulled down', true, 'reload', false],
  ['has no other sign of it', false, 'reload', true],
  ['loads by itself', false, 'refresh', false],
] as const)('the veil over content that %s', async (_, hasPull, again, isVeiled) => {
  const answers = [Promise.resolve(ok('Old')), new Promise<Result<string, never>>(() => {})];
  let content: ReturnType<typeof useLoaded<string>> | undefined;
  function Page() {
    const loaded = useLoaded(() => answers.shift() ?? Promise.resolve(ok('New')));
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
  await act(async () => content?.[again]());
  screen.getByText('Old');
  expect(screen.queryByTestId('__progressIndicator__') !== null).toBe(isVeiled);
});

test('whoever tries again after a failure sees that something happens', async () => {
  const replies: Promise<Result<string, string>>[] = [
    Promise.resolve(ok('Old')),
    Promise.resolve(err('offline')),
    new Promise(() => {}),
  ];
  let reload = () => {};
  function Page() {
    const loaded = useLoaded(() => replies.shift() ?? Promise.resolve(ok('New')));
    ({ reload } = loaded);
    return (
      <LoadedView content={loaded} screenName="page">
        {(text) => (
          <PullToRefresh enabled isLoading={loaded.isLoading} onRefresh={reload}>
            <ScrollView>
              <Text>{text}</Text>
            </ScrollView>
          </PullToRefresh>
        )}
      </LoadedView>
    );
  }
  await openScreen(<Page />);
  await act(async () => reload());
  await tap(screen.getByRole('button'));
  screen.getByTestId('__progressIndicator__');
});
