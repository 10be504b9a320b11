import { StyleSheet } from 'react-native';
import { InputHelpText, InputText, SarvoPadding, SarvoText, SectionDivider, spacing } from 'sarvo_ui';
import { RadioRow } from 'sarvo_ui_components';
import { statementChannelRules } from '../../domain/profile/statementChannel.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

export const statementChannel = loanStep({
  rules: statementChannelRules,
  screen: 'StatementChannelScreen',
  title: 'statementChannel',
  Fields: ({ values: { isAgree, email }, fieldOf, onChange }) => (
    <>
      <Prompt>{l10n.statementChannelQuestion}</Prompt>
      <RadioRow
        name="Statement"
        label={l10n.statementChannelQuestion}
        choices={[
          [true, l10n.yes],
          [false, l10n.no],
        ]}
        value={isAgree}
        onChanged={(value) => onChange({ isAgree: value })}
      />
      <SarvoPadding value={spacing.s} bottom>
        <InputHelpText text={fieldOf(l10n.statementChannel, 'isAgree').helpText} isError />
      </SarvoPadding>
      <SectionDivider />
      {isAgree && (
        <>
          <Prompt>{l10n.provideEmail}</Prompt>
          <SarvoText.body2 style={styles.note}>{l10n.statementChannelEmailDescription}</SarvoText.body2>
          <InputText
            {...fieldOf(l10n.emailAddress, 'email')}
            testID="__statementEmail__"
            initValue={email}
            keyboardType="email-address"
            onChanged={(text) => onChange({ email: text })}
          />
        </>
      )}
    </>
  ),
  summary: ({ isAgree, email }) => [
    [l10n.email, isAgree === false ? l10n.noStatements : email || l10n.editToAddEmail],
  ],
  events: { view: 'statement_channel', confirm: 'loanOriginationStatementChannelClick' },
  editButtonKey: '__statementChannelButtonKey__',
});

const styles = StyleSheet.create({ note: { paddingHorizontal: spacing.m, paddingBottom: spacing.m } });
