/*
 * Supplies the tap handlers for the screens of a purchase, which track and navigate. Screens about
 * the same purchase get its route arguments whole, while repaying passes on the account number
 * alone.
 */
import { type ScreenType, useSarvoCore } from 'sarvo_core';
import type { ContractsRouteArgs } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { type EmiDetailRouteArguments, SelfServiceScreens } from '../../../domain/screens.ts';

const category = 'user_action_emi_loan';

/** Where the pages of a purchase lead that is paid in instalments. */
export function usePlanActions(plan: EmiDetailRouteArguments) {
  const { di, navigator } = useSarvoCore();
  const { accountNumber } = plan;
  const tracking = di.get(TiroTrackingServiceToken);
  const click = (label: string) => tracking.trackClickEvent({ category, label });
  // The typed parameter admits just those screens that take the same arguments as this one. The
  // promise of the push is dropped, so nothing here waits for the opened screen to close.
  const openPlan = (screen: ScreenType<EmiDetailRouteArguments, void>) =>
    void navigator.pushTyped(screen, { arguments: plan });
  return {
    onRepay: () => {
      click('repay_all_now');
      // No plan id goes along, so the repayment is opened for the account and not for this one
      // purchase.
      const account: ContractsRouteArgs = { accountNumber };
      void navigator.pushTyped(SelfServiceScreens.InstallmentDetailScreen, { arguments: account });
    },
    onDocuments: () => {
      click('view_contractual_documents');
      openPlan(SelfServiceScreens.PellorInstalmentContractsScreen);
    },
    // Tracks no click, unlike the two handlers above.
    onSchedule: () => openPlan(SelfServiceScreens.PellorInstalmentDetailScreen),
    // Expanding and collapsing share a label and differ in the action.
    onToggle: (isExpanded: boolean) =>
      tracking.trackAnalyticsEvent({
        action: isExpanded ? 'expand' : 'collapse',
        category,
        label: 'monthly_installment',
      }),
  };
}
