import { expect, test } from 'vitest';
import { angleOf, pointAt, turnTo, withinDial } from './turn.ts';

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
function follow(start: number, ...fingers: readonly number[]) {
  let turn = start;
  return fingers.map((angle) => {
    turn = turnTo(turn, angle);
    return withinDial(turn);
  });
}

test('past the top, the knob waits at its end until the finger comes back', () => {
  expect(follow(350, 358, 20, 100, 200, 100, 20, 340)).toEqual([358, 360, 360, 360, 360, 360, 340]);
  expect(follow(10, 2, 340, 200, 340, 30)).toEqual([2, 0, 0, 0, 30]);
});

test('whoever goes round and round comes back as fast as after one round', () => {
  const rounds = Array.from({ length: 40 }, (_, step) => (step * 90) % 360);
  expect(follow(300, ...rounds, 200, 100, 0, 270)).toEqual([...rounds.map(() => 360), 360, 360, 360, 270]);
});
