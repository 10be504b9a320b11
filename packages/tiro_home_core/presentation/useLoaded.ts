import { useEffect, useState } from 'react';

/** What a part of the app that loads by itself gives; nothing until then. `load` loads once. */
export function useLoaded<T>(load: (() => Promise<T>) | undefined): T | undefined {
  const [first] = useState(() => load);
  const [loaded, setLoaded] = useState<{ readonly value: T }>();
  useEffect(() => {
    let isCurrent = true;
    first?.().then(
      (value) => isCurrent && setLoaded({ value }),
      // What can't be loaded now is asked for again with the next screen.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [first]);
  return loaded?.value;
}
