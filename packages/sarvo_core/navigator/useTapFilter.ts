import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { doubleTapMilliseconds } from './doubleTap.ts';
import type { NavigatorEntry } from './NavigatorEntry.ts';

/** As far as a finger misses the place where it tapped just before. */
const doubleTapReach = 40;

type Tap = Pick<MouseEvent, 'timeStamp' | 'clientX' | 'clientY'>;
const noTap: Tap = { timeStamp: Number.NEGATIVE_INFINITY, clientX: 0, clientY: 0 };
let lastTap = noTap;

let typedAt = Number.NEGATIVE_INFINITY;
const onTyped = ({ timeStamp }: Event) => {
  typedAt = timeStamp;
};
globalThis.addEventListener?.('input', onTyped, true);

/** Whoever knows the way taps as soon elsewhere, or after typing, and means it. */
const isSecondOf = (first: Tap, { timeStamp, clientX, clientY }: Tap) =>
  first.timeStamp > typedAt &&
  timeStamp < first.timeStamp + doubleTapMilliseconds &&
  Math.hypot(clientX - first.clientX, clientY - first.clientY) < doubleTapReach;

function isUnder(button: HTMLElement, { clientX, clientY }: Tap): boolean {
  const { left, right, top, bottom } = button.getBoundingClientRect();
  return clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
}

/**
 * Keeps the second tap of a double one out of the screen that the first has brought up. No tap gets into a dialog that
 * came only just now. What acts before the click, such as a slider, is covered by the `shield` for as long.
 */
export function useTapFilter(
  frame: RefObject<HTMLElement | null>,
  shield: RefObject<HTMLElement | null>,
  { entry, isCovered }: { readonly entry: NavigatorEntry; readonly isCovered: boolean },
): void {
  /** A tap before this was meant for what was there before, also where a slow phone comes to it only later. */
  const openFrom = useRef(0);
  const openedBy = useRef(lastTap);
  const selectsText = useRef(false);

  useLayoutEffect(() => {
    const element = shield.current;
    if (isCovered) selectsText.current = false;
    if (element === null || isCovered) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lower = () => {
      clearTimeout(timer);
      element.hidden = true;
    };
    const raise = () => {
      lower();
      openFrom.current = performance.now();
      openedBy.current = lastTap;
      const { timeStamp, clientX, clientY } = lastTap;
      const rest = timeStamp + doubleTapMilliseconds - openFrom.current;
      const isSecondNear = rest > 0;
      if (!isSecondNear && entry.isPage) return;
      Object.assign(
        element.style,
        isSecondNear
          ? { left: `${clientX - doubleTapReach}px`, top: `${clientY - doubleTapReach}px`, ...nearTap }
          : wholeFrame,
      );
      element.hidden = false;
      timer = setTimeout(lower, isSecondNear ? rest : doubleTapMilliseconds);
    };
    raise();
    const renewals = entry.renewed.subscribe(raise);
    return () => {
      renewals.unsubscribe();
      lower();
    };
  }, [shield, entry, isCovered]);

  useEffect(() => {
    const element = frame.current;
    if (element === null) return;
    // Whoever taps a grey button twice wants nothing of what the first tap has switched on.
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        if (target instanceof HTMLButtonElement && !target.disabled && isUnder(target, lastTap))
          openedBy.current = lastTap;
      }
    });
    // Whoever clicks a button twice wants no word of the page that the first click has opened.
    const isForBefore = (event: MouseEvent) =>
      event.timeStamp < openFrom.current || isSecondOf(openedBy.current, event);
    const onMouseDown = (event: MouseEvent) => {
      const { timeStamp, clientX, clientY } = event;
      lastTap = { timeStamp, clientX, clientY };
      // What has the focus keeps it, and the keyboard stays.
      if (isForBefore(event)) event.preventDefault();
      // Whoever comes back from elsewhere means the second tap too.
      else openedBy.current = noTap;
      if (event.detail === 1)
        selectsText.current = event.target instanceof Element && event.target.closest('button, a') === null;
      else if (!selectsText.current) event.preventDefault();
    };
    const onClick = (event: MouseEvent) => {
      const isByKeyboard = event.detail === 0;
      if (isByKeyboard || !isForBefore(event)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    observer.observe(element, { subtree: true, attributeFilter: ['disabled'] });
    element.addEventListener('mousedown', onMouseDown);
    element.addEventListener('click', onClick, { capture: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('mousedown', onMouseDown);
      element.removeEventListener('click', onClick, { capture: true });
    };
  }, [frame]);
}

const nearTap = { width: `${2 * doubleTapReach}px`, height: `${2 * doubleTapReach}px` };
/** A dialog that comes by itself covers what the customer may be about to press. */
const wholeFrame = { left: '0', top: '0', width: '100%', height: '100%' };
