import type { CSSProperties, ReactNode, UIEvent, WheelEvent } from 'react';

interface ScrollWatcherProps {
  readonly onScroll: (offset: number) => void;
  /** The page around it scrolls too, and takes its bar out of sight first. */
  readonly isBarLeaving: boolean;
  readonly children: ReactNode;
}

/** Hears whatever scrolls up and down inside. The mouse wheel turns the page also beside it, in a wide window. */
export function ScrollWatcher({ onScroll, isBarLeaving, children }: ScrollWatcherProps) {
  const watch = ({ target, currentTarget }: UIEvent) => {
    if (!(target instanceof HTMLElement) || target.scrollHeight <= target.clientHeight) return;
    onScroll(target.scrollTop);
    if (isBarLeaving) takeBarAlong(currentTarget, target);
  };
  return (
    <div
      onScrollCapture={watch}
      onFocusCapture={isBarLeaving ? noteFocus : undefined}
      onWheel={turnFromBeside}
      style={style}
    >
      {children}
    </div>
  );
}

/** Where each was when it told last. */
const tops = new WeakMap<Element, number>();

/** The browser has just brought what has the focus into sight, and tells of it before it draws. */
let isFocusMoving = false;

function noteFocus() {
  isFocusMoving = true;
  requestAnimationFrame(() => {
    isFocusMoving = false;
  });
}

/** The bar leaves as the content goes down, and comes back as it goes up, but pushes nothing out of sight again. */
function takeBarAlong(body: Element, scroller: Element) {
  const isDown = scroller.scrollTop > (tops.get(scroller) ?? 0);
  tops.set(scroller, scroller.scrollTop);
  const page = scrollerAround(scroller.parentElement);
  // A list or a long text inside the content leaves the bar alone.
  if (!page?.contains(body)) return;
  // What stands below the body comes into sight at the content's end only.
  const bar = body.getBoundingClientRect().top - page.getBoundingClientRect().top + page.scrollTop;
  const top = Math.min(scroller.scrollTop, bar);
  if (isDown ? page.scrollTop < top : page.scrollTop > top && !isFocusMoving) page.scrollTo(0, top);
}

function turnFromBeside({ target, currentTarget, clientY, deltaY }: WheelEvent) {
  if (target !== currentTarget) return;
  scrollerAround(document.elementFromPoint(window.innerWidth / 2, clientY))?.scrollBy(0, deltaY);
}

function scrollerAround(element: Element | null): Element | null {
  let around = element;
  while (around && !isScroller(around)) around = around.parentElement;
  return around;
}

const isScroller = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const style: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
