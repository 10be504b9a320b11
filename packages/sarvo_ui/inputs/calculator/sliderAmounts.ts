/** The amounts to choose from: from the least one in steps, and the largest one. */
interface Amounts {
  readonly min: number;
  readonly max: number;
  readonly step: number;
}

const atOrBelow = (amount: number, { min, step }: Amounts) => min + Math.floor((amount - min) / step) * step;

/** The next amount, up or down. */
export function nextAmount(current: number, direction: 1 | -1, amounts: Amounts): number {
  const { min, max, step } = amounts;
  const below = atOrBelow(current, amounts);
  if (direction === 1) return Math.min(below + step, max);
  return Math.max(below < current ? below : below - step, min);
}

/** The amount that a slider's position stands for. Half way between two, the nearer to the current one. */
export function nearestAmount(position: number, amounts: Amounts, current: number): number {
  const below = atOrBelow(position, amounts);
  const above = Math.min(below + amounts.step, amounts.max);
  const lead = Math.round(above - position - (position - below)) || above - current - (current - below);
  return lead > 0 ? below : above;
}
