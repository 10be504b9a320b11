/*
 * Follows a finger over the dial step by step: each grip that `follow` returns goes into the next
 * call, so the order of the points matters.
 */
import { expect, test } from 'vitest';
import { angleOf, follow, type Grip, pointAt, withinDial } from './turn.ts';

test.each([
  [0, -5, 0],
  [5, 0, 90],
  [0, 5, 180],
  [-5, 0, 270],
])('a finger at %i, %i is at %i degrees', (x, y, angle) => {
  expect(angleOf(x, y)).toBeCloseTo(angle);
  const { left, top } = pointAt(angle, 5, 100);
  expect([left - 100, top - 100]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

/** Where the knob stands after each place that the finger passes. */
function turned(start: number, ...fingers: readonly number[]) {
  let grip: Grip = { turn: start, isLost: false };
  return fingers.map((angle) => {
    const { left, top } = pointAt(angle, 100, 0);
    // On the rim, at twice the distance below which `follow` loses the finger: here only the angle
    // counts.
    grip = follow(grip, left, top, 100);
    return Math.round(withinDial(grip.turn));
  });
}

test('past the top, the knob waits at its end until the finger comes back', () => {
  // From 358 to 20 the turn grows by 22 to 380, and at 180 it is 540, both shown as 360. Only 340
  // brings it back below the end.
  expect(turned(350, 358, 20, 100, 180, 100, 20, 340)).toEqual([358, 360, 360, 360, 360, 360, 340]);
  expect(turned(10, 2, 340, 260, 340, 30)).toEqual([2, 0, 0, 0, 30]);
});

test('whoever goes round and round comes back as fast as after one round', () => {
  const rounds = Array.from({ length: 40 }, (_, step) => (step * 90) % 360);
  expect(turned(300, ...rounds, 200, 110, 20, 300)).toEqual([...rounds.map(() => 360), 360, 360, 360, 300]);
});

test('a pull straight across the dial leaves the knob where it is, until the finger is back at it', () => {
  const points = [
    [100, 0],
    [60, -5],
    [10, -10],
    [-40, -15],
    [-90, -20],
    [0, -100],
    [100, -10],
    [70, 70],
  ] as const;
  let grip: Grip = { turn: 90, isLost: false };
  const turns = points.map(([x, y]) => {
    grip = follow(grip, x, y, 100);
    return Math.round(grip.turn);
  });
  // At [0, -100] the finger is 85 degrees away: near enough for a held knob, not for a lost one,
  // which needs 20.
  expect(turns).toEqual([90, 85, 85, 85, 85, 85, 84, 135]);
});
