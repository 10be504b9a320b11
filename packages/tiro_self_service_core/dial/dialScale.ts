import { Decimal } from 'decimal.js';

/** Which amounts a dial has, from nothing at the top to `max` after a full turn. */
export interface DialScale {
  readonly max: Decimal;
  /** Lies at a quarter turn, however small it is. */
  readonly minimum?: Decimal | undefined;
  /** Lies at three quarters, or at the first quarter where there is no minimum. */
  readonly full?: Decimal | undefined;
  /** Amounts that the knob snaps to. All others are whole. */
  readonly stops?: readonly Decimal[];
}

/** How near the knob has to be, in degrees. */
const snapTolerance = 3.6;

/** Amounts, each with its angle. Between them the scale is even. */
function pointsOf({ max, minimum, full }: DialScale): readonly (readonly [number, number])[] {
  const points: (readonly [number, number])[] = [[0, 0]];
  if (minimum?.greaterThan(0) && minimum.lessThan(max)) points.push([minimum.toNumber(), 90]);
  if (full?.greaterThan(minimum ?? 0) && full.lessThan(max)) {
    points.push([full.toNumber(), minimum ? 270 : 90]);
  }
  return [...points, [max.toNumber(), 360]];
}

export function angleOfAmount(scale: DialScale, amount: Decimal): number {
  const wanted = amount.toNumber();
  if (wanted <= 0) return 0;
  const points = pointsOf(scale);
  const next = points.findIndex(([value], index) => index > 0 && wanted <= value);
  const [from, to] = [points[next - 1], points[next]];
  if (!from || !to) return 360;
  return from[1] + ((wanted - from[0]) / (to[0] - from[0])) * (to[1] - from[1]);
}

/** The amount that a knob at this angle sets. */
export function amountAtAngle(scale: DialScale, angle: number): Decimal {
  const { max } = scale;
  if (angle >= 360) return max;
  if (angle <= 0) return new Decimal(0);
  const stop = nearestStop(scale, angle);
  if (stop) return stop;
  const points = pointsOf(scale);
  const next = points.findIndex(([, end], index) => index > 0 && angle <= end);
  const [from, to] = [points[next - 1], points[next]];
  if (!from || !to) return max;
  const amount = from[0] + ((angle - from[1]) / (to[1] - from[1])) * (to[0] - from[0]);
  return Decimal.min(max, Math.round(amount));
}

function nearestStop(scale: DialScale, angle: number): Decimal | undefined {
  const [nearest] = (scale.stops ?? [])
    .map((stop) => ({ stop, distance: Math.abs(angleOfAmount(scale, stop) - angle) }))
    .sort((one, other) => one.distance - other.distance);
  return nearest && nearest.distance <= snapTolerance ? nearest.stop : undefined;
}

/** Where a key leads: a twentieth further, but past no stop. */
export function nextAmount({ max, stops = [] }: DialScale, amount: Decimal, direction: 1 | -1): Decimal {
  const step = Decimal.max(1, max.dividedBy(20).round());
  const wanted = amount.plus(step.times(direction)).round();
  const next = Decimal.max(0, Decimal.min(max, wanted));
  const passed = stops.filter((stop) =>
    direction > 0
      ? stop.greaterThan(amount) && stop.lessThan(next)
      : stop.lessThan(amount) && stop.greaterThan(next),
  );
  if (passed.length === 0) return next;
  return direction > 0 ? Decimal.min(...passed) : Decimal.max(...passed);
}
