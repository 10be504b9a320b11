/*
 * Confirms a conversion and shows the terms of the new plan. At first it shows the quote from the
 * route arguments, if there is one, and then the plan's own figures once they are loaded. If the
 * order's reply was lost there is neither quote nor plan id, and the plan is searched for by the
 * purchase.
 */
import { ok } from 'neverthrow';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Alert, ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { useLoaded } from 'sarvo_ui_components';
import { type CreditCardCongratulationRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { CreditCardInstallmentPlanOverviewDetail } from '../CreditCardTransaction.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { backToAccount } from './backToAccount.ts';
import { monthlyInstallment } from './monthlyInstallment.ts';
import { PlanResultScreen } from './PlanResultScreen.tsx';
import { PurchaseFacts } from './PurchaseFacts.tsx';
import { planMoney, quoteFacts } from './planFacts.tsx';

/**
 * Keeps the id next to the plan, because after a search the route arguments do not have it.
 */
interface FoundPlan {
  readonly planId: string;
  readonly plan: CreditCardInstallmentPlanOverviewDetail;
}

/** A purchase is paid in instalments from now on. */
export function ConvertedScreen(shown: CreditCardCongratulationRouteArgs) {
  const { accountNumber, transaction, quote } = shown;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('creditCard', accountNumber);
  useOnOpened(() => track('creditCardTransactionEPPSuccessfulView'));
  // Until it is there, and without it, the customer reads what they have agreed to.
  const { value: found } = useLoaded<FoundPlan | undefined>(async () => {
    const repository = creditCardRepository(di);
    // The reply that named it may have got lost.
    const planId =
      shown.installmentPlanId ??
      (await repository.findConverted(accountNumber, transaction))?.installmentPlanId;
    // A purchase not found among the converted ones is no failure, just a page without plan
    // figures.
    if (!planId) return ok(undefined);
    return (await repository.getInstallmentPlan(accountNumber, planId)).map((plan) => ({ planId, plan }));
  });
  // An id from the arguments counts at once, so the detail button does not wait for the load. A
  // searched id appears only together with its plan.
  const installmentPlanId = shown.installmentPlanId ?? found?.planId;
  const plan = found?.plan;
  // The plan's currency goes with the plan's amounts. The quote's own facts further down stay in
  // the purchase's currency.
  const currency = plan?.currency ?? transaction.currency;
  // Undefined when neither plan nor quote is there, in which case the row is left out.
  const term = plan?.totalInstalmentsCount ?? quote?.term;

  const openAccount = () => {
    track('creditCardTransactionEPPSuccessfulClickOverview');
    backToAccount(navigator, accountNumber);
  };
  // Goes back to the account before it opens the detail, so the detail does not lie on top of this
  // confirmation.
  const openDetail = () => {
    track('creditCardTransactionEPPSuccessfulClickDetail');
    backToAccount(navigator, accountNumber);
    // The purchase in the arguments is from before the conversion, so the copy gets the plan id
    // that CancelPlanScreen, for one, reads from a transaction.
    void navigator.pushTyped(SelfServiceScreens.CreditCardTransactionDetailScreen, {
      arguments: { accountNumber, transaction: { ...transaction, installmentPlanId } },
    });
  };
  // With a plan id the detail is the main button and the account the second one, and without it
  // the account is the only way on. In the rows the plan's figures go before the quote's, such as
  // convertedAmount before convertibleAmount.
  return (
    <PlanResultScreen
      accountNumber={accountNumber}
      testID="__creditCardInstallmentCongratulationScreen__"
      appBarTitle={l10n.convertedTransactionDetails}
      title={l10n.conversionSucessful}
      subtitle={l10n.installmentPlanWasCreated}
      {...(installmentPlanId
        ? {
            primaryButtonText: l10n.viewInstallmentDetail,
            primaryButtonKey: '__viewInstallmentDetailButton__',
            onPrimaryButtonPressed: openDetail,
            secondaryButtonText: l10n.creditCardOverview,
            onSecondaryButtonPressed: openAccount,
          }
        : { primaryButtonText: l10n.creditCardOverview, onPrimaryButtonPressed: openAccount })}
    >
      <PurchaseFacts transaction={transaction} />
      <Section heading={<SectionHeading title={l10n.installmentPlanDetails} />}>
        <ExtendedInfoListItem
          title={l10n.convertedAmount}
          value={planMoney(plan?.convertedAmount ?? quote?.convertibleAmount, currency)}
        />
        {quote && quoteFacts(quote, transaction.currency)}
        {term !== undefined && (
          <ExtendedInfoListItem title={l10n.term} value={l10n.ccInstallmentTermInMonths(term)} />
        )}
        <ExtendedInfoListItem title={l10n.conversionDate} value={formatDay(plan?.conversionDate)} />
        <ExtendedInfoListItem
          title={l10n.monthlyInstallment}
          value={planMoney((plan && monthlyInstallment(plan)) ?? quote?.monthlyInstallment, currency)}
          boldValue
        />
      </Section>
      <Alert type="info" text={l10n.paymentIsDueAlert} hasPadding allCornersRounded />
    </PlanResultScreen>
  );
}
