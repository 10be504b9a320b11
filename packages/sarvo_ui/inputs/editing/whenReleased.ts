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
 * For what a field does when it gets or loses the focus: at once, or after the mouse button has come up again if it is
 * what moved the focus, and only where it `isStillSo`. If the page moved while the button is down, it would come up over
 * something else, and press nothing. The click comes right behind `mouseup` and is meant for the page that the customer
 * saw, not for a button that can be pressed only since the field was left. It may also never come.
 */
export function whenReleased(run: () => void, isStillSo: () => boolean): void {
  const runLater = () => setTimeout(() => isStillSo() && run());
  if (isGoingDown) addEventListener('mouseup', runLater, { capture: true, once: true });
  else run();
}
