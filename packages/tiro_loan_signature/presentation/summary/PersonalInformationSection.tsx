/*
 * Draws the summary's rows on who the customer is: name, birthday, email and phone, in that order.
 * The values come straight from the form element. Only the birthday is rewritten, by birthdayOf,
 * before infoRows leaves out the rows that have no value.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useL10n } from 'sarvo_l10n';
import { mediumDate, readDateTime } from 'sarvo_shared_core';
import { Section, SectionHeading } from 'sarvo_ui';
import type { LoanSignatureProductSummaryPersonalInformationSection } from '../../domain/summary/summarySections.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { written } from '../shared/figures.ts';
import { infoRows } from './infoRows.tsx';

/** Shows the text itself where it is no date: the customer sees what the lender has. */
function birthdayOf(text: string): string {
  const date = readDateTime(text);
  // In Vietnamese '1990-02-03' comes out as 03/02/1990; text for which readDateTime gives no date
  // goes through unchanged.
  return date ? mediumDate(date) : text;
}

export function PersonalInformationSection({
  element: { dateOfBirth, email, fullName, phone },
}: ElementProps<LoanSignatureProductSummaryPersonalInformationSection>) {
  const l10n = useL10n(L10nTiroLoanSignature);
  return (
    <Section heading={<SectionHeading title={l10n.personalInformation} />}>
      {infoRows([
        [l10n.fullNameLabel, fullName],
        [l10n.dateOfBirth, written(dateOfBirth, birthdayOf)],
        [l10n.email, email],
        [l10n.phone, phone],
      ])}
    </Section>
  );
}
