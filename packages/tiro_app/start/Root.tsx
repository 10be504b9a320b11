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
  // Begun here, not while drawing: React may draw more than once.
  let attempts = attempt();

  return function Root() {
    const [started, setStarted] = useState<Started>();
    useEffect(() => void attempts.then(setStarted), []);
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
