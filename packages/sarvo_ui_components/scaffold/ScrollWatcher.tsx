import type { ReactNode } from 'react';
import { ScrollReportContext } from './scrollReport.ts';

interface ScrollWatcherProps {
  readonly onScroll: (offset: number) => void;
  /** Only in browsers: phones have no window that is too low. */
  readonly isBarLeaving: boolean;
  readonly children: ReactNode;
}

/** Phones tell nobody but the scroll view itself, which passes it on. */
export function ScrollWatcher({ onScroll, children }: ScrollWatcherProps) {
  return <ScrollReportContext.Provider value={onScroll}>{children}</ScrollReportContext.Provider>;
}
