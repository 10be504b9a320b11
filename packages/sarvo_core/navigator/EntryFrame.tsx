import type { ReactNode } from 'react';
import type { NavigatorEntry } from './NavigatorEntry.ts';

interface EntryFrameProps {
  readonly entry: NavigatorEntry;
  /** Something stands above it. */
  readonly isCovered: boolean;
  readonly children: ReactNode;
}

/** The phone's own stack draws transitions and keeps covered screens out of reach. */
export function EntryFrame({ children }: EntryFrameProps) {
  return children;
}
