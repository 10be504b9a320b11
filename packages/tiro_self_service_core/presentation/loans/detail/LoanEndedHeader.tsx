/*
 * Heads an ended loan with its account number above the closing message. `isSold` switches title,
 * subtitle and mascot together, and anything not sold counts as paid.
 */
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, ListDivider, MainHeading, SectionTitle } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';

interface LoanEndedHeaderProps {
  readonly isSold: boolean;
  readonly contractNumber: string;
}

/** Heads a contract that is paid, or that another lender has taken over. */
export function LoanEndedHeader({ isSold, contractNumber }: LoanEndedHeaderProps) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <>
      <SectionTitle title={`${l10n.accountNo} ${contractNumber}`.toUpperCase()} textAlign="center" />
      <ListDivider />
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
    </>
  );
}
