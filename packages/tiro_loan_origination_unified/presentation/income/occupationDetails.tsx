/*
 * Defines the occupation step for loanStep, with a form and a summary built from the same element.
 * The element decides through isAsked which of name, industry and start date are requested, while
 * the net worth is always asked. Its economicalStatus also picks the wording, for a study or for a
 * job. What the customer enters is read from values and reported through onChange.
 */
import { mediumDate } from 'sarvo_shared_core';
import { InputDropdown, InputText } from 'sarvo_ui';
import type { CodeListItem } from 'tiro_loan_shared/forms';
import {
  isAsked,
  type OccupationDetails,
  occupationDetailsRules,
} from '../../domain/income/occupationDetails.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';
import { PastDateInput } from './PastDateInput.tsx';

/** Students have a university where others have a company. */
const labelsOf = ({ economicalStatus }: OccupationDetails) =>
  economicalStatus === 'student'
    ? { name: l10n.universityName, start: l10n.studyStartingFrom }
    : { name: l10n.companyName, start: l10n.jobStartingFrom };

/**
 * Gives undefined when nothing is selected or the code is not in the list, so a summary row can
 * exist without a value.
 */
const chosen = (items: readonly CodeListItem[], selected: string | undefined) =>
  items.find(({ code }) => code === selected)?.text.asLocalizedString();

export const occupationDetails = loanStep({
  rules: occupationDetailsRules,
  screen: 'OccupationInformationDetails',
  title: 'occupationDetails',
  // The questions and labels depend on the element, not on the values being edited, so typing does
  // not make an input appear or vanish.
  Fields({ element, values, fieldOf, onChange }) {
    const { employerOrUniversityName: name, employedFrom } = values;
    const labels = labelsOf(element);
    // Industry and net worth differ only in field, label, items and test ID. The field is both the
    // key that is read from values and the one reported, so picking an industry gives {
    // industryCodeSelected: code }.
    const dropdown = (
      field: 'industryCodeSelected' | 'netWorthCodeSelected',
      label: string,
      items: readonly CodeListItem[],
      testID: string,
    ) => (
      <InputDropdown
        {...fieldOf(label, field)}
        testID={testID}
        items={items.map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))}
        value={values[field]}
        onChanged={(code) => onChange({ [field]: code })}
      />
    );
    // A start date also has to come after the element's occupationStartDateLimit, when there is
    // one; PastDateInput then offers the following day as the earliest.
    return (
      <>
        <Prompt>{l10n.pleaseUpdateOccupationDetails}</Prompt>
        {isAsked('name', element) && (
          <InputText
            {...fieldOf(labels.name, 'employerOrUniversityName')}
            testID="__companyNameInput__"
            initValue={name}
            maxLength={60}
            onChanged={(text) => onChange({ employerOrUniversityName: text })}
          />
        )}
        {isAsked('industry', element) &&
          dropdown('industryCodeSelected', l10n.industry, element.industries, '__occupationDropdown__')}
        {isAsked('start', element) && (
          <PastDateInput
            {...fieldOf(labels.start, 'employedFrom')}
            testID="__jobStartingFromInput__"
            value={employedFrom}
            limit={element.occupationStartDateLimit}
            onChanged={(date) => onChange({ employedFrom: date })}
          />
        )}
        {dropdown('netWorthCodeSelected', l10n.netWorth, element.netWorthItems, '__netWorthDropdown__')}
      </>
    );
  },
  // Reads the stored element and not the values of an open form, so unsaved edits do not show
  // here.
  summary(element) {
    const { employerOrUniversityName, employedFrom, industries, netWorthItems } = element;
    const labels = labelsOf(element);
    const industry = chosen(industries, element.industryCodeSelected);
    // The name and industry rows follow the same isAsked tests as the form, but the start row
    // depends on a stored date. A student with a date gets the study label for it; someone
    // unemployed gets no such row, even if a date is stored.
    const rows: [string, string | undefined][] = [];
    if (isAsked('name', element)) rows.push([labels.name, employerOrUniversityName]);
    if (isAsked('industry', element)) rows.push([l10n.industry, industry]);
    // Pensioners and the self-employed may have told it before.
    if (employedFrom && element.economicalStatus !== 'unemployed')
      rows.push([labels.start, mediumDate(employedFrom)]);
    // The net worth closes the list in every case, with an undefined value while none is chosen.
    return [...rows, [l10n.netWorth, chosen(netWorthItems, element.netWorthCodeSelected)]];
  },
  events: {
    confirm: 'loanOriginationOccupationClick',
    back: 'loanOriginationOccupationBackClicked',
    edit: 'occupation',
  },
  button: 'update',
  testID: '__occupationDetailsPage__',
  editButtonKey: '__occupationDetailsButtonKey__',
});
