import type { SarvoCore, ScreenType } from 'sarvo_core';
import { type ContractDetailRouteArgs, Screens } from 'tiro_domain';
import type { CardGeneration } from '../cards/CardLook.ts';
import type { LoanProduct } from './FinancialCardState.ts';

type DetailScreen = ScreenType<ContractDetailRouteArgs, void>;

/** Opens a product's own screen, from its card. */
export const openDetail =
  (screen: DetailScreen) =>
  ({ navigator }: SarvoCore, contractNumber: string): void =>
    void navigator.pushTyped(screen, { arguments: { contractNumber, fromDeepLink: true } });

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
