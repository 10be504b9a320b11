/*
 * Shows one credit card transaction and, when it is paid in instalments, the plan behind it. The
 * transaction arrives with the route, so load fetches the plan alone, and ProductPage hands what
 * was loaded to both the footer and the body. The footer offers either converting the purchase or
 * giving up its plan, never both at once. Each of those choices, like opening the schedule, is
 * tracked first and then pushes another screen that gets the same account number.
 */
import { ok } from 'neverthrow';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Alert, FooterButton, TertiaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { type CreditCardTransactionRouteArgs, SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { CreditCardInstallmentPlanOverviewDetail } from '../CreditCardTransaction.ts';
import { creditCardRepository } from '../creditCardRepository.ts';
import { useFlexibleFlags } from '../useFlexibleFlags.ts';
import { CardTransactionView } from './CardTransactionView.tsx';

interface LoadedPlan {
  /** None for what is paid at once. */
  readonly plan?: CreditCardInstallmentPlanOverviewDetail;
}

/** What was bought, and how it is paid. */
export function CardTransactionScreen({ accountNumber, transaction }: CreditCardTransactionRouteArgs) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { hasFlexible, hasConversion } = useFlexibleFlags();
  const { track } = useProductTracking('creditCard', accountNumber);
  useOnOpened(() => track('creditCardTransactionDetailView'));
  const { installmentPlanId, isEligibleForConversion } = transaction;

  const load = async () => {
    // An empty object counts as a successful load, so a purchase without a plan, or with the flag
    // off, shows its own details without asking the repository.
    if (!installmentPlanId || !hasFlexible) return ok<LoadedPlan>({});
    const found = await creditCardRepository(di).getInstallmentPlan(accountNumber, installmentPlanId);
    // Only a success is wrapped here; an error passes through map untouched and reaches
    // ProductPage as the result of load.
    return found.map((plan): LoadedPlan => ({ plan }));
  };
  const convert = () => {
    track('creditCardTransactionDetailConvertClick');
    void navigator.pushTyped(SelfServiceScreens.CreditCardInstallmentConvertScreen, {
      arguments: { accountNumber, transaction },
    });
  };
  const cancel = () => {
    track('creditCardTransactionDetailCancelClick');
    void navigator.pushTyped(SelfServiceScreens.CreditCardInstallmentCancelScreen, {
      arguments: { accountNumber, transaction },
    });
  };
  // Takes the plan as an argument because the schedule screen is given the loaded plan, while
  // converting and cancelling pass the transaction on.
  const openSchedule = (plan: CreditCardInstallmentPlanOverviewDetail) => {
    track('creditCardTransactionDetailScheduleClick');
    void navigator.pushTyped(SelfServiceScreens.CreditCardInstallmentScheduleScreen, {
      arguments: { accountNumber, plan },
    });
  };

  const footer = ({ plan }: LoadedPlan) => {
    // This one check covers both flags, since useFlexibleFlags reports hasConversion as false
    // whenever hasFlexible is false.
    if (!hasConversion) return null;
    if (!installmentPlanId && isEligibleForConversion) {
      return (
        <>
          <Alert type="info" text={l10n.goodsPurchase} hasPadding allCornersRounded />
          <FooterButton
            text={l10n.convertToInstallments}
            onPressed={convert}
            testID="__convertToInstallmentsButton__"
          />
        </>
      );
    }
    // Reached with a plan id or with a purchase that cannot be converted. In the second case no
    // plan was loaded, so the optional chaining ends in no footer as well.
    if (!plan?.transferBackEligibility) return null;
    return (
      <>
        <Alert type="info" text={l10n.paymentIsDueAlert} hasPadding allCornersRounded />
        <VerticalButtonsLayout
          tertiaryButton={<TertiaryButton text={l10n.cancelInstallmentsPlan} onPressed={cancel} />}
        />
      </>
    );
  };

  return (
    <ProductPage
      title={l10n.details}
      load={load}
      screenName="CreditCardTransactionDetailScreen"
      footer={footer}
    >
      {({ plan }) => (
        <CardTransactionView
          transaction={transaction}
          plan={plan}
          onSchedule={() => plan && openSchedule(plan)}
        />
      )}
    </ProductPage>
  );
}
