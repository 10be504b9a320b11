import { act, fireEvent, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  CoreProvider,
  ErrorObserver,
  NavigatorView,
  SarvoCore,
  ServiceLocator,
  sarvoRoute,
} from 'sarvo_core';
import {
  EventTrackingService,
  GlobalTrackingProperties,
  IFeatureFlagRepository,
  Logger,
} from 'sarvo_shared_core';
import { recordingEvents, recordingLogger, testFlags } from 'sarvo_shared_core/testing';

// What can't be drawn fails the test, which might find nothing wrong with the page that stands in for it.
ErrorObserver.onError = (error) => {
  throw error;
};

interface OpenOptions {
  /** Puts the screen above another one, so that it has a way back. */
  readonly isSecond?: boolean;
  /** What the screen asks for, besides a logger, analytics and feature flags that are all off. */
  readonly register?: (locator: ServiceLocator) => void;
}

/** Shows a screen as the app does, with a navigator and dependencies. */
export async function openScreen(screen: ReactNode, { isSecond, register }: OpenOptions = {}) {
  const route = (routeName: string, child: () => ReactNode) =>
    sarvoRoute({ module: 'Test', type: routeName, routeName, prefix: '', child });
  const locator = new ServiceLocator();
  locator.registerSingleton(Logger, recordingLogger());
  locator.registerSingleton(IFeatureFlagRepository, testFlags().repository);
  locator.registerSingleton(EventTrackingService, recordingEvents().events);
  locator.registerSingleton(GlobalTrackingProperties, {});
  register?.(locator);
  const second = route('/second', () => screen);
  const routes = [route('/', () => (isSecond ? null : screen)), second];
  const core = new SarvoCore(locator, routes);
  core.navigator.start('/');
  // Not by the navigator: tests replace what it opens screens with.
  if (isSecond)
    core.navigator.stack.push({
      ...second,
      kind: 'page',
      name: '/second',
      routeArguments: { route: second },
      draw: () => screen,
    });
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
