/*
 * Feeds sequences of visible shares to `followSight` and compares what it tells. From a half seen,
 * the limit is 0.9 × 0.5 = 0.45, so 0.48 is still silent and 0.4 tells `hidden`.
 */
import { expect, test } from 'vitest';
import { followSight } from './followSight.ts';

test.each([
  ['scrolled away', [1, 0.95, 0.89], ['visible', 'hidden']],
  ['scrolled away from where nearly all of it was in sight', [0.95, 0.89], ['hidden']],
  ['scrolled away from where half of it was in sight', [0.5, 0.48, 0.4], ['hidden']],
  ['scrolled into sight', [0.5, 0.7, 0.95], []],
  ['gone at once', [0.05, 0], ['hidden']],
  ['never in sight', [0, 0], []],
])('what is %s counts as hidden only if it was seen', (_, shares, expected) => {
  const told: string[] = [];
  const look = followSight((sight) => told.push(sight));
  for (const share of shares) look(share);
  expect(told).toEqual(expected);
});
