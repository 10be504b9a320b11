import type { ComponentType, ReactNode } from 'react';
import type { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';

export interface ProductCardsProps {
  /** A row that scrolls sideways on the dashboard, a column on the loans tab. */
  readonly direction: 'horizontal' | 'vertical';
  /** Stands above the cards, and only together with them. */
  readonly header?: ReactNode;
  readonly bottomPadding?: boolean;
  /** Whether the cards appear by an animation. */
  readonly animate?: boolean;
}

/** The customer's financial products as cards. Home says where they stand and which generation of them. */
export interface IProductOverview {
  readonly bloc: Cubit<{ readonly finishedCards: readonly unknown[] }>;
  /** Loads with the first screen that shows cards. */
  loadCards(): Promise<{
    readonly InstallmentsOverview: ComponentType<ProductCardsProps>;
    readonly InstallmentsOverviewNew: ComponentType<ProductCardsProps>;
  }>;
}
export const IProductOverview = token<IProductOverview>('IProductOverview');
