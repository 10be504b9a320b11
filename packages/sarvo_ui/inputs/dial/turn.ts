/** Where a point lies around the middle: degrees from 0 to 360, clockwise from the top. `y` grows downwards. */
export function angleOf(x: number, y: number): number {
  const degrees = (Math.atan2(x, -y) * 180) / Math.PI;
  return degrees < 0 ? degrees + 360 : degrees;
}

/** A finger on the knob. */
export interface Grip {
  /** How far it has turned the knob. Below 0 and above 360 the knob waits at the end until the finger comes back. */
  readonly turn: number;
  /** It went across the dial, which says nothing of where to turn: the knob waits until it is touched again. */
  readonly isLost: boolean;
}

/** The same finger, now that it is at a point around the middle. It turns the shorter way, also past the top. */
export function follow({ turn, isLost }: Grip, x: number, y: number, radius: number): Grip {
  const way = ((((angleOf(x, y) - turn) % 360) + 540) % 360) - 180;
  const isAcross = Math.hypot(x, y) < radius / 2 || Math.abs(way) > (isLost ? 20 : 90);
  if (isAcross) return { turn: withinDial(turn), isLost: true };
  const next = turn + way;
  // However often it went round, it comes back in one.
  const rounds = next >= 720 ? 1 : next < -360 ? -1 : 0;
  return { turn: next - 360 * rounds, isLost: false };
}

export const withinDial = (turn: number): number => Math.max(0, Math.min(360, turn));

/** Where something stands on a circle, from the top left corner of the square around it. */
export function pointAt(angle: number, radius: number, middle: number) {
  const radians = (angle * Math.PI) / 180;
  return { left: middle + radius * Math.sin(radians), top: middle - radius * Math.cos(radians) };
}
