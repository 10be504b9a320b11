/** The allowed amount that a slider's position stands for. Half way between two, the current one stays. */
export function nearestAmount(position: number, allowed: readonly number[], current: number): number {
  if (allowed.length === 0) return Math.round(position);
  const distance = (amount: number) => Math.abs(amount - position);
  const start = allowed.includes(current) ? current : (allowed[0] ?? current);
  return allowed.reduce((best, next) => (distance(best) - distance(next) >= 0.5 ? next : best), start);
}
