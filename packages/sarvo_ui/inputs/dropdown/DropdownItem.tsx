/*
 * One choice of a dropdown, and how it is drawn: strings get the body style, other nodes stay as
 * they are.
 */
import type { ReactNode } from 'react';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';

export interface DropdownItem<T> {
  /**
   * Compared by `===`, so an object must be the same instance.
   */
  readonly value: T;
  /** A text, or what shows the value. */
  readonly child: ReactNode;
  readonly onTap?: () => void;
}

export function DropdownItemText({ children }: { readonly children: ReactNode }) {
  return typeof children === 'string' ? <SarvoText.body2>{children}</SarvoText.body2> : children;
}
