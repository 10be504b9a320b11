/*
 * Puts the overview of one loan together: `useLoan` supplies the data, further hooks supply
 * paying, reminders and tracking, and the views below receive them as callbacks. `OverviewFrame`
 * holds the title and the balance, while `AdvancedRetryContainer` handles loading and errors for
 * the sections. Callbacks that need the loan get it from the view as an argument, so they do not
 * have to deal with data that is still undefined.
 */
import { useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { AdvancedRetryContainer, SarvoScaffold } from 'sarvo_ui_components';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { LoanProduct } from '../../FinancialCardState.ts';
import type { LoanDetail } from '../LoanDetail.ts';
import { loanTitle } from '../loanTexts.ts';
import { useGiftPaymentOverlay } from '../useGiftPaymentOverlay.tsx';
import { useLoan } from '../useLoan.ts';
import { useLoanPayment } from '../useLoanPayment.ts';
import { useLoanReminder } from '../useLoanReminder.ts';
import { LoanBalance } from './LoanBalance.tsx';
import { LoanOverviewView } from './LoanOverviewView.tsx';
import { OverviewFrame } from './OverviewFrame.tsx';

interface LoanOverviewScreenProps {
  readonly contractNumber: string;
  readonly product: LoanProduct;
}

/** An instalment loan in sections: the next payment, what to do, the contract, and help. */
export function LoanOverviewScreen({ contractNumber, product }: LoanOverviewScreenProps) {
  const { navigator } = useSarvoCore();
  const { value: data, isError, reload } = useLoan(contractNumber);
  // Runs on every render, also before the loan is there, since hooks must not be called
  // conditionally.
  useGiftPaymentOverlay(contractNumber, data);
  const pay = useLoanPayment(product, contractNumber);
  const addReminder = useLoanReminder();
  const isReminderNumbered = useFeatureFlag('us_88647_calendar_event_name');
  const { track } = useProductTracking(product, contractNumber);

  // Changes when a loan for goods arrives and its goods are known. The frame, the balance, the
  // retry container and the name of a reminder all use it.
  const title = loanTitle(product, data);
  // Documents and details take the number as `accountNumber`, whereas the instalments screen takes
  // it as `contractNumber`.
  const contract = { accountNumber: contractNumber, contractType: product };
  // Tracked before the payment starts, so the tap is counted however the payment turns out.
  const repay = (loan: LoanDetail) => {
    track('celRepay');
    pay(loan, loan.recommendedDueDate);
  };
  const remind = (loan: LoanDetail) => {
    const { cashPosLoanDetailNumber, paymentOf } = L10nTiroSelfService;
    // With the flag on, the reminder is named by the contract number, otherwise by the title of
    // the loan.
    const name = isReminderNumbered ? cashPosLoanDetailNumber(contractNumber) : paymentOf(title);
    addReminder({ product, contractNumber, loan, title: name });
  };
  const openInstallments = () =>
    navigator.pushTyped(SelfServiceScreens.CelInstallmentsScreen, {
      arguments: { contractNumber, contractType: product },
    });
  const openDocuments = () => {
    track('celDashboardView');
    void navigator.pushTyped(SelfServiceScreens.LoanContractsDocumentsScreen, { arguments: contract });
  };

  // A sold or finished loan gets no balance in the header.
  const isEnded = data?.contractStatus === 'sold' || data?.contractStatus === 'finished';
  // An error counts as failed just while there is no data: if a reload fails later, the balance
  // already shown stays. While loading, neither condition holds, so `LoanBalance` appears with its
  // skeleton.
  const isFailed = isError && data === undefined;
  return (
    <SarvoScaffold
      safeAreaSettings={{ left: true, top: false, right: true, bottom: true }}
      body={
        <OverviewFrame
          title={title}
          header={isEnded || isFailed ? undefined : <LoanBalance title={title} loan={data} />}
        >
          <AdvancedRetryContainer
            isLoaded={data !== undefined}
            isError={isError}
            onRetry={reload}
            screenName={title}
          >
            <LoanOverviewView
              loan={data}
              onRepay={repay}
              onInstallments={openInstallments}
              onRemind={remind}
              onDocuments={openDocuments}
              onDetails={() =>
                void navigator.pushTyped(SelfServiceScreens.CelDetailsScreen, { arguments: contract })
              }
            />
          </AdvancedRetryContainer>
        </OverviewFrame>
      }
    />
  );
}
