import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

interface LifecycleHooks {
  readonly onResumed?: () => void;
  /** The app is about to leave the screen. */
  readonly onInactive?: () => void;
  readonly onPaused?: () => void;
}

/** Tells when the app goes to the background and comes back, until the answer is called. */
export function watchLifecycle({ onResumed, onInactive, onPaused }: LifecycleHooks): () => void {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (state) => {
    // Only iOS tells of the step between.
    const isLeaving = state === 'inactive' || (state === 'background' && last !== 'inactive');
    last = state;
    if (state === 'active') onResumed?.();
    if (isLeaving) onInactive?.();
    if (state === 'background') onPaused?.();
  });
  return () => subscription.remove();
}

/** The same for a screen, as long as it is open. */
export function useLifecycle(hooks: LifecycleHooks): void {
  const tell = useEffectEvent((hook: keyof LifecycleHooks) => hooks[hook]?.());
  useEffect(
    () =>
      watchLifecycle({
        onResumed: () => tell('onResumed'),
        onInactive: () => tell('onInactive'),
        onPaused: () => tell('onPaused'),
      }),
    [],
  );
}
