import { useEffect, useState } from 'react';
import { after } from 'sarvo_bloc';

/** Whether so much time has passed since the wait began. Another wait may follow on the same screen. */
export function useHasPassed(seconds: number, waitId: string): boolean {
  const [passedId, setPassedId] = useState<string>();
  useEffect(() => after(seconds * 1000, () => setPassedId(waitId)), [seconds, waitId]);
  return seconds <= 0 || passedId === waitId;
}
