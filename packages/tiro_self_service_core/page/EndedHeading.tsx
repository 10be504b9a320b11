import { useL10n } from 'sarvo_l10n';
import { ListDivider, MainHeading, SectionTitle } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface EndedHeadingProps {
  /** Named above the heading, where nothing else on the page does. */
  readonly contractNumber?: string;
  readonly isSold?: boolean;
}

/** Tells that a contract is paid, or that another lender has taken it over. */
export function EndedHeading({ contractNumber, isSold = false }: EndedHeadingProps) {
  const l10n = useL10n(L10nTiroSelfService);
  return (
    <>
      {contractNumber && (
        <>
          <SectionTitle title={`${l10n.accountNo} ${contractNumber}`.toUpperCase()} textAlign="center" />
          <ListDivider />
        </>
      )}
      <MainHeading
        title={isSold ? l10n.loanWasSold : l10n.loanSuccessfullyPaid}
        subtitle={isSold ? l10n.loanWasSoldDescription : l10n.loanSuccessfullyPaidDescription}
        image={<Mascot pose={isSold ? '1star' : 'cheer'} size={104} />}
      />
    </>
  );
}
