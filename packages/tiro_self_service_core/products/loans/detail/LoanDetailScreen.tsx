import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { PrimaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { AdvancedRetryContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { type LoanDetail, Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { SelfServiceTrackingServiceToken } from '../../../tracking/SelfServiceTrackingService.ts';
import type { LoanProduct } from '../../FinancialCardState.ts';
import { LoanDetailEvent } from '../LoanDetailBloc.ts';
import { isRepayCTA } from '../loanSituation.ts';
import { goodsOf, loanTitle } from '../loanTexts.ts';
import { openLoan } from '../openLoan.ts';
import { useGiftPaymentOverlay } from '../useGiftPaymentOverlay.tsx';
import { useLoanNote } from '../useLoanNote.ts';
import { useLoanPayment } from '../useLoanPayment.ts';
import { useLoanReminder } from '../useLoanReminder.ts';
import { LoanDetailView } from './LoanDetailView.tsx';

interface LoanDetailScreenProps {
  readonly contractNumber: string;
  readonly product: LoanProduct;
}

/** A cash loan, or one for goods: what is due, what was paid, and all instalments. */
export function LoanDetailScreen({ contractNumber, product }: LoanDetailScreenProps) {
  const { di, navigator } = useSarvoCore();
  const { repayNow } = useL10n(L10nTiroSelfService);
  const bloc = useOwnBloc(() => openLoan(di, contractNumber));
  const { data, loading, error, giftPaymentBrokenBannerClosed } = useBloc(bloc);
  useGiftPaymentOverlay(bloc);
  const onNote = useLoanNote();
  const pay = useLoanPayment(product, contractNumber);
  const addReminder = useLoanReminder();
  const isReminderNamed = useFeatureFlag('us_88647_calendar_event_name');
  const tracking = di.get(SelfServiceTrackingServiceToken);

  const openDocuments = () => {
    if (product === 'cash') void tracking.trackCelDashboardScreenview(contractNumber, product);
    else void tracking.trackCelDetailDocument(contractNumber);
    const productLabel = product === 'mobile' ? goodsOf(data) : undefined;
    void navigator.pushTyped(Screens.LoanContractsScreen, {
      arguments: { accountNumber: contractNumber, contractType: product, productLabel },
    });
  };
  const remind = (loan: LoanDetail) => {
    const { instalmentTarvelLoan, consumer } = L10nTiroSelfService;
    const isNamed = isReminderNamed && product === 'mobile';
    const title = isNamed ? instalmentTarvelLoan(loan.productName ?? consumer) : loanTitle(product, loan);
    addReminder({ product, contractNumber, loan, title });
  };
  const repay = (loan: LoanDetail) => {
    if (product === 'cash') void tracking.trackCelRepay(contractNumber, product);
    else void tracking.trackCelDashboardScreenview(contractNumber, product);
    pay(loan);
  };
  const trackToggle = (isExpanded: boolean) =>
    di.get(TiroTrackingServiceToken).trackAnalyticsEvent({
      action: isExpanded ? 'expand' : 'collapse',
      ...(product === 'cash'
        ? { category: 'user_action_emi_loan', label: 'monthly_installment' }
        : {
            category: 'user_action_posloan',
            label: 'transaction',
            userPropertyMap: { Prop_commodity_name: goodsOf(data) ?? '' },
          }),
    });

  const canRepay = data !== undefined && !loading && !error && isRepayCTA(data);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={loanTitle(product, data)} />}
      body={
        <AdvancedRetryContainer
          isLoading={loading}
          isLoaded={data !== undefined}
          isError={error}
          onRetry={() => bloc.add(LoanDetailEvent.loadLoanData())}
          screenName={product === 'cash' ? 'cash_detail_screen' : 'posloan_detail_screen'}
        >
          {data && (
            <StickyFooterShadow
              content={
                <LoanDetailView
                  {...{ product, contractNumber, onNote }}
                  loan={data}
                  isBrokenNoteClosed={giftPaymentBrokenBannerClosed}
                  onCloseBrokenNote={() => bloc.add(LoanDetailEvent.setGiftPaymentBrokenBannerDone())}
                  onRemind={() => remind(data)}
                  onDocuments={openDocuments}
                  onToggle={trackToggle}
                />
              }
              footer={
                canRepay && (
                  <VerticalButtonsLayout
                    primaryButton={
                      <PrimaryButton
                        text={repayNow}
                        onPressed={() => repay(data)}
                        testID="__loanRepayNow__"
                      />
                    }
                  />
                )
              }
            />
          )}
        </AdvancedRetryContainer>
      }
    />
  );
}
