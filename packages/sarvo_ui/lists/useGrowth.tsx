import { type ReactNode, useState } from 'react';
import { EndSensor } from './EndSensor';

interface GrowthOptions {
  /** How many are drawn at first, and how many more each time that the end comes near. */
  readonly step: number;
  readonly isHorizontal?: boolean;
  /** Asks for more than there are. To be left out while they are on the way, and once there are no more. */
  readonly onEnd?: (() => void) | undefined;
}

/** For a list that is drawn as far as it is seen: how many of its entries to draw, and what to draw after them. */
export function useGrowth(
  total: number,
  { step, isHorizontal = false, onEnd }: GrowthOptions,
): { readonly count: number; readonly end: ReactNode } {
  const [reach, setReach] = useState(step);
  const count = Math.min(reach, total);
  const grow = count < total ? () => setReach(count + step) : onEnd;
  // With each growth a new one looks whether that was enough.
  const end = grow && <EndSensor key={`end ${count}`} isHorizontal={isHorizontal} onNear={grow} />;
  return { count, end };
}
