import { useL10n } from 'sarvo_l10n';
import { MainHeading } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';

/** Tells that a loan is paid, or that another lender has taken it over. */
export function LoanEndedHeading({ isSold }: { readonly isSold: boolean }) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <MainHeading
      title={isSold ? l10n.loanWasSold : l10n.loanSuccessfullyPaid}
      subtitle={isSold ? l10n.loanWasSoldDescription : l10n.loanSuccessfullyPaidDescription}
      image={<Mascot pose={isSold ? '1star' : 'cheer'} size={104} />}
    />
  );
}
