import type { ReactNode } from 'react';
import { Countdown } from './Countdown.tsx';
import { formatterFor } from './formatDuration.ts';

interface CountdownFormattedProps {
  /** In milliseconds. */
  readonly duration: number;
  readonly interval?: number;
  readonly onFinish?: (() => void) | undefined;
  /** Writes the time left; by default in hours, minutes and seconds as the whole duration needs them. */
  readonly formatter?: ((timeLeft: number) => string) | undefined;
  readonly builder: (text: string, isFinished: boolean) => ReactNode;
}

export function CountdownFormatted({ formatter, builder, ...countdown }: CountdownFormattedProps) {
  const format = formatter ?? formatterFor(countdown.duration);
  return <Countdown {...countdown} builder={(timeLeft) => builder(format(timeLeft), timeLeft < 1000)} />;
}
