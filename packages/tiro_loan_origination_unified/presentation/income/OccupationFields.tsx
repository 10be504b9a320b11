/*
 * Draws the follow-up questions about a job or a study, depending on which fields incomeFieldsOf
 * asks for with the current values. Company, job title and job start go together; a university
 * comes with the start of the study. Small builders make the inputs, using the field's name as the
 * key for its label, value, test ID and change. The values belong to the caller, which gets each
 * edit as a partial change.
 */
import { compareTexts } from 'sarvo_shared_core';
import { InputDropdown, InputText, SectionDivider, straightApostrophes } from 'sarvo_ui';
import type { CodeListItem } from 'tiro_loan_shared/forms';
import { type IncomeValues, incomeFieldsOf } from '../../domain/income/incomeInformation.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Prompt } from '../steps/Prompt.tsx';
import type { FieldOf } from '../steps/useStepFields.ts';
import { PastDateInput } from './PastDateInput.tsx';

interface OccupationFieldsProps {
  readonly professions: readonly CodeListItem[];
  readonly values: IncomeValues;
  readonly fieldOf: FieldOf;
  readonly onChange: (changes: Partial<IncomeValues>) => void;
}

/** Where the customer works or studies, and since when. */
export function OccupationFields({ professions, values, fieldOf, onChange }: OccupationFieldsProps) {
  // One builder serves both fields. For companyName the label is l10n.companyName, the value is
  // values.companyName and an edit reports { companyName: text }.
  const name = (field: 'companyName' | 'universityName') => (
    <InputText
      {...fieldOf(l10n[field], field)}
      testID={`__${field}Input__`}
      initValue={values[field]}
      inputFormatters={[straightApostrophes]}
      maxLength={60}
      onChanged={(text) => onChange({ [field]: text })}
    />
  );
  // Follows the same pattern as the name, with a date in place of the text.
  const start = (field: 'jobStartingFrom' | 'studyStartingFrom') => (
    <PastDateInput
      {...fieldOf(l10n[field], field)}
      testID={`__${field}Input__`}
      value={values[field]}
      onChanged={(date) => onChange({ [field]: date })}
    />
  );
  // Sorted by the text that the customer reads, not by code. The sort works on the new array from
  // map, so the professions passed in keep their order.
  const jobTitle = () => (
    <InputDropdown
      {...fieldOf(l10n.jobTitle, 'professionCodeSelected')}
      testID="__professionInput__"
      items={professions
        .map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))
        .sort((a, b) => compareTexts(a.child, b.child))}
      value={values.professionCodeSelected}
      onChanged={(code) => onChange({ professionCodeSelected: code })}
    />
  );
  // Worked out from the current values at each render, so the questions follow the chosen
  // occupation without a state of their own.
  const asked = incomeFieldsOf(values);
  const hasJob = asked.includes('companyName');
  // With neither a job nor a study there is nothing to ask, and the divider and prompt go too.
  if (!hasJob && !asked.includes('universityName')) return null;
  return (
    <>
      <SectionDivider />
      <Prompt>{l10n.provideInformation.trim()}</Prompt>
      {hasJob ? name('companyName') : name('universityName')}
      {hasJob && jobTitle()}
      {hasJob ? start('jobStartingFrom') : start('studyStartingFrom')}
    </>
  );
}
