/*
 * Draws the heading over the customer's loans. The history button comes only with a callback, so a
 * caller without past contracts leaves onHistory out, as NoLoans does.
 */
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, SectionHeading } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface MyLoansHeaderProps {
  /** Opens the contracts that are over, where there are any. */
  readonly onHistory?: (() => void) | undefined;
}

export function MyLoansHeader({ onHistory }: MyLoansHeaderProps) {
  const { tiroMainLoans, contractHistory } = useL10n(L10nTiroHome);
  return (
    <SectionHeading
      title={tiroMainLoans}
      button={onHistory && <HeadingButton text={contractHistory} onPressed={onHistory} />}
    />
  );
}
