/*
 * Loads the instalment plan of a purchase, if it has one, and shows both through
 * BnplTransactionView. The screen owns loading, tracking and navigation, while the view just draws
 * and calls back. ProductPage runs the loader and renders the view with its result.
 */
import { ok } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { type BnplTransactionRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { BnplInstallmentPlanOverviewDetail } from '../BnplPlan.ts';
import { bnplRepository } from '../bnplRepository.ts';
import { BnplTransactionView } from './BnplTransactionView.tsx';

interface LoadedPlan {
  /** None for what is paid at once. */
  readonly plan?: BnplInstallmentPlanOverviewDetail;
}

/** What was bought, and how it is paid. */
export function BnplTransactionScreen(shown: BnplTransactionRouteArgs) {
  const { accountNumber, installmentPlanId, transaction } = shown;
  const { di, navigator } = useSarvoCore();
  const { details } = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('bnpl', accountNumber);

  const load = async () => {
    // Without a plan id no request is made. The empty success keeps the loader's result of one
    // type, so the page treats it like a loaded plan.
    if (!installmentPlanId) return ok<LoadedPlan>({});
    const found = await bnplRepository(di).getInstallmentPlan(accountNumber, installmentPlanId);
    // Wraps the plan on success; an error passes through map unchanged and reaches ProductPage.
    return found.map((plan): LoadedPlan => ({ plan }));
  };
  const openSubContract = (loanCode: string) => {
    track('bnplInstallmentDetailsSubContractClick');
    void navigator.pushTyped(SelfServiceScreens.BnplSubcontractDetailScreen, {
      arguments: { accountNumber, loanCode },
    });
  };
  // The loaded plan itself is passed to the schedule, whereas the subcontract page gets a loan
  // code.
  const openSchedule = (plan: BnplInstallmentPlanOverviewDetail) =>
    void navigator.pushTyped(SelfServiceScreens.BnplInstallmentScheduleScreen, {
      arguments: { accountNumber, plan },
    });

  // The plan's own transaction is preferred to the one from the route, which may be missing when
  // the page was opened from the list of plans. A cancelled plan still supplies its purchase,
  // since that is read before the plan is dropped.
  return (
    <ProductPage title={details} load={load} screenName="BnplTransactionsDetailScreen">
      {({ plan }) => (
        <BnplTransactionView
          accountNumber={accountNumber}
          purchase={plan?.transaction ?? transaction}
          // One that was cancelled is of no more interest.
          plan={plan?.status === 'cancelled' ? undefined : plan}
          onSubContract={openSubContract}
          onSchedule={openSchedule}
        />
      )}
    </ProductPage>
  );
}
