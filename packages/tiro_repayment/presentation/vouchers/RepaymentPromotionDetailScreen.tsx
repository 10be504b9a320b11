/*
 * Shows one voucher's terms as a page and gives the customer's decision back to the screen that
 * pushed it. The voucher arrives whole in the route arguments, so nothing is loaded here. The
 * result has three values: true to use the voucher, false to keep it for later, and undefined when
 * the page is closed from the app bar. VoucherSheet acts on the first two and stays as it was on
 * the third.
 */
import { View } from 'react-native';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { Alert, MainHeading, PrimaryButton, SecondaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { RepaymentPromotionDetailRouteArgs } from '../../domain/screens.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { HtmlDocument } from './HtmlDocument';

/** The documents bring none of their own. */
const look = '<style>body { margin: 0 16px; font: 14px/20px sans-serif }</style>';

/** Closes with whether the customer wants to use the voucher. */
export function RepaymentPromotionDetailScreen(opened: RepaymentPromotionDetailRouteArgs) {
  // VoucherSheet sets isApplied by comparing codes with the voucher that was applied when the
  // sheet opened, so a voucher that is merely ticked in the list still gets the button for using
  // it.
  const { selectedVoucher, isApplied } = opened;
  // Without isValid neither button is drawn, and the app bar's close, which gives undefined, is
  // what the page itself offers.
  const { title, description, minRepaymentAmount, isValid } = selectedVoucher;
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.repaymentDetails} leading="close" onClose={() => close()} />}
      body={
        <View style={{ flex: 1 }}>
          <MainHeading
            title={title}
            subtitle={`${l10n.repaymentMinRepayment} ${CurrencyFormatter.formatCurrency(minRepaymentAmount)}`}
          />
          <HtmlDocument title={title} html={description + look} />
          {isApplied && (
            <Alert type="info" text={l10n.repaymentThisVoucherIsApplied} hasPadding allCornersRounded />
          )}
          {isValid && (
            <VerticalButtonsLayout
              {...(isApplied
                ? {
                    secondaryButton: (
                      <SecondaryButton
                        text={l10n.repaymentUseLater}
                        onPressed={() => close(false)}
                        testID="__promotionDetailUseLater__"
                      />
                    ),
                  }
                : {
                    primaryButton: (
                      <PrimaryButton
                        text={l10n.repaymentUseNow}
                        onPressed={() => close(true)}
                        testID="__promotionDetailUseNow__"
                      />
                    ),
                  })}
            />
          )}
        </View>
      }
    />
  );
}
