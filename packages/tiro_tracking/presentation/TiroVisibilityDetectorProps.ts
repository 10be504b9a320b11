import type { ReactNode } from 'react';

export interface TiroVisibilityDetectorProps {
  readonly children: ReactNode;
  /** More than this share of it counts as all. */
  readonly whole?: number;
  /** Each time that all of its content has come into sight. */
  readonly onVisible?: () => void;
  /** Each time that a tenth of it, or more, has gone out of sight. */
  readonly onHidden?: () => void;
}
