export interface InkPoint {
  readonly x: number;
  readonly y: number;
  /** Milliseconds. */
  readonly time: number;
}

interface Dot {
  readonly x: number;
  readonly y: number;
  readonly radius: number;
}

/** Half of how wide a line is. */
const widest = 5;
const thinnest = 0.5;
/** Pixels a millisecond; a pen that is faster draws the thinnest line. */
const fastest = 2;
/** How much of a line's width stays from one point to the next. */
const inertia = 0.65;

/** What a pen leaves that moved along these points: a filled shape, thinner where it was fast, as the data of an SVG path. */
export function strokeShape(points: readonly InkPoint[]): string {
  const dots = rounded(rounded(inked(points)));
  return dots.map((dot, index) => disc(dot) + bridge(dots[index - 1], dot)).join('');
}

function inked(points: readonly InkPoint[]): readonly Dot[] {
  let radius = (widest + thinnest) / 2;
  return points.map(({ x, y, time }, index) => {
    const last = points[index - 1];
    if (last) {
      const speed = Math.hypot(x - last.x, y - last.y) / Math.max(time - last.time, 1);
      const wanted = widest - (widest - thinnest) * Math.min(speed / fastest, 1);
      radius = radius * inertia + wanted * (1 - inertia);
    }
    return { x, y, radius };
  });
}

/** The same line with its corners cut, its ends where they were. */
function rounded(dots: readonly Dot[]): readonly Dot[] {
  const [first, last] = [dots[0], dots.at(-1)];
  if (!first || !last || dots.length < 3) return dots;
  const between = dots.slice(1).flatMap((dot, index) => {
    const before = dots[index] ?? dot;
    return [mix(before, dot, 0.25), mix(before, dot, 0.75)];
  });
  return [first, ...between, last];
}

const mix = (a: Dot, b: Dot, share: number): Dot => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
  radius: a.radius + (b.radius - a.radius) * share,
});

// All parts run the same way round, or they would cut holes into each other.

const disc = ({ x, y, radius: r }: Dot) =>
  `M${short(x - r)} ${short(y)}a${short(r)} ${short(r)} 0 1 0 ${short(2 * r)} 0a${short(r)} ${short(r)} 0 1 0 ${short(-2 * r)} 0z`;

function bridge(from: Dot | undefined, to: Dot): string {
  const length = from ? Math.hypot(to.x - from.x, to.y - from.y) : 0;
  if (!from || length === 0) return '';
  const [across, down] = [-(to.y - from.y) / length, (to.x - from.x) / length];
  const corner = ({ x, y, radius }: Dot, side: number) =>
    `${short(x + across * radius * side)} ${short(y + down * radius * side)}`;
  return `M${corner(from, 1)}L${corner(to, 1)}L${corner(to, -1)}L${corner(from, -1)}z`;
}

const short = (value: number) => Math.round(value * 10) / 10;
