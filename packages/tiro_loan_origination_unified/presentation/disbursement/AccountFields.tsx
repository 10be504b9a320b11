/*
 * Draws the bank, number and holder inputs for either a bank account or a card, with one table
 * choosing the keys by type. It keeps no state: values come from the DisbursementState, refusals
 * from errors, and what the customer does goes back through the three callbacks. The bank is
 * picked on a separate screen, the number is typed, and the holder is read-only and filled from
 * the verified account. The verify button gives way to a check mark as soon as the state has an
 * account.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { digitFormatter, InputText, SarvoIcon, spacing, TertiaryButton, useColorTheme } from 'sarvo_ui';
import { type BankInfoModel, SelectBankNameScreenType } from 'tiro_bank_validation/parts';
import { type AccountType, canVerify, type DisbursementState } from '../../application/DisbursementCubit.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/**
 * The literal types kept by "as const" let one key index the state, the errors and the
 * translations alike. For cardAccount, number is 'cardNumber', so the input reads
 * state.cardNumber, errors.cardNumber and l10n.cardNumber, and has the test ID __cardNumber__.
 */
const kinds = {
  bankAccount: {
    bankType: 'account',
    number: 'accountNumber',
    verify: 'verifyAccountNumber',
    holder: 'accountHolderName',
  },
  cardAccount: {
    bankType: 'card',
    number: 'cardNumber',
    verify: 'verifyCardNumber',
    holder: 'cardAccountHolder',
  },
} as const;

interface AccountFieldsProps {
  readonly type: AccountType;
  readonly state: DisbursementState;
  /** What the back-end refused, by property. */
  readonly errors: Readonly<Record<string, string>>;
  readonly onBankSelected: (bank: BankInfoModel) => void;
  readonly onNumberChanged: (number: string) => void;
  readonly onVerify: () => void;
}

/** The account or card that gets the money. The bank has to name its holder. */
export function AccountFields(props: AccountFieldsProps) {
  const { type, state, errors, onBankSelected, onNumberChanged, onVerify } = props;
  const { bank, account, isVerifying, isUnknown } = state;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { success } = useColorTheme();
  const navigator = useNavigator();
  // The holder key picks a label only. A refused holder is looked up under accountHolderName for
  // both types.
  const { bankType, number, verify, holder } = kinds[type];
  // The presence of an account is the one sign of verification here. It hides the button, shows
  // the check mark and fills the holder.
  const isVerified = account !== undefined;
  // A refusal by the back-end goes before the message for an unknown number, and either one
  // replaces the "verified" help text.
  const numberError = errors[number] ?? (isUnknown ? l10n.numberNotKnown : undefined);
  const chooseBank = async () => {
    const chosen = await navigator.pushTyped(SelectBankNameScreenType, { arguments: { bankType } });
    // Coming back without a choice leaves the bank as it was.
    if (chosen) onBankSelected(chosen);
  };
  return (
    <View>
      <InputText
        testID="__bankName__"
        isReadOnly
        label={l10n.bankName}
        initValue={bank?.bankName}
        onTap={() => void chooseBank()}
        suffix={<SarvoIcon name="search_outline" />}
        isError={errors.bankName !== undefined}
        helpText={errors.bankName ?? ''}
      />
      <InputText
        testID={`__${number}__`}
        label={l10n[number]}
        initValue={state[number]}
        inputFormatters={[digitFormatter]}
        keyboardType="number-pad"
        validationRegExp={/^\d+$/}
        onChanged={onNumberChanged}
        isVerified={isVerified}
        suffix={isVerified && <SarvoIcon name="checkmark_outline" color={success} />}
        isError={numberError !== undefined}
        helpText={numberError ?? (isVerified ? l10n.verified : '')}
      />
      {!isVerified && (
        <View style={styles.verify}>
          <TertiaryButton
            text={l10n[verify]}
            onPressed={canVerify(state) ? onVerify : undefined}
            isLoading={isVerifying}
          />
        </View>
      )}
      <InputText
        testID="__accountHolder__"
        isReadOnly
        enabled={false}
        label={l10n[holder]}
        initValue={account?.holderName}
        isError={errors.accountHolderName !== undefined}
        helpText={errors.accountHolderName ?? ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  verify: { alignItems: 'flex-start', paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
