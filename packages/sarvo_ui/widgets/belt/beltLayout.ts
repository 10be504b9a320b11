const widest = 75;
/** So many items are seen at once at the most: the half one tells that there are more. */
const mostSeen = 4.5;

/** A guess at the width that the captions need, from their letters. */
function widthOfLabels(labels: readonly string[]): number {
  const widths = labels.map((label) => {
    const longestWord = Math.max(...label.split(' ').map((word) => word.length));
    return Math.max(4 * label.length, 8 * longestWord);
  });
  return Math.max(0, ...widths);
}

/** One of them is known: captions tell less of an item's width than its icon does. */
export type ItemWidth =
  | { readonly itemWidth: number; readonly minItemWidth?: undefined }
  | { readonly itemWidth?: undefined; readonly minItemWidth: number };

type BeltWidths = ItemWidth & { readonly labels: readonly string[]; readonly pageWidth: number };

export function beltLayout({ labels, itemWidth, minItemWidth = 0, pageWidth }: BeltWidths) {
  const width = Math.min(widest, itemWidth ?? Math.max(minItemWidth, widthOfLabels(labels)));
  // On narrow pages fewer items are seen, the last one still by half.
  const seen = Math.min(mostSeen, Math.floor(pageWidth / width - 0.5) + 0.5);
  const gap = (pageWidth - seen * width) / (seen - 0.5);
  return { width, gap };
}
