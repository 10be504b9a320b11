import type { ReactNode } from 'react';
import type { Color } from '../../themes/colors.ts';

/** How a field looks in its current state. */
export interface InputDecoration {
  readonly label?: string | undefined;
  readonly labelColor: Color;
  readonly borderColor: Color;
  /** Stands before the text. */
  readonly prefix?: ReactNode;
  /** Follows the text. */
  readonly suffix?: ReactNode;
  /** Stands at the end of the field, also while it is empty. */
  readonly trailing?: ReactNode;
}
