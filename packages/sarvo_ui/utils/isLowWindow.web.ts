/** What stays in place takes half of this. */
const lowest = 400;

/** Whether what stays in place would leave hardly anything to read, as in a page that is enlarged four times. */
export function isLowWindow(): boolean {
  // Unlike the window's height, that of the page doesn't shrink with a keyboard. It has none where nothing is laid out.
  const { clientHeight } = document.documentElement;
  return clientHeight > 0 && clientHeight < lowest;
}
