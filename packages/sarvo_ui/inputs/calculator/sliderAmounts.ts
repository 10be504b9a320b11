/** The next amount, up or down: the next allowed one, or a step further where all are. */
export function nextAmount(
  current: number,
  direction: 1 | -1,
  allowed: readonly number[],
  step: number,
): number {
  if (allowed.length === 0) return current + direction * step;
  const beyond = allowed.filter((amount) => (amount - current) * direction > 0);
  return beyond.length === 0 ? current : direction === 1 ? Math.min(...beyond) : Math.max(...beyond);
}

/** The allowed amount that a slider's position stands for. Half way between two, the current one stays. */
export function nearestAmount(position: number, allowed: readonly number[], current: number): number {
  if (allowed.length === 0) return Math.round(position);
  const distance = (amount: number) => Math.abs(amount - position);
  const start = allowed.includes(current) ? current : (allowed[0] ?? current);
  return allowed.reduce((best, next) => (distance(best) - distance(next) >= 0.5 ? next : best), start);
}
