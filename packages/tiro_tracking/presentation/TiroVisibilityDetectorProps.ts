import type { ReactNode } from 'react';

export interface TiroVisibilityDetectorProps {
  readonly children: ReactNode;
  readonly onVisible: () => void;
}
