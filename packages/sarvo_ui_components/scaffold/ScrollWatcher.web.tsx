import type { CSSProperties, ReactNode, UIEvent, WheelEvent } from 'react';

interface ScrollWatcherProps {
  readonly onScroll: (offset: number) => void;
  readonly children: ReactNode;
}

/** Hears whatever scrolls up and down inside. The mouse wheel turns the page also beside it, in a wide window. */
export function ScrollWatcher({ onScroll, children }: ScrollWatcherProps) {
  const watch = ({ target }: UIEvent) => {
    if (target instanceof HTMLElement && target.scrollHeight > target.clientHeight)
      onScroll(target.scrollTop);
  };
  return (
    <div onScrollCapture={watch} onWheel={turnFromBeside} style={style}>
      {children}
    </div>
  );
}

function turnFromBeside({ target, currentTarget, clientY, deltaY }: WheelEvent) {
  if (target !== currentTarget) return;
  let beside = document.elementFromPoint(window.innerWidth / 2, clientY);
  while (beside && !isScroller(beside)) beside = beside.parentElement;
  beside?.scrollBy(0, deltaY);
}

const isScroller = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const style: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
