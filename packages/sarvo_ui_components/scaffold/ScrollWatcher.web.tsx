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
    if (isBarLeaving) scrollerAround(currentTarget.parentElement)?.scrollTo(0, target.scrollTop);
  };
  return (
    <div onScrollCapture={watch} onWheel={turnFromBeside} style={style}>
      {children}
    </div>
  );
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
