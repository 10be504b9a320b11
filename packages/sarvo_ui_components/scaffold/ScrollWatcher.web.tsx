import type { CSSProperties, ReactNode, UIEvent } from 'react';

interface ScrollWatcherProps {
  readonly onScroll: (offset: number) => void;
  readonly children: ReactNode;
}

/** Hears whatever scrolls up and down inside. */
export function ScrollWatcher({ onScroll, children }: ScrollWatcherProps) {
  const watch = ({ target }: UIEvent) => {
    if (target instanceof HTMLElement && target.scrollHeight > target.clientHeight)
      onScroll(target.scrollTop);
  };
  return (
    <div onScrollCapture={watch} style={style}>
      {children}
    </div>
  );
}

const style: CSSProperties = { display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 };
