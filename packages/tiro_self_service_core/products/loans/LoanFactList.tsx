/*
 * Lists the facts that loanFacts derives from a loan, one row each, or just the main ones when
 * isShort is set.
 */
import { Fragment } from 'react';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { ExtendedInfoListItem, ListDivider } from 'sarvo_ui';
import { CopyButton } from 'sarvo_ui_components';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { LoanDetail } from './LoanDetail.ts';
import { loanFacts, mainFacts, notedFacts } from './loanFacts.ts';
import { noteFlag } from './useLoanNote.ts';

interface LoanFactListProps {
  readonly loan: LoanDetail;
  /** Only those that matter most. */
  readonly isShort?: boolean;
}

/** What a loan's contract says, a row for each fact. */
export function LoanFactList({ loan, isShort = false }: LoanFactListProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // With the flag off the spread below adds no props, so noted facts lose their info title and
  // text.
  const hasNotes = useFeatureFlag(noteFlag);
  // Filtering keeps the order of loanFacts, not that of mainFacts. It happens before the map, so
  // index 0 is the first row shown and gets no divider above it.
  const facts = loanFacts(loan).filter(({ id }) => !isShort || mainFacts.includes(id));
  return facts.map(({ id, label, value }, index) => (
    <Fragment key={id}>
      {index > 0 && <ListDivider />}
      <ExtendedInfoListItem
        title={label}
        value={value}
        {...(hasNotes &&
          notedFacts.includes(id) && {
            infoTitle: l10n.vasNotIncluded,
            infoText: l10n.vasNotIncludedDescription,
          })}
        iconButton={
          id === 'number' && loan.contractNumber ? <CopyButton label={label} text={value} /> : undefined
        }
      />
    </Fragment>
  ));
}
