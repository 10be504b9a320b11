/** As long as the browser deals with a mouse button that goes down, at the end of which it moves the focus. */
let isGoingDown = false;
const onDealtWith = () => {
  isGoingDown = false;
};
const onMouseDown = () => {
  isGoingDown = true;
  setTimeout(onDealtWith);
};
globalThis.addEventListener?.('mousedown', onMouseDown, true);
// A tap sends both at once: what it opens must not wait for the next one.
globalThis.addEventListener?.('mouseup', onDealtWith, true);

/**
 * At once, or when the mouse button comes up again if it is what moved the focus. If the page moved while it
 * is down, it would come up over something else, and press nothing.
 */
export function whenReleased(run: () => void): void {
  if (isGoingDown) addEventListener('mouseup', run, { capture: true, once: true });
  else run();
}
