/** "25%", "50%", "75%" or "100%" when the page is scrolled exactly that far, else nothing. */
export function getScrollPercentage(offset: number, maxExtent: number): string {
  const percentage = Math.trunc((Math.round(offset) / Math.round(maxExtent)) * 100);
  return [25, 50, 75, 100].includes(percentage) ? `${percentage}%` : '';
}
