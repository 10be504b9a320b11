/*
 * Shows the pay-later account within the order's summary, with its limit and a row for each offer.
 * Eligibility and limit together decide the picture, the alerts and whether the account is marked
 * as chosen. A tap on an offer goes through onSelected to the owner of the state, and the new
 * selection comes back down with the next state.
 */
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  SarvoPadding,
  SectionDivider,
  SectionHeading,
  SingleSelectableContainer,
  spacing,
} from 'sarvo_ui';
import { L10nTiroPayment } from 'tiro_payment/texts';
import type { KivoPaymentState } from '../../application/KivoPaymentCubit.ts';
import type { KivoOffer } from '../../domain/qr/QrPayment.ts';
import { drawn } from '../pictures.ts';
import { KivoOfferItem } from './KivoOfferItem.tsx';
import { money } from './money.ts';

interface KivoPaymentOptionProps {
  readonly state: KivoPaymentState;
  readonly onSelected: (offer: KivoOffer) => void;
}

/** The pay-later account, with its offers where it can pay the order. */
export function KivoPaymentOption({ state, onSelected }: KivoPaymentOptionProps) {
  const l10n = useL10n(L10nTiroPayment);
  const { eligibility, offers, selectedOffer } = state;
  // Without eligibility there is no limit to tell, so even the heading stays away.
  if (!eligibility) return null;
  const { isPaymentEligible, availableLimit } = eligibility;
  // Both are needed: an eligible account with a limit of 0 is not usable, nor is an ineligible one
  // with a limit of 500.
  const isUsable = isPaymentEligible && availableLimit.gt(0);
  // Goes by the limit alone, so an ineligible account with a positive limit still tells that
  // limit.
  const subtitle = availableLimit.lte(0)
    ? l10n.kivoPaymentSummaryNotAvailable
    : l10n.kivoPaymentSummaryLimit(money(availableLimit));
  return (
    <>
      <SectionDivider />
      <SectionHeading title={l10n.paymentSummaryPaymentOption} />
      {(isUsable || !isPaymentEligible) && (
        <>
          {/* The back-end has no call yet that pays an order: whoever stands in a shop has to know. */}
          <Alert type="error" text={l10n.kivoPaymentSummaryDisabledAlert} hasPadding allCornersRounded />
          <SarvoPadding value={spacing.m} left right>
            <SingleSelectableContainer
              title={l10n.kivoPaymentSummaryKivoPaylater}
              subtitle={subtitle}
              leading={drawn(isUsable ? 'payLater' : 'noPayLater', 32)}
              value
              groupValue={isUsable}
              isDisabled={!selectedOffer}
              showRadio={false}
              extendVariant={offers.map((offer) => (
                <KivoOfferItem key={offer.code} {...{ offer, selectedOffer, onSelected }} />
              ))}
            />
          </SarvoPadding>
          {isUsable && (
            <Alert type="warning" text={l10n.kivoPaymentSummaryAlert} hasPadding allCornersRounded />
          )}
        </>
      )}
    </>
  );
}
