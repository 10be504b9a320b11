import { useEffect, useState } from 'react';

/** Whether so much time has passed since the screen opened. */
export function useHasPassed(seconds: number): boolean {
  const [hasPassed, setHasPassed] = useState(seconds <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), seconds * 1000);
    return () => clearTimeout(timer);
  }, [seconds]);
  return hasPassed;
}
