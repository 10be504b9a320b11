/*
 * Gathers what can be done from a card's pages: opening other screens, and reporting some of those
 * steps to tracking. Everything is bound to one account number, which goes along as an argument of
 * each screen. Simple targets are ready callbacks, while those for a purchase are made on request
 * and may be undefined, so that a row knows whether it leads anywhere.
 */
import { type ScreenType, useSarvoCore } from 'sarvo_core';
import { type ContractsRouteArgs, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { type EmiDetailRouteArguments, SelfServiceScreens } from '../../domain/screens.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { EmiHistoryItem } from './EmiAccount.ts';

const ownCategory = 'user_action_pellor_card';

/** Where the pages of a Pellor card lead. */
export function usePellorActions(accountNumber: string) {
  const { di, navigator } = useSarvoCore();
  // `void` drops the promise: nobody here waits for the screen to close.
  const open = (screen: ScreenType<ContractsRouteArgs, void>): void =>
    void navigator.pushTyped(screen, { arguments: { accountNumber } });
  const tracking = di.get(TiroTrackingServiceToken);
  const track = (label: string, category = ownCategory) => tracking.trackClickEvent({ category, label });
  // Without a plan ID there is no callback at all, rather than one that does nothing. Making an
  // opener tracks nothing; the event is sent when it is called, just before the screen opens.
  const openerOf = (
    { title = L10nTiroSelfService.emiYourPurchase, installmentPlanId, loanCode }: EmiHistoryItem,
    screen: ScreenType<EmiDetailRouteArguments, void>,
  ) =>
    installmentPlanId
      ? () => {
          track('transaction_view_details');
          const plan = { accountNumber, title, installmentPlanId, loanCode };
          void navigator.pushTyped(screen, { arguments: plan });
        }
      : undefined;
  // Only some of these are tracked, and `onDocuments` reports under a category other than the
  // card's own.
  return {
    onRepay: () => {
      track('pay_now');
      open(SelfServiceScreens.InstallmentDetailScreen);
    },
    onStatements: () => open(SelfServiceScreens.PellorStatementsScreen),
    onDocuments: () => {
      track('view_details_and_document', 'user_action_selfservice');
      open(Screens.PellorContractsScreen);
    },
    onHistory: () => open(SelfServiceScreens.PellorTransactionHistoryScreen),
    /** The customer opened or closed a repayment. */
    onToggle: (isExpanded: boolean) =>
      tracking.trackAnalyticsEvent({
        action: isExpanded ? 'expand' : 'collapse',
        category: ownCategory,
        label: 'transaction',
      }),
    /** Nothing for what never had a plan: there is no more to tell of it. */
    purchaseOpener: (purchase: EmiHistoryItem) =>
      openerOf(purchase, SelfServiceScreens.PellorTransactionDetailScreen),
    /** Leads to all instalments, while there are any. */
    planOpener: (purchase: EmiHistoryItem) =>
      purchase.isPlanOff ? undefined : openerOf(purchase, SelfServiceScreens.PellorInstalmentDetailScreen),
  };
}

export type PellorActions = ReturnType<typeof usePellorActions>;
