import { spacing } from '../../themes/layout.ts';

/** The room of an item with its caption. Phones show four at once at the most. */
export const itemRoom = { narrowest: 80, widest: 100 };

const widest = 75;
/** In the captions' font, on average. */
const letterWidth = 6.4;
/** So many items are seen at once at the most: the half one tells that there are more. */
const mostSeen = 4.5;

const longestWord = (label: string) => Math.max(...label.split(' ').map((word) => word.length));

/** A guess at the width that the captions need, from their letters. */
function widthOfLabels(labels: readonly string[]): number {
  const widths = labels.map((label) => Math.max(4 * label.length, 8 * longestWord(label)));
  return Math.max(0, ...widths);
}

/** How far apart two items are whose captions keep their words whole; any distance will do for most. */
function distanceOfWords(labels: readonly string[]): number {
  const caption = letterWidth * Math.max(0, ...labels.map(longestWord)) + spacing.s;
  return caption > itemRoom.narrowest ? Math.min(caption, itemRoom.widest) + spacing.s : 0;
}

/** One of them is known: captions tell less of an item's width than its icon does. */
export type ItemWidth =
  | { readonly itemWidth: number; readonly minItemWidth?: undefined }
  | { readonly itemWidth?: undefined; readonly minItemWidth: number };

type BeltWidths = ItemWidth & {
  readonly labels: readonly string[];
  readonly pageWidth: number;
  /** Captions have no more room than lies between two icons. */
  readonly fixedWidthItems?: boolean;
};

export function beltLayout(belt: BeltWidths) {
  const { labels, itemWidth, minItemWidth = 0, pageWidth, fixedWidthItems = false } = belt;
  const width = Math.min(widest, itemWidth ?? Math.max(minItemWidth, widthOfLabels(labels)));
  const distance = fixedWidthItems ? Math.max(width, minItemWidth, distanceOfWords(labels)) : width;
  // On narrow pages and with long words fewer items are seen, the last one still by half.
  const seen = Math.min(mostSeen, Math.floor((pageWidth - width / 2) / distance) + 0.5);
  const gap = (pageWidth - seen * width) / (seen - 0.5);
  return { width, gap };
}
