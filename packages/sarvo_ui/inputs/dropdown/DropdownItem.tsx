import type { ReactNode } from 'react';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';

export interface DropdownItem<T> {
  readonly value: T;
  /** A text, or what shows the value. */
  readonly child: ReactNode;
  /** What a screen reader reads for a child that is no text. */
  readonly label?: string;
  readonly onTap?: () => void;
}

export function DropdownItemText({ children }: { readonly children: ReactNode }) {
  return typeof children === 'string' ? <SarvoText.body2>{children}</SarvoText.body2> : children;
}

export function nameOf({ child, label }: DropdownItem<unknown>): string {
  return label ?? (typeof child === 'string' ? child : '');
}
