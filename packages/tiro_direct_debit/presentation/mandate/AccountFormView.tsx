import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  digitFormatter,
  InputText,
  PrimaryButton,
  SarvoIcon,
  SarvoProgressIndicator,
  spacing,
  TertiaryButton,
  type TextInputFormatter,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { AccountForm, AccountFormState } from '../../application/mandate/AccountForm.ts';
import type { AccountFormArguments } from '../../domain/screens.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { Hint } from './Hint.tsx';

interface AccountFormViewProps extends Pick<AccountFormArguments, 'needs'> {
  readonly state: AccountFormState;
  readonly isNew: boolean;
  readonly onBankTapped: () => void;
  readonly onEntered: AccountForm['enter'];
  readonly onIfscEntered: (ifsc: string) => void;
  /** Nothing as long as no bank is chosen. */
  readonly onFindBranch: (() => void) | undefined;
  readonly onDone: (() => void) | undefined;
}

/** Keeps of a typed text what may stand there. */
const only = (allowed: RegExp, change = (text: string) => text): TextInputFormatter => ({
  formatEditUpdate: (_, typed) => ({ ...typed, text: change(typed.text).replace(allowed, '') }),
});

const nameFormat = [only(/[^a-zA-Z '.]/g)];
const ifscFormat = [only(/[^A-Z0-9]/g, (text) => text.toUpperCase())];

const reasons = {
  servedBank: 'addUpdateBankDetailErrorBannerMsg',
  aadhaarBank: 'bankAdhaarSupportErrorMessage',
} as const;

const problems = {
  unknownCode: 'ifscNotFound',
  otherBank: 'ifscOfAnotherBank',
  noMandates: 'ifscCodeSupportedErrorMessage',
} as const;

export function AccountFormView({ state, needs, onEntered, ...props }: AccountFormViewProps) {
  const { bank, holderName, accountNumber, repeatedNumber, ifsc, branch, isLookingUp, problem } = state;
  const l10n = useL10n(L10nTiroDirectDebit);
  const isRepeated = accountNumber !== '' && accountNumber === repeatedNumber;
  const isDifferent = repeatedNumber !== '' && !isRepeated;
  const place = [branch?.stateName, branch?.districtName, branch?.branchName].filter(Boolean).join(', ');
  return (
    <SarvoScaffold
      testID="__page_direct_debit_add_update_details__"
      appBar={
        <SarvoAppBar
          title={props.isNew ? l10n.addBankDetails : l10n.addUpdateBankDetailsTile}
          leading="close"
        />
      }
      body={
        <StickyFooterShadow
          content={
            <>
              <Hint text={l10n[needs && !bank ? reasons[needs] : 'selectFromEligibleBanks']} />
              <View style={styles.fields}>
                <InputText
                  isReadOnly
                  label={l10n.bankName}
                  initValue={bank?.name}
                  onTap={props.onBankTapped}
                  suffix={<SarvoIcon name="search_outline" />}
                  testID="__textInput_bankName__"
                />
                <InputText
                  label={l10n.accountHolderName}
                  initValue={holderName}
                  maxLength={90}
                  showCounter={false}
                  inputFormatters={nameFormat}
                  validationRegExp={/\S/}
                  onChanged={(holderName) => onEntered({ holderName })}
                  testID="__textInput_accountHolderName__"
                />
                <InputText
                  label={l10n.accountNumber}
                  initValue={accountNumber}
                  obscureText
                  maxLength={18}
                  showCounter={false}
                  inputFormatters={[digitFormatter]}
                  keyboardType="number-pad"
                  validationRegExp={/\d/}
                  onChanged={(accountNumber) => onEntered({ accountNumber })}
                  testID="__textInput_accountNumber__"
                />
                <InputText
                  label={l10n.reEnterAccountNumber}
                  initValue={repeatedNumber}
                  maxLength={18}
                  showCounter={false}
                  inputFormatters={[digitFormatter]}
                  keyboardType="number-pad"
                  isVerified={isRepeated}
                  isError={isDifferent}
                  helpText={
                    (isRepeated && l10n.accountNumberMatches) ||
                    (isDifferent && l10n.accountNumberDoesntMatch) ||
                    ''
                  }
                  onChanged={(repeatedNumber) => onEntered({ repeatedNumber })}
                  testID="__textInput_reAccountNumber__"
                />
                <InputText isReadOnly enabled={false} label={l10n.accountType} initValue={l10n.savings} />
                <InputText
                  enabled={bank !== undefined}
                  label={l10n.ifscCode}
                  initValue={ifsc}
                  maxLength={11}
                  showCounter={false}
                  inputFormatters={ifscFormat}
                  isVerified={branch !== undefined}
                  isError={problem !== undefined}
                  helpText={(!bank && l10n.chooseBank) || (problem ? l10n[problems[problem]] : place)}
                  suffix={isLookingUp && <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />}
                  onChanged={props.onIfscEntered}
                  testID="__textInput_IfscCode__"
                />
                <TertiaryButton
                  text={l10n.findIfscCode}
                  onPressed={props.onFindBranch}
                  testID="__findIfscCode__"
                />
              </View>
            </>
          }
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.addBankDetails}
                  onPressed={props.onDone}
                  testID="__continueButton__"
                />
              }
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ fields: { paddingTop: spacing.m } });
