/*
 * Draws one instalment offer as a selectable row: monthly amount and number of instalments as its
 * title, the total with interest below, and the difference amount on a chip. The row keeps no
 * selection of its own; it compares its offer's code with that of the selected offer, and hands
 * the whole offer back when chosen.
 */
import { useL10n } from 'sarvo_l10n';
import { SimpleChip, SupplementalInfoVariant, useColorTheme } from 'sarvo_ui';
import { L10nTiroPayment } from 'tiro_payment/texts';
import { asPercentage } from '../../domain/qr/asPercentage.ts';
import type { KivoOffer } from '../../domain/qr/QrPayment.ts';
import { money } from './money.ts';

interface KivoOfferItemProps {
  readonly offer: KivoOffer;
  /**
   * Undefined while nothing is selected; the group value is then undefined as well and matches no
   * offer's code.
   */
  readonly selectedOffer: KivoOffer | undefined;
  readonly onSelected: (offer: KivoOffer) => void;
}

export function KivoOfferItem({ offer, selectedOffer, onSelected }: KivoOfferItemProps) {
  const l10n = useL10n(L10nTiroPayment);
  const { textInfo, backgroundBlue } = useColorTheme();
  const { monthlyInstallmentAmount, numberOfInstallments, totalLoanAmount, interestRate } = offer;
  return (
    <SupplementalInfoVariant
      title={l10n.kivoPaymentSummaryTerm(money(monthlyInstallmentAmount), numberOfInstallments)}
      text={l10n.kivoPaymentSummaryTotalWithInterest(money(totalLoanAmount), asPercentage(interestRate))}
      trailingContent={
        <SimpleChip
          label={l10n.kivoPaymentSummaryDifferent(money(offer.differenceAmount))}
          theme={{ textColor: textInfo, backgroundColor: backgroundBlue }}
        />
      }
      value={offer.code}
      groupValue={selectedOffer?.code}
      onChanged={() => onSelected(offer)}
      testID={`__kivoOffer_${offer.code}__`}
    />
  );
}
