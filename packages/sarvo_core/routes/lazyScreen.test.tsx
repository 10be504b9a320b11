/*
 * Opens a lazily loaded screen twice from a home screen, with the code failing to load each time.
 * The first failure is left by the button that goes back, the second by the one that tries again,
 * after which the screen itself has to appear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { NavigatorView } from '../navigator/NavigatorView.tsx';
import { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { lazyScreen } from './lazyScreen.tsx';
import { sarvoRoute } from './SarvoRoute.ts';

test('a screen whose code does not arrive says so, and leaves a way on and a way back', async () => {
  const load = vi.fn(async () => () => <Text>Loans</Text>).mockRejectedValueOnce(new Error('offline'));
  const route = (type: string, child: ReturnType<typeof lazyScreen>) =>
    sarvoRoute({ module: 'Test', type, routeName: type.toLowerCase(), child });
  const navigator = new SarvoNavigator([
    route('Home', () => <Text>Home</Text>),
    route('Loans', lazyScreen(load)),
  ]);
  navigator.start('test/home');
  render(<NavigatorView navigator={navigator} />);
  const open = () => act(async () => void navigator.pushFromPackage({ package: 'Test', screen: 'Loans' }));

  await open();
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Quay lại' })));
  expect(navigator.stack.entries).toHaveLength(1);

  // A failed load is not kept, so opening the screen again calls load anew. Only this call fails:
  // the retry falls through to the mock's own function, which gives the screen.
  load.mockRejectedValueOnce(new Error('offline'));
  await open();
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Thử lại' })));
  screen.getByText('Loans');
});
