import { StyleSheet } from 'react-native';
import { emailAddressPattern } from 'sarvo_shared_core';
import { InputHelpText, InputText, SarvoText, SectionDivider, spacing } from 'sarvo_ui';
import { RadioRow } from 'sarvo_ui_components';
import { statementChannelRules } from '../../domain/profile/statementChannel.ts';
import { L10nTiroLoanOriginationUnified as l10n } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { loanStep } from '../steps/loanStep.tsx';
import { Prompt } from '../steps/Prompt.tsx';

const emailAddress = new RegExp(emailAddressPattern);

export const statementChannel = loanStep({
  rules: statementChannelRules,
  screen: 'StatementChannelScreen',
  title: 'statementChannel',
  Fields: ({ values: { isAgree, email }, errors, onChange }) => (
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
      <InputHelpText text={errors.isAgree ?? ''} isError />
      <SectionDivider />
      {isAgree && (
        <>
          <Prompt>{l10n.provideEmail}</Prompt>
          <SarvoText.body2 style={styles.note}>{l10n.statementChannelEmailDescription}</SarvoText.body2>
          <InputText
            testID="__statementEmail__"
            label={l10n.emailAddress}
            initValue={email}
            keyboardType="email-address"
            validationRegExp={emailAddress}
            isError={errors.email !== undefined}
            helpText={errors.email ?? ''}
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
