const widest = 75;
/** So many items are seen at once: the half one tells that there are more. */
const seenAtOnce = 4.5;

/** A guess at the width that the captions need, from their letters. */
function widthOfLabels(labels: readonly string[]): number {
  const widths = labels.map((label) => {
    const longestWord = Math.max(...label.split(' ').map((word) => word.length));
    return Math.max(4 * label.length, 8 * longestWord);
  });
  return Math.max(0, ...widths);
}

interface BeltWidths {
  readonly labels: readonly string[];
  readonly itemWidth?: number | undefined;
  readonly minItemWidth?: number | undefined;
  readonly pageWidth: number;
}

export function beltLayout({ labels, itemWidth, minItemWidth = 0, pageWidth }: BeltWidths) {
  const width = Math.min(widest, itemWidth ?? Math.max(minItemWidth, widthOfLabels(labels)));
  // On narrow pages fewer items are seen; they never lie over each other.
  const gap = Math.max(0, (pageWidth - seenAtOnce * width) / 4);
  return { width, gap };
}
