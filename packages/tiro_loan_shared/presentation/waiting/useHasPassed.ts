import { useEffect, useState } from 'react';

/** Whether so much time has passed since the wait began. Another wait may follow on the same screen. */
export function useHasPassed(seconds: number, waitId: string): boolean {
  const [passedId, setPassedId] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setPassedId(waitId), seconds * 1000);
    return () => clearTimeout(timer);
  }, [seconds, waitId]);
  return seconds <= 0 || passedId === waitId;
}
