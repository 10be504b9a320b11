import type { ComponentType, ReactNode } from 'react';
import { token } from 'sarvo_core';

export interface ProductCardsProps {
  /** A row that scrolls sideways on the dashboard, a column on the loans tab. */
  readonly direction: 'horizontal' | 'vertical';
  /** Stands above the cards, and only together with them. */
  readonly header?: ReactNode;
  readonly bottomPadding?: boolean;
  /** Stands in where there is nothing to list. */
  readonly placeholder?: ReactNode;
}

export interface ProductCards {
  /** Whether some contracts are over; the component draws again when that changes. */
  readonly useHasHistory: () => boolean;
  readonly InstallmentsOverview: ComponentType<ProductCardsProps>;
  readonly InstallmentsOverviewNew: ComponentType<ProductCardsProps>;
}

/** The customer's financial products as cards. Home says where they stand and which generation of them. */
export interface IProductOverview {
  /** Loads with the first screen that shows cards. */
  loadCards(): Promise<ProductCards>;
}
export const IProductOverview = token<IProductOverview>('IProductOverview');
