import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { Observable } from 'rxjs';

/** Hears a stream for as long as the component is shown. Another stream given later is not taken over. */
export function useSubscription<T>(stream: Observable<T> | undefined, onValue: (value: T) => void): void {
  const [first] = useState(stream);
  const hear = useEffectEvent(onValue);
  useLayoutEffect(() => {
    const subscription = first?.subscribe((value) => hear(value));
    return () => subscription?.unsubscribe();
  }, [first]);
}
