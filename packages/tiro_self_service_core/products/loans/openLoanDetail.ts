import type { SarvoCore } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import type { CardGeneration } from '../../cards/CardLook.ts';
import type { LoanProduct } from '../FinancialCardState.ts';
import { type DetailScreen, openDetail } from '../openDetail.ts';

/** Each generation of cards leads to a screen of its own generation. */
export const openLoanDetail =
  (product: LoanProduct, screen: DetailScreen) =>
  (core: SarvoCore, contractNumber: string, generation: CardGeneration): void => {
    if (generation === 'first') openDetail(screen)(core, contractNumber);
    else {
      void core.navigator.pushTyped(Screens.CelOverviewScreen, {
        arguments: { contractNumber, contractType: product },
      });
    }
  };
