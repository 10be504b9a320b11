import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import type { SarvoNavigatorTransition } from '../routes/SarvoRoute.ts';
import { doubleTapMilliseconds } from './doubleTap.ts';
import { focusLeft } from './focusLeft.ts';
import { keepFocus } from './keepFocus.ts';
import { moveAmongPeers } from './moveAmongPeers.ts';
import type { EntryContent, NavigatorEntry } from './NavigatorEntry.ts';
import { outOfSight } from './outOfSight';

interface EntryFrameProps {
  readonly entry: NavigatorEntry;
  readonly isCovered: boolean;
  /** Nothing of it is in sight. */
  readonly isHidden: boolean;
  readonly children: ReactNode;
}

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
 * Draws the transition of an entry, keeps keyboard and screen reader out of what it covers, and the second tap
 * of a double one out of the screen that the first has brought up. No tap gets into a dialog that came only just now.
 */
export function EntryFrame({ entry, isCovered, isHidden, children }: EntryFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const shield = useRef<HTMLDivElement>(null);
  /** A tap before this was meant for what was there before, also where a slow phone comes to it only later. */
  const openFrom = useRef(0);
  const openedBy = useRef(lastTap);
  const lastFocused = useRef<Element | null>(null);
  const selectsText = useRef(false);
  const awaitsName = useRef(false);
  const isInFront = useRef(!isCovered);

  useLayoutEffect(() => {
    const element = frame.current;
    if (element === null) return;
    isInFront.current = !isCovered;
    if (isCovered) {
      selectsText.current = false;
      const veiled = element.querySelector('[inert]');
      const last = (veiled && focusLeft.get(veiled)) ?? document.activeElement;
      lastFocused.current = element.contains(last) ? last : null;
      return;
    }
    // The page comes back into sight only after this commit, and what is out of sight takes no focus.
    const request = requestAnimationFrame(() => {
      if (element.contains(document.activeElement)) return;
      const last = lastFocused.current;
      if (last instanceof HTMLElement && last.isConnected) last.focus({ preventScroll: true });
      // It may be disabled by now.
      if (!element.contains(document.activeElement)) awaitsName.current = !focusName(element);
    });
    return () => cancelAnimationFrame(request);
  }, [isCovered]);

  useLayoutEffect(() => {
    // What is hidden is out of reach already: browsers would look at each element of it, twice.
    if (frame.current) frame.current.inert = isCovered && !isHidden;
  }, [isCovered, isHidden]);

  useLayoutEffect(() => {
    const element = shield.current;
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
  }, [entry, isCovered]);

  useEffect(() => {
    const element = frame.current;
    if (element === null) return;
    let focused: Element | null = null;
    const onFocusIn = () => {
      focused = document.activeElement;
      // Browsers take a card for seen that only peeps in from the side.
      if (focused instanceof HTMLElement && focused.tabIndex >= 0 && focused.matches(':focus-visible'))
        focused.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    };
    // A step may give way to the next on the same screen, and takes the focus with it.
    const observer = new MutationObserver((changes) => {
      for (const { type, target } of changes) {
        if (type !== 'attributes' || !(target instanceof HTMLButtonElement)) continue;
        // Whoever taps a grey button twice wants nothing of what the first tap has switched on.
        if (!target.disabled && isUnder(target, lastTap)) openedBy.current = lastTap;
        else if (target.disabled && target === document.activeElement) keepFocus(target);
      }
      const isLost = focused?.isConnected === false && document.activeElement === document.body;
      const isUntold = awaitsName.current && document.activeElement === element;
      if ((isLost || isUntold) && isInFront.current) awaitsName.current = !focusName(element);
    });
    // Some browsers take the focus from a grey button before they tell that it is one.
    const onFocusOut = ({ target, relatedTarget }: FocusEvent) => {
      if (target instanceof HTMLButtonElement && target.disabled && relatedTarget === null) keepFocus(target);
    };
    element.addEventListener('focusin', onFocusIn);
    element.addEventListener('focusout', onFocusOut);
    observer.observe(element, { childList: true, subtree: true, attributeFilter: ['disabled'] });
    return () => {
      element.removeEventListener('focusin', onFocusIn);
      element.removeEventListener('focusout', onFocusOut);
      observer.disconnect();
    };
  }, []);

  useEffect(() => {
    const element = frame.current;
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
      awaitsName.current = false;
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
    element?.addEventListener('mousedown', onMouseDown);
    element?.addEventListener('click', onClick, { capture: true });
    return () => {
      element?.removeEventListener('mousedown', onMouseDown);
      element?.removeEventListener('click', onClick, { capture: true });
    };
  }, []);

  useEffect(() => {
    const element = frame.current;
    const onKeyDown = (event: KeyboardEvent) => {
      if (!element || !isInFront.current) return;
      if (event.key === 'Tab') passStillAreas(element);
      if (element.contains(document.activeElement)) moveAmongPeers(event);
    };
    window.addEventListener('keydown', onKeyDown, { capture: true });
    return () => window.removeEventListener('keydown', onKeyDown, { capture: true });
  }, []);

  return (
    <div
      ref={frame}
      tabIndex={-1}
      aria-hidden={isCovered}
      style={{
        ...style,
        animation: animationOf(entry.content),
        ...(isHidden && (outOfSight() as CSSProperties)),
      }}
    >
      {children}
      <div ref={shield} hidden style={shieldStyle} />
    </div>
  );
}

/** Screen readers say where the customer is now: the title, or the dialog. Until there is one, the frame has the focus. */
function focusName(frame: HTMLElement): boolean {
  const name = frame.querySelector<HTMLElement>('[role="dialog"], h1');
  if (name !== null) {
    name.tabIndex = -1;
    name.style.outline = 'none';
    name.focus({ preventScroll: true });
    if (document.activeElement === name) return true;
  }
  if (document.activeElement !== frame) frame.focus({ preventScroll: true });
  return false;
}

/** The keyboard has to reach what scrolls. While all of it is in view, it would only be one more stop. */
function passStillAreas(frame: HTMLElement): void {
  for (const area of frame.querySelectorAll<HTMLElement>('div[tabindex]:not([role])')) {
    if (!/auto|scroll/.test(getComputedStyle(area).overflow)) continue;
    const scrolls = area.scrollHeight > area.clientHeight + 1 || area.scrollWidth > area.clientWidth + 1;
    area.tabIndex = scrolls ? 0 : -1;
  }
}

const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  zIndex: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};

const shieldStyle: CSSProperties = { position: 'absolute', zIndex: 1000 };
const nearTap = { width: `${2 * doubleTapReach}px`, height: `${2 * doubleTapReach}px` };
/** A dialog that comes by itself covers what the customer may be about to press. */
const wholeFrame = { left: '0', top: '0', width: '100%', height: '100%' };

const animations: Record<SarvoNavigatorTransition, string> = {
  standard: 'page-standard 200ms ease-out',
  fade: 'page-fade 300ms linear',
  fadeScale: 'page-fade-scale 300ms cubic-bezier(0, 0, 0.2, 1)',
  instant: 'none',
};

function animationOf(content: EntryContent): string {
  return content.kind === 'page' ? animations[content.transition] : 'page-fade 150ms linear';
}
