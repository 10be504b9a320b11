import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from 'react';
import type { SarvoNavigatorTransition } from '../routes/SarvoRoute.ts';
import type { EntryContent, NavigatorEntry } from './NavigatorEntry.ts';
import { outOfSight } from './outOfSight';
import { useFrameFocus } from './useFrameFocus.ts';
import { useTapFilter } from './useTapFilter.ts';

interface EntryFrameProps {
  readonly entry: NavigatorEntry;
  readonly isCovered: boolean;
  /** Nothing of it is in sight. */
  readonly isHidden: boolean;
  readonly children: ReactNode;
}

/** Draws the transition of an entry, and keeps keyboard, screen reader and hasty taps out of what they aren't meant for. */
export function EntryFrame({ entry, isCovered, isHidden, children }: EntryFrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const shield = useRef<HTMLDivElement>(null);
  // Before the frame goes out of reach, and loses the focus.
  useFrameFocus(frame, isCovered);
  useTapFilter(frame, shield, { entry, isCovered });
  useLayoutEffect(() => {
    // What is hidden is out of reach already: browsers would look at each element of it, twice.
    if (frame.current) frame.current.inert = isCovered && !isHidden;
  }, [isCovered, isHidden]);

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

const style: CSSProperties = {
  position: 'absolute',
  inset: 0,
  zIndex: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};

const shieldStyle: CSSProperties = { position: 'absolute', zIndex: 1000 };

const animations: Record<SarvoNavigatorTransition, string> = {
  standard: 'page-standard 200ms ease-out',
  fade: 'page-fade 300ms linear',
  fadeScale: 'page-fade-scale 300ms cubic-bezier(0, 0, 0.2, 1)',
  instant: 'none',
};

function animationOf(content: EntryContent): string {
  return content.kind === 'page' ? animations[content.transition] : 'page-fade 150ms linear';
}
