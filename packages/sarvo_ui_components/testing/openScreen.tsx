import { act, fireEvent, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { CoreProvider, NavigatorView, SarvoCore, ServiceLocator, sarvoRoute } from 'sarvo_core';

interface OpenOptions {
  /** Puts the screen above another one, so that it has a way back. */
  readonly isSecond?: boolean;
  readonly register?: (locator: ServiceLocator) => void;
}

/** Shows a screen as the app does, with a navigator and dependencies. */
export async function openScreen(screen: ReactNode, { isSecond, register }: OpenOptions = {}) {
  const route = (routeName: string, child: () => ReactNode) =>
    sarvoRoute({ module: 'Test', type: routeName, routeName, prefix: '', child });
  const locator = new ServiceLocator();
  register?.(locator);
  const routes = [route('/', () => (isSecond ? null : screen)), route('/second', () => screen)];
  const core = new SarvoCore(locator, { packages: [], routes });
  core.navigator.start('/');
  if (isSecond) void core.navigator.push('/second');
  await act(async () => {
    render(
      <CoreProvider value={core}>
        <NavigatorView navigator={core.navigator} />
      </CoreProvider>,
    );
  });
  return core.navigator;
}

export const tap = (element: HTMLElement) => act(async () => void fireEvent.click(element));
