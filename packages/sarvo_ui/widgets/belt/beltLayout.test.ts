/*
 * Checks the item width and the gap that `beltLayout` finds for given captions and page widths.
 * Each row holds a name, the options, the width and the gap.
 */
import { expect, test } from 'vitest';
import { beltLayout } from './beltLayout.ts';

// In the first case 4.5 items of 72 are seen, which leaves (360 - 324) / 4 = 9 for each gap.
// 'Entertainment' lets only 3.5 items of 75 be seen: (390 - 262.5) / 3 = 42.5.
test.each([
  [
    'short captions take the least width',
    { labels: ['Pay', 'Top up'], minItemWidth: 72, pageWidth: 360 },
    72,
    9,
  ],
  [
    'a long word is cut to the greatest width',
    { labels: ['Zahlungsplan'], minItemWidth: 72, pageWidth: 430 },
    75,
    23.125,
  ],
  ['so is a width that the caller gives', { labels: [], itemWidth: 80, pageWidth: 360 }, 75, 5.625],
  [
    'fewer are seen where a long word would break between two icons',
    { labels: ['Entertainment'], minItemWidth: 80, pageWidth: 390, fixedWidthItems: true },
    75,
    42.5,
  ],
  [
    'not for a word that fits',
    { labels: ['Transaction History'], minItemWidth: 80, pageWidth: 390, fixedWidthItems: true },
    75,
    13.125,
  ],
  [
    'so are where items would stand closer than their least width',
    { labels: [], minItemWidth: 86, pageWidth: 360, fixedWidthItems: true },
    75,
    32.5,
  ],
  ['a narrow page shows fewer, the last one by half', { labels: [], itemWidth: 72, pageWidth: 306 }, 72, 18],
])('%s', (_, options, width, gap) => {
  // `toEqual` allows no rounding error. The expected gaps are multiples of 1/8, which floating
  // point holds exactly.
  expect(beltLayout(options)).toEqual({ width, gap });
});
