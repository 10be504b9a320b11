import type { SarvoNavigator } from './SarvoNavigator.ts';

/**
 * Keeps as many history entries as the stack has, so that the browser's Back closes the top entry. While the
 * first screen has a guard there is one more, or Back would leave the page without asking.
 * The address never changes and no entry tells what was open: a closed screen cannot be gone forward to.
 * The escape key closes dialogs and sheets, as everywhere in browsers.
 */
export function followPlatformBack(navigator: SarvoNavigator): () => void {
  let depth = 1;
  let ownMoves = 0;
  const move = (steps: number) => {
    ownMoves++;
    window.history.go(steps);
  };

  const wantedDepth = () => {
    const { entries } = navigator.stack;
    return Math.max(1, entries.length) + (entries[0]?.isGuarded ? 1 : 0);
  };

  const onStackChange = () => {
    if (ownMoves > 0) return; // The browser is still moving: `onMoved` looks again.
    const wanted = wantedDepth();
    if (wanted < depth) move(wanted - depth);
    for (; depth < wanted; depth++) window.history.pushState({ depth: depth + 1 }, '');
    depth = wanted;
  };

  const onMoved = ({ state }: PopStateEvent) => {
    if (ownMoves > 0) {
      ownMoves--;
      onStackChange();
      return;
    }
    const arrived = (state as { depth?: number } | null)?.depth ?? 1;
    const steps = depth - arrived;
    depth = arrived;
    for (let closed = 0; closed < steps; closed++) {
      const { top } = navigator.stack;
      if (!top?.mayLeave()) break;
      // The last screen stays, and the customer leaves the page.
      if (!navigator.stack.pop(top)) return window.history.back();
    }
    // Forward, or an entry that stayed: the history goes back to where the stack is.
    const left = wantedDepth() - depth;
    if (left !== 0) {
      depth += left;
      move(left);
    }
  };

  const onKey = ({ key, defaultPrevented }: KeyboardEvent) => {
    const isOverPage = navigator.stack.top?.isPage === false;
    if (key === 'Escape' && !defaultPrevented && isOverPage) navigator.maybePop();
  };

  window.history.replaceState({ depth }, '');
  onStackChange();
  const changes = navigator.stack.changes.subscribe(onStackChange);
  window.addEventListener('popstate', onMoved);
  window.addEventListener('keydown', onKey);
  return () => {
    changes.unsubscribe();
    window.removeEventListener('popstate', onMoved);
    window.removeEventListener('keydown', onKey);
  };
}
