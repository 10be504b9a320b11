/*
 * Chooses the detail screen that a tap on a loan card opens. The product and its older screen are
 * fixed first, in `loans.ts`; core, contract and generation follow with the tap.
 */
import type { SarvoCore } from 'sarvo_core';
import type { CardGeneration } from '../../cards/CardLook.ts';
import { SelfServiceScreens } from '../../domain/screens.ts';
import type { LoanProduct } from '../FinancialCardState.ts';
import { type DetailScreen, openDetail } from '../openDetail.ts';

/** Each generation of cards leads to a screen of its own generation. */
export const openLoanDetail =
  (product: LoanProduct, screen: DetailScreen) =>
  (core: SarvoCore, contractNumber: string, generation: CardGeneration): void => {
    if (generation === 'first') openDetail(screen)(core, contractNumber);
    else {
      // One screen serves both products here, so the product has to go along as `contractType`.
      void core.navigator.pushTyped(SelfServiceScreens.CelOverviewScreen, {
        arguments: { contractNumber, contractType: product },
      });
    }
  };
