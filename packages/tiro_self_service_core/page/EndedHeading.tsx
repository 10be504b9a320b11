import { useL10n } from 'sarvo_l10n';
import { ListDivider, MainHeading, SectionTitle } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';

interface EndedHeadingProps {
  /** A loan's number, named above the heading where nothing else on the page does. */
  readonly contractNumber?: string;
  /** That of a card or credit line. */
  readonly accountNumber?: string;
  readonly isSold?: boolean;
}

/** Tells that a contract is paid, or that another lender has taken it over. */
export function EndedHeading({ contractNumber, accountNumber, isSold = false }: EndedHeadingProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const number = contractNumber
    ? `${l10n.contractNo} ${contractNumber}`
    : accountNumber && `${l10n.accountNo} ${accountNumber}`;
  return (
    <>
      {number && (
        <>
          <SectionTitle title={number.toUpperCase()} textAlign="center" />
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
