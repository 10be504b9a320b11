/*
 * Lays out the summary of a scanned order: merchant, amount, the pay-later option and one button
 * at the foot. It keeps no state; the payment state comes in as a prop, and taps go out through
 * the callbacks. The content stays visible while loading, so the order can be read before the
 * offers have come.
 */
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, FooterButton, SectionHeading } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroPayment } from 'tiro_payment/texts';
import type { KivoPaymentState } from '../../application/KivoPaymentCubit.ts';
import type { KivoOffer, QrTransaction } from '../../domain/qr/QrPayment.ts';
import { drawn } from '../pictures.ts';
import { KivoPaymentOption } from './KivoPaymentOption.tsx';
import { money } from './money.ts';

interface KivoPaymentSummaryViewProps {
  readonly transaction: QrTransaction;
  /**
   * Drives three parts: its step the progress, its eligibility and offers the option, its selected
   * offer the button at the foot.
   */
  readonly state: KivoPaymentState;
  readonly onSelected: (offer: KivoOffer) => void;
  /**
   * Can be called only while an offer is selected, since the confirm button isn't drawn otherwise.
   */
  readonly onConfirm: () => void;
  /**
   * Takes the place of onConfirm whenever no offer is selected, whatever the step.
   */
  readonly onHome: () => void;
}

export function KivoPaymentSummaryView(props: KivoPaymentSummaryViewProps) {
  const { transaction, state, onSelected, onConfirm, onHome } = props;
  const l10n = useL10n(L10nTiroPayment);
  return (
    <SarvoScaffold
      testID="__kivoPaymentSummaryScaffold__"
      appBar={<SarvoAppBar title={l10n.kivoPaymentSummaryTitle} testID="__kivoPaymentSummaryAppbar__" />}
      body={
        <ProgressContainer isLoading={state.step === 'loading'} keepContentVisible>
          <StickyFooterShadow
            content={
              <>
                <SectionHeading title={transaction.merchantName} avatar={drawn('merchant', 32)} />
                <ExtendedInfoListItem
                  title={l10n.kivoPaymentSummaryOrder}
                  value={money(transaction.originalFinalAmount.amount)}
                  testID="__orderListItem__"
                />
                <KivoPaymentOption state={state} onSelected={onSelected} />
              </>
            }
            footer={
              state.selectedOffer ? (
                <FooterButton
                  text={l10n.paymentSummaryButtonConfirm}
                  onPressed={onConfirm}
                  testID="__confirmPaymentButton__"
                />
              ) : (
                <FooterButton text={l10n.backToHomepage} onPressed={onHome} testID="__backToHomeButton__" />
              )
            }
          />
        </ProgressContainer>
      }
    />
  );
}
