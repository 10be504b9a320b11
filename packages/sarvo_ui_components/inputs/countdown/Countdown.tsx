import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

interface CountdownProps {
  /** In milliseconds, as is `interval`. Another duration given later does not start it anew: a new key does. */
  readonly duration: number;
  readonly interval?: number;
  readonly onFinish?: (() => void) | undefined;
  readonly builder: (timeLeft: number) => ReactNode;
}

const second = 1000;
const wholeSeconds = (time: number) => Math.floor(time / second) * second;

/** Counts down by the clock on the wall, so that it is right after the app was away. */
export function Countdown({ duration, interval = second, onFinish, builder }: CountdownProps) {
  const [endTime] = useState(() => wholeSeconds(Date.now()) + duration);
  const [timeLeft, setTimeLeft] = useState(() => Math.max(0, duration));
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    const ticking = setInterval(() => {
      const left = endTime - wholeSeconds(Date.now());
      if (left >= second) return setTimeLeft(left);
      clearInterval(ticking);
      setTimeLeft(0);
      finish();
    }, interval);
    return () => clearInterval(ticking);
  }, [endTime, interval]);

  return builder(timeLeft);
}
