import './pictures.ts';
import { digitFormatter, InputText, SectionDivider } from 'sarvo_ui';
import { maritalStatusRules, maritalStatusTexts } from '../../domain/profile/maritalStatus.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { Choices, selectedText } from '../steps/Choices.tsx';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

export const maritalStatus = loanStep({
  rules: maritalStatusRules,
  screen: 'MaritalStatusDetailScreen',
  title: 'family',
  Fields({ element: { maritalStates }, values, fieldOf, onChange }) {
    const { selectedMaritalStatus, numberDependents } = values;
    const number = fieldOf(l10n.numberDependents, 'numberDependents');
    const help = numberDependents === undefined ? l10n.maritalStatusHelpText : '';
    return (
      <>
        <Choices
          prompt={l10n.selectMaritalStatus}
          choices={maritalStates}
          texts={maritalStatusTexts}
          selected={selectedMaritalStatus}
          error={fieldOf(l10n.maritalStatus, 'selectedMaritalStatus').helpText}
          onSelected={(type) => onChange({ selectedMaritalStatus: type })}
        />
        <SectionDivider />
        <Prompt>{l10n.howMenyPeopleSupport}</Prompt>
        <InputText
          {...number}
          helpText={number.helpText || help}
          testID="__numberDependantsInput__"
          initValue={numberDependents?.toString()}
          inputFormatters={[digitFormatter]}
          keyboardType="number-pad"
          // Nothing follows a zero.
          maxLength={numberDependents === 0 ? 1 : 2}
          showCounter={false}
          onChanged={(text) => onChange({ numberDependents: text === '' ? undefined : Number(text) })}
        />
      </>
    );
  },
  summary: ({ maritalStates, selectedMaritalStatus, numberDependents }) => [
    [l10n.maritalStatus, selectedText(maritalStates, selectedMaritalStatus, maritalStatusTexts)],
    [l10n.numberDependents, numberDependents?.toString()],
  ],
  events: { view: 'marital_status', confirm: 'loanOriginationMaritalStatusClick' },
  card: {
    image: 'assets/svg/personal_info.svg',
    prompt: 'provideFewMoreDetails',
    event: 'loanOriginationAccountVerificationPersonalInformation',
  },
  testID: '__maritalStatusPage__',
  editButtonKey: '__maritalStatusButtonKey__',
});
