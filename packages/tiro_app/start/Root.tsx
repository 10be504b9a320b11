import { type ComponentType, useEffect, useState } from 'react';
import { isMissingCode, reloadPage } from 'sarvo_core/missingCode';
import { SplashView } from '../presentation/SplashView.tsx';
import { StartFailure } from './StartFailure.tsx';

type Started = { readonly App: ComponentType } | { readonly error: unknown };

export const attempt = (start: () => Promise<ComponentType>): Promise<Started> =>
  start().then(
    (App) => ({ App }),
    (error: unknown) => {
      // Heard like every error that nothing caught.
      void Promise.reject(error);
      return { error };
    },
  );

/** Shows the splash while the app starts, and a way on when it can't. `first` is how an earlier start went. */
export function createRoot(start: () => Promise<ComponentType>, first?: Started): ComponentType {
  let attempts: Promise<Started> | undefined;

  return function Root() {
    const [started, setStarted] = useState(first);
    useEffect(() => {
      if (first) return;
      // The splash is on screen before the start keeps the processor busy.
      attempts ??= nextFrame().then(() => attempt(start));
      void attempts.then(setStarted);
    }, []);
    if (started === undefined) return <SplashView />;
    if ('App' in started) return <started.App />;
    const { error } = started;
    const retry = () => {
      setStarted(undefined);
      // The host may have a newer version by now, without the files of this one. What a page may store, browsers settle
      // as it loads.
      const isOfPage = isMissingCode(error) || (error instanceof Error && 'reason' in error);
      const isReady = isOfPage ? reloadPage() : Promise.resolve();
      // Android draws the root anew when the customer comes back to an app that they left.
      attempts = isReady.then(() => attempt(start));
      void attempts.then(setStarted);
    };
    return <StartFailure error={error} onRetry={retry} />;
  };
}

/** Once what was just drawn is on screen. A hidden tab draws no frames and goes on without. */
function nextFrame(): Promise<void> {
  return new Promise((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, 200);
  });
}
