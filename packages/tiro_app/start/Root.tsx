import { type ComponentType, useEffect, useState } from 'react';
import { SplashView } from '../presentation/SplashView.tsx';
import { StartFailure } from './StartFailure.tsx';

type Started = { readonly App: ComponentType } | { readonly error: unknown };

/** Shows the splash while the app starts, and a way on when it can't. */
export function createRoot(start: () => Promise<ComponentType>): ComponentType {
  const attempt = () =>
    start().then(
      (App): Started => ({ App }),
      (error: unknown): Started => {
        // Heard like every error that nothing caught.
        void Promise.reject(error);
        return { error };
      },
    );
  let attempts: Promise<Started> | undefined;

  return function Root() {
    const [started, setStarted] = useState<Started>();
    useEffect(() => {
      // The splash has the network to itself until it is on screen.
      attempts ??= nextFrame().then(attempt);
      void attempts.then(setStarted);
    }, []);
    if (started === undefined) return <SplashView />;
    if ('App' in started) return <started.App />;
    const retry = () => {
      setStarted(undefined);
      attempts = attempt();
      void attempts.then(setStarted);
    };
    return <StartFailure error={started.error} onRetry={retry} />;
  };
}

/** Once what was just drawn is on screen. A hidden tab draws no frames and goes on without. */
function nextFrame(): Promise<void> {
  return new Promise((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, 200);
  });
}
