/*
 * Loads one loan and joins its view to the rest of the app: navigation, payment, reminders and
 * analytics. ProductScreen does the loading and passes the loan to title, footer and content, so
 * the handlers take it as an argument instead of reading it from state. The product decides the
 * event names, the test ids and which due date is paid.
 */
import { useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { type ContractDetailRouteArgs, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { ProductScreen } from '../../../page/ProductScreen.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { LoanProduct } from '../../FinancialCardState.ts';
import type { LoanDetail, LoanInstallmentDetail } from '../LoanDetail.ts';
import { loanRepository } from '../loanRepository.ts';
import { isRepayCTA } from '../loanSituation.ts';
import { goodsOf, loanTitle } from '../loanTexts.ts';
import { useLoanPayment } from '../useLoanPayment.ts';
import { useLoanReminder } from '../useLoanReminder.ts';
import { LoanDetailView } from './LoanDetailView.tsx';

interface LoanDetailScreenProps {
  readonly product: LoanProduct;
  readonly contract: ContractDetailRouteArgs;
}

/** A cash loan, or one for goods: what is due, what was paid, and all instalments. */
export function LoanDetailScreen({ product, contract }: LoanDetailScreenProps) {
  const { contractNumber } = contract;
  const { di, navigator } = useSarvoCore();
  // Both hooks give back functions that the handlers below call with the loan, since it is not
  // loaded yet when they run.
  const pay = useLoanPayment(product, contractNumber);
  const addReminder = useLoanReminder();
  const isReminderNamed = useFeatureFlag('us_88647_calendar_event_name');
  const { track } = useProductTracking(product, contractNumber);

  const openDocuments = (loan: LoanDetail) => {
    track(product === 'cash' ? 'celDashboardView' : 'celDetailDocument');
    // Other products pass undefined, so the documents screen gets no label for them.
    const productLabel = product === 'mobile' ? goodsOf(loan) : undefined;
    void navigator.pushTyped(Screens.LoanContractsScreen, {
      arguments: { accountNumber: contractNumber, contractType: product, productLabel },
    });
  };
  const remind = (loan: LoanDetail) => {
    const { instalmentTarvelLoan, consumer, paymentOf } = L10nTiroSelfService;
    // The flag alone is not enough: a loan that is not 'mobile' keeps the paymentOf title even
    // when it is on.
    const isNamed = isReminderNamed && product === 'mobile';
    // When productName is null or undefined, the general consumer text takes its place.
    const title = isNamed
      ? instalmentTarvelLoan(loan.productName ?? consumer)
      : paymentOf(loanTitle(product, loan));
    addReminder({ product, contractNumber, loan, title });
  };
  // Shared by the footer button and by the button on the instalment's own screen, so both track
  // and pay alike.
  const repay = (loan: LoanDetail) => {
    track(product === 'cash' ? 'celRepay' : 'celDashboardView');
    // The two dates are separate fields of the loan: cash pays by the recommended one, the others
    // by the next due one.
    pay(loan, product === 'cash' ? loan.recommendedDueDate : loan.nextPaymentDueDate);
  };
  // The callback holds the loan as it was when the instalment was opened. Where isRepayCTA is
  // false onRepay stays undefined, and InstallmentScreen then has no pay button; the footer here
  // follows the same condition.
  const openInstallment = (loan: LoanDetail, installment: LoanInstallmentDetail) =>
    void navigator.pushTyped(SelfServiceScreens.CelInstallmentsDetailScreen, {
      arguments: {
        installment,
        currency: loan.currency,
        onRepay: isRepayCTA(loan) ? () => repay(loan) : undefined,
      },
    });
  // Cash and goods loans report under different categories and labels. Goods also send their name,
  // with an empty text when there is none, so the property is present either way.
  const trackToggle = (loan: LoanDetail, isExpanded: boolean) =>
    di.get(TiroTrackingServiceToken).trackAnalyticsEvent({
      action: isExpanded ? 'expand' : 'collapse',
      ...(product === 'cash'
        ? { category: 'user_action_emi_loan', label: 'monthly_installment' }
        : {
            category: 'user_action_posloan',
            label: 'transaction',
            userPropertyMap: { Prop_commodity_name: goodsOf(loan) ?? '' },
          }),
    });

  // Both test ids grow from this name: cash gives __cashLoanDetailScreen__ for the screen and
  // __cashLoanDetailScreenPayNow__ for the button.
  const name = product === 'cash' ? 'cashLoanDetailScreen' : 'posLoanDetailScreen';
  return (
    <ProductScreen
      product={product}
      contract={contract}
      title={(loan) => loanTitle(product, loan)}
      load={() => loanRepository(di).getLoanDetail(contractNumber)}
      screenName={product === 'cash' ? 'cash_detail_screen' : 'posloan_detail_screen'}
      testID={`__${name}__`}
      scrollableTestID={product === 'cash' ? '__aclXclDetailScrollable__' : undefined}
      footer={(loan) =>
        isRepayCTA(loan) && <RepayButton onPressed={() => repay(loan)} testID={`__${name}PayNow__`} />
      }
    >
      {(loan) => (
        <LoanDetailView
          {...{ product, contractNumber, loan }}
          onRemind={() => remind(loan)}
          onDocuments={() => openDocuments(loan)}
          onNext={(installment) => openInstallment(loan, installment)}
          onToggle={(isExpanded) => trackToggle(loan, isExpanded)}
        />
      )}
    </ProductScreen>
  );
}
