/*
 * Shows the closing message of a loan, with `isSold` choosing the title, the subtitle and the
 * mascot together. The flag has just two outcomes, so whatever is not sold is presented as paid.
 */
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, MainHeading } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

/** Tells that a loan is paid, or that another lender has taken it over. */
export function LoanEndedHeading({ isSold }: { readonly isSold: boolean }) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <MainHeading
      title={isSold ? l10n.loanWasSold : l10n.loanSuccessfullyPaid}
      subtitle={isSold ? l10n.loanWasSoldDescription : l10n.loanSuccessfullyPaidDescription}
      image={
        <AssetSvgImage
          package="sarvo_ui_components"
          name={`assets/mascot/${isSold ? 'mascot_1star' : 'mascot_cheer'}.svg`}
          width={104}
          height={104}
        />
      }
    />
  );
}
