/*
 * Reports a tap on a product's card and then opens the screen for that product. Tracking comes
 * first and is not awaited, so navigation doesn't wait for it. Loans choose their screen by card
 * generation and then by loan kind, the `emi` card by a feature flag, and the remaining products
 * through the `details` table. The contract number from `contractInfo` identifies the contract
 * both in the events that carry a number and in the route arguments.
 */
import type { SarvoCore, ScreenType } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { type ContractDetailRouteArgs, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { type FinancialCardState, isLoan, type RevolvingProduct } from '../../domain/FinancialCardState.ts';
import { SelfServiceScreens } from '../../domain/screens.ts';
import { SelfServiceTrackingServiceToken } from '../../infrastructure/tracking/SelfServiceTrackingService.ts';
import type { CardGeneration } from '../cards/CardLook.ts';

/**
 * Endings of the banner label sent to home tracking. `payLater` has none, because `track` returns
 * before it reads this table for that product.
 */
const labels = {
  creditCard: 'creditcard',
  vastro: 'vastrocard',
  bnpl: 'bnplcard',
  lumar: 'lumarcard',
  emi: 'emicard',
  cash: 'cashloancard',
  mobile: 'posloancard',
  payLater: undefined,
} satisfies Record<FinancialCardState['product'], string | undefined>;

type DetailScreen = ScreenType<ContractDetailRouteArgs, void>;

/**
 * `emi` is left out because its screen depends on a flag read at the time of the tap.
 */
const details: Readonly<Record<Exclude<RevolvingProduct, 'emi'>, DetailScreen>> = {
  creditCard: Screens.CreditCardDetailScreen,
  vastro: Screens.VastroDetailScreen,
  bnpl: Screens.BnplDetailScreen,
  payLater: SelfServiceScreens.PaylaterOverviewScreen,
  lumar: Screens.LumarOverviewScreen,
};

/** The customer taps a product's card. */
export function openProduct(core: SarvoCore, card: FinancialCardState, generation: CardGeneration): void {
  track(core, card);
  const { navigator, di } = core;
  const { contractNumber } = card.contract.contractInfo;
  const detail = { contractNumber, fromDeepLink: true };
  if (isLoan(card)) {
    // Second-generation cards open one screen for both loan kinds, so the kind travels along as
    // `contractType`. Other generations have a screen for each kind.
    if (generation === 'second') {
      const screenArguments = { contractNumber, contractType: card.product };
      void navigator.pushTyped(Screens.CelOverviewScreen, { arguments: screenArguments });
      return;
    }
    const screen = card.product === 'cash' ? Screens.CashDetailScreen : Screens.PosLoanDetailScreenNew;
    void navigator.pushTyped(screen, { arguments: detail });
  } else if (card.product === 'emi') {
    const isNew = di.get(IFeatureFlagRepository).isEnabledCached('us_55176_pellor_redesign');
    const screen = isNew ? Screens.PellorDetailScreen : SelfServiceScreens.PellorDetailScreenOld;
    void navigator.pushTyped(screen, { arguments: detail });
  } else {
    void navigator.pushTyped(details[card.product], { arguments: detail });
  }
}

function track({ di }: SarvoCore, { product, contract }: FinancialCardState): void {
  const home = di.get(TiroTrackingServiceToken);
  const tracking = di.get(SelfServiceTrackingServiceToken);
  const { contractNumber } = contract.contractInfo;
  switch (product) {
    case 'creditCard':
      void tracking.trackCreditCardDashboardClick(contractNumber);
      break;
    case 'bnpl':
      void tracking.trackBnplCardDashboardClick(contractNumber);
      break;
    case 'lumar':
    case 'emi': {
      const label = product === 'emi' ? 'pellor_card_overview' : 'lumar_card_overview';
      home.trackClickEvent({ category: 'user_action_dashboard', label });
      break;
    }
    case 'vastro':
    case 'cash':
    case 'mobile':
      void tracking.trackFinancialCardClick(contractNumber, product);
      break;
    case 'payLater':
      // Returning here instead of breaking skips the shared home event below. The other products
      // reach it: a `vastro` tap ends in `installments_overview_banner_vastrocard`.
      return;
  }
  void home.trackHomeDashboardEvent({
    event: 'homeDashboardInstallmentsOverviewBannerClick',
    action: 'click',
    label: `installments_overview_banner_${labels[product]}`,
  });
}
