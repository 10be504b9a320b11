/** Where a point lies around the middle: degrees from 0 to 360, clockwise from the top. `y` grows downwards. */
export function angleOf(x: number, y: number): number {
  const degrees = (Math.atan2(x, -y) * 180) / Math.PI;
  return degrees < 0 ? degrees + 360 : degrees;
}

/**
 * How far a finger has turned the knob, now that it is at `angle`. It goes the shorter way, also past the top: below 0
 * and above 360 the knob waits at the end until the finger comes back.
 */
export function turnTo(turn: number, angle: number): number {
  const way = ((((angle - turn) % 360) + 540) % 360) - 180;
  const next = turn + way;
  // However often it went round, it comes back in one.
  if (next >= 720) return next - 360;
  return next < -360 ? next + 360 : next;
}

export const withinDial = (turn: number): number => Math.max(0, Math.min(360, turn));

/** Where something stands on a circle, from the top left corner of the square around it. */
export function pointAt(angle: number, radius: number, middle: number) {
  const radians = (angle * Math.PI) / 180;
  return { left: middle + radius * Math.sin(radians), top: middle - radius * Math.cos(radians) };
}
