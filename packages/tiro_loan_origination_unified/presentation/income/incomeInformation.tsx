/*
 * Defines the income step for loanStep: its inputs, its summary rows, and its tracking and card
 * settings. The customer picks an occupation by picture, answers what OccupationFields asks for
 * it, and enters an income. Edits go through onChange as partial values, except for a new
 * occupation, which passes all the values again. A missing income is held as noAmount, which the
 * input and the summary both have to turn into something readable.
 */
import '../profile/pictures.ts';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { InputTextCurrency, SectionDivider, SectionHeading } from 'sarvo_ui';
import { incomeInformationRules, noAmount, occupationCodes } from '../../domain/income/incomeInformation.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { PictureChoices } from '../steps/PictureChoices.tsx';
import { OccupationFields } from './OccupationFields.tsx';
import { occupationName } from './occupationName.ts';

export const incomeInformation = loanStep({
  rules: incomeInformationRules,
  screen: 'IncomeInformationDetail',
  title: 'incomeInformation',
  // A picture's label comes from occupationName, or from the item's own text when that gives
  // nothing. OccupationFields has the selected occupation as its key, so its inputs mount anew for
  // another occupation and do not keep old text.
  Fields({ element: { occupations, professions }, values, fieldOf, onChange }) {
    // A missing income becomes noAmount, so the input below has a single case to show as empty.
    // Clearing the input stores noAmount again, while typing 0 stores a real 0.
    const { selectedOccupation, monthlyIncome = noAmount } = values;
    return (
      <>
        <PictureChoices
          prompt={l10n.selectOccupation}
          error={fieldOf(l10n.occupation, 'selectedOccupation', ...occupationCodes).helpText}
          choices={occupations.map(({ code, imageUrl, selectionItemType: type, text }) => ({
            name: type,
            label: occupationName(type, occupations) || (text?.asLocalizedString() ?? ''),
            imageUrl,
            isSelected: type !== undefined && type === selectedOccupation,
            onTap() {
              // An item without a type cannot be chosen. Tapping the current occupation must do
              // nothing, as going on would clear the industry chosen for it.
              if (type === undefined || type === selectedOccupation) return;
              // With the values, what was refused for the former occupation goes too.
              const occupation = { selectedOccupation: type, occupationCodeSelected: code };
              // The order matters: the new occupation overrides the old one in values, and the
              // industry, which was chosen for the former occupation, is emptied last.
              onChange({ ...values, ...occupation, industryCodeSelected: undefined });
            },
          }))}
        />
        <OccupationFields
          key={selectedOccupation}
          professions={professions}
          values={values}
          fieldOf={fieldOf}
          onChange={onChange}
        />
        <SectionDivider />
        <SectionHeading title={l10n.yourMonthlyIncome} subtitle={l10n.incomeDescription} />
        <InputTextCurrency
          {...fieldOf(l10n.monthlyNetIncome, 'monthlyIncome')}
          testID="__monthlyIncomeInput__"
          currency={CurrencyFormatter.baseCurrency.code}
          initValue={monthlyIncome === noAmount ? '' : String(monthlyIncome)}
          onChanged={(digits) => onChange({ monthlyIncome: digits === '' ? noAmount : Number(digits) })}
        />
      </>
    );
  },
  // The amount row is dropped only for a card applicant without income; for other products it
  // stays. An amount below zero reads '--', while 0 is formatted as a real amount. The occupation
  // row is always there.
  summary: ({ occupations, selectedOccupation, monthlyIncome = noAmount }, isCard) => [
    ...(selectedOccupation === 'noIncome' && isCard
      ? []
      : [
          [
            l10n.monthlyIncome,
            monthlyIncome < 0 ? '--' : CurrencyFormatter.formatCurrency(monthlyIncome),
          ] as const,
        ]),
    [l10n.occupation, occupationName(selectedOccupation, occupations)],
  ],
  events: {
    view: 'income_information',
    confirm: 'loanOriginationIncomeInformationConfirmClick',
    edit: 'loan_origination_income_information',
  },
  card: {
    image: 'assets/svg/income_information.svg',
    prompt: 'provideIncomeAndOccupation',
    event: 'loanOriginationAccountVerificationIncome',
  },
  testID: '__incomeDetailsPage__',
  editButtonKey: '__incomeDetailsButtonKey__',
});
