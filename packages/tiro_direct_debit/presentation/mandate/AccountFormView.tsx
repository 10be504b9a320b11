/*
 * Draws the form for a bank account: bank, holder, number, repeated number and branch code. The
 * values live in `state`, outside of the view; each field reports its own change through a
 * callback and is drawn again from the new state. The bank comes first, as the branch code can't
 * be typed without it. Besides that, the view only works out which hint to show and whether the
 * two numbers agree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  digitFormatter,
  FooterButton,
  InputText,
  rewriting,
  SarvoIcon,
  spacing,
  straightApostrophes,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { AccountForm, AccountFormState } from '../../application/mandate/AccountForm.ts';
import type { AccountFormArguments } from '../../domain/screens.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { IfscInput } from '../finder/IfscInput.tsx';
import { Hint } from './Hint.tsx';

interface AccountFormViewProps extends Pick<AccountFormArguments, 'needs'> {
  readonly state: AccountFormState;
  /**
   * Changes the title and nothing else.
   */
  readonly isNew: boolean;
  readonly onBankTapped: () => void;
  /**
   * Gets only the field that changed, such as `{ holderName }`, so the others have to be kept by
   * the receiver.
   */
  readonly onEntered: AccountForm['enter'];
  readonly onIfscEntered: (ifsc: string) => void;
  /** Nothing as long as no bank is chosen. */
  readonly onFindBranch: (() => void) | undefined;
  /**
   * Undefined leaves the button without anything to call. When the form is complete is decided by
   * the caller.
   */
  readonly onDone: (() => void) | undefined;
}

/** Letters lose their accents, and are not lost with them. The stroke of a "đ" doesn't come apart by itself. */
const lettersOnly = rewriting((text) =>
  text
    .replaceAll('đ', 'd')
    .replaceAll('Đ', 'D')
    .normalize('NFD')
    .replace(/[^a-zA-Z '.]/g, ''),
);

/**
 * Keyed by what the account is needed for. Without a need, or once it is met, the hint is
 * `selectFromEligibleBanks`.
 */
const reasons = {
  servedBank: 'addUpdateBankDetailErrorBannerMsg',
  aadhaarBank: 'bankAdhaarSupportErrorMessage',
} as const;

/**
 * The keys with the code of the bank make the repeated number and the branch code start afresh
 * when the bank changes; otherwise they would still count as left and could show an error at once.
 * In the name, curly apostrophes are made straight before `lettersOnly` runs, which keeps only
 * straight ones: "Đặng" becomes "Dang", and an apostrophe stays.
 */
export function AccountFormView({ state, needs, onEntered, ...props }: AccountFormViewProps) {
  const { bank, branch, holderName, accountNumber } = state;
  // Compared with false on purpose: as long as no branch is known, `eSign` is undefined, and the
  // customer isn't warned of a bank that may well do.
  const lacksAadhaar = needs === 'aadhaarBank' && branch?.standingInstruction.eSign === false;
  const l10n = useL10n(L10nTiroDirectDebit);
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
              <Hint
                text={l10n[needs && (!bank || lacksAadhaar) ? reasons[needs] : 'selectFromEligibleBanks']}
              />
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
                  inputFormatters={[straightApostrophes, lettersOnly]}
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
                <RepeatedNumberInput key={`number at ${bank?.code}`} state={state} onEntered={onEntered} />
                <InputText isReadOnly enabled={false} label={l10n.accountType} initValue={l10n.savings} />
                <IfscInput
                  key={`branch of ${bank?.code}`}
                  entry={state}
                  error={l10n.invalidIfscCode}
                  note={bank ? '' : l10n.chooseBank}
                  enabled={bank !== undefined}
                  onChanged={props.onIfscEntered}
                  onFind={props.onFindBranch}
                />
              </View>
            </>
          }
          footer={
            <FooterButton text={l10n.addBankDetails} onPressed={props.onDone} testID="__continueButton__" />
          }
        />
      }
    />
  );
}

/** The account number once more: it can't be read where it was typed first. */
function RepeatedNumberInput({ state, onEntered }: Pick<AccountFormViewProps, 'state' | 'onEntered'>) {
  // Both numbers come from the form's state, so a later change to the first one is compared again
  // as well.
  const { accountNumber, repeatedNumber } = state;
  const l10n = useL10n(L10nTiroDirectDebit);
  // Set when the focus goes and never taken back, except by a new key.
  const [isLeft, setIsLeft] = useState(false);
  // Two empty fields are equal too, but must not be shown as verified.
  const isRepeated = accountNumber !== '' && accountNumber === repeatedNumber;
  // Holds from the first digit on: "12" against "123" is an error until the "3" is typed. A
  // repeated number without a first one is different as well.
  const isDifferent = repeatedNumber !== '' && !isRepeated;
  // Waits until the field was left, so that an empty one isn't an error before the customer gets
  // to it. While the first number is empty, nothing is missing here.
  const isMissing = isLeft && accountNumber !== '' && repeatedNumber === '';
  return (
    <InputText
      label={l10n.reEnterAccountNumber}
      initValue={repeatedNumber}
      maxLength={18}
      showCounter={false}
      inputFormatters={[digitFormatter]}
      keyboardType="number-pad"
      isVerified={isRepeated}
      isError={isDifferent || isMissing}
      helpText={
        (isRepeated && l10n.accountNumberMatches) ||
        (isDifferent && l10n.accountNumberDoesntMatch) ||
        (isMissing && l10n.invalidAccountNumber) ||
        ''
      }
      onChanged={(repeatedNumber) => onEntered({ repeatedNumber })}
      onFocusChanged={({ hasFocus }) => !hasFocus && setIsLeft(true)}
      testID="__textInput_reAccountNumber__"
    />
  );
}

const styles = StyleSheet.create({ fields: { paddingTop: spacing.m } });
