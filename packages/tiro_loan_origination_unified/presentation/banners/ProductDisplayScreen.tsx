/*
 * Shows one loan offer with its amount, uses, descriptions and steps, and a footer button that
 * hands control back through onContinue. An offer whose start point is BE_APPL_CREATION counts as
 * approved, and that one flag switches the app bar, the headings and the button text. The screen
 * does not navigate onward itself: it passes its own entry handle to onContinue, so the receiver
 * decides whether to close or replace it.
 */
import { View } from 'react-native';
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  FooterButton,
  MainHeading,
  NonSelectableInfoBlockSmall,
  SectionDivider,
  SectionHeading,
  UsageRow,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { LoanOfferModel } from 'tiro_domain';
import type { ProductDisplayScreenArguments } from '../../domain/LoanScreens.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** "Up to 30.000.000 ₫", which never breaks inside the amount. */
function amountLine({ subtitleAmount, amount }: LoanOfferModel): string {
  // Ordinary spaces in the formatted amount become no-break spaces, so a line can wrap before the
  // amount but not within it.
  const money = CurrencyFormatter.formatCurrency(amount).replaceAll(' ', '\u00a0');
  // The amount goes to the end wherever the placeholder stood: "Up to {{amount}}" is cut to "Up
  // to", then gets a space and the money. If no text is left, trimStart removes that space again.
  return `${subtitleAmount.replace('{{amount}}', '').trimEnd()} ${money}`.trimStart();
}

/**
 * Product types whose button gets the card label; other types get the loan label.
 */
const cards = ['VCC', 'CCX'];

/** All about one offer, and the way to apply for it. */
export function ProductDisplayScreen({ offer, onContinue }: ProductDisplayScreenArguments) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const display = useEntry();
  const tracking = loanTracking(useSarvoCore().di);
  const { productTitle, productType, actionStatement, chips, descriptions, steps } = offer;
  const isApproved = offer.journeyStartPoint === 'BE_APPL_CREATION';
  useOnOpened(() => tracking.trackScreen('product_display'));

  // Shown only while the offer is not approved; an approved one gets the OK label instead.
  const applyText = cards.includes(productType)
    ? l10n.productDisplayButtonLabelCard
    : l10n.productDisplayButtonLabelLoan;
  // Blocks without data drop out before the index is used, so the first one left has index 0 and
  // gets a divider only if chips stand above it.
  const blocks = [
    {
      title: isApproved ? l10n.productDisplayBoxTitleVastro : l10n.productDisplayBoxTitle,
      data: descriptions,
    },
    { title: l10n.productDisplayBoxStepsTitle, data: steps },
  ].filter(({ data }) => data.length > 0);
  // Belongs to the back arrow of an offer not yet approved; the close button of an approved one
  // closes without this event.
  const goBack = () => {
    tracking.track('loanOriginationProductDisplayBackClick');
    display.close();
  };
  // Runs for approved offers too, since the footer button has this one handler whatever its text.
  const apply = () => {
    tracking.nameJourney(productType);
    tracking.track('loanOriginationProductDisplayProductApplyClick');
    onContinue(display);
  };
  return (
    <SarvoScaffold
      testID="__productDisplayScreen__"
      appBar={
        isApproved ? (
          <SarvoAppBar title={productTitle} leading="close" onClose={() => display.close()} />
        ) : (
          <SarvoAppBar title={productTitle} onGoBack={goBack} />
        )
      }
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading title={amountLine(offer)} subtitle={actionStatement} />
              {chips.length > 0 && (
                <>
                  <SectionHeading
                    title={isApproved ? l10n.productDisplayUsageTitleVastro : l10n.productDisplayUsageTitle}
                  />
                  <UsageRow chips={chips} />
                </>
              )}
              {blocks.map((block, index) => (
                <View key={block.title}>
                  {(index > 0 || chips.length > 0) && <SectionDivider />}
                  <NonSelectableInfoBlockSmall infoBlock={block} />
                </View>
              ))}
            </View>
          }
          footer={
            <FooterButton
              testID="__continueButton__"
              text={isApproved ? l10n.productDisplayButtonLabelOk : applyText}
              onPressed={apply}
            />
          }
        />
      }
    />
  );
}
