/*
 * Shows an account as read-only text, or, while there is none, a hint and a button that starts the
 * check. Nothing can be typed here: bank, number and holder come from the state, and both buttons
 * call the same onCheck. The presence of account in the state decides between the two views.
 */
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputText, SarvoPadding, SarvoText, spacing, TertiaryButton } from 'sarvo_ui';
import type { DisbursementState } from '../../application/DisbursementCubit.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface CheckedAccountFieldsProps {
  readonly state: DisbursementState;
  /** What the back-end refused, by property. */
  readonly errors: Readonly<Record<string, string>>;
  /**
   * Serves the first check and the change to another account alike. The caller has to tell them
   * apart by whether the state already has an account.
   */
  readonly onCheck: () => void;
}

/** The account that gets the money, where the customer shows on other screens that it is theirs. */
export function CheckedAccountFields({ state, errors, onCheck }: CheckedAccountFieldsProps) {
  const { bank, account, accountNumber } = state;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // With no number input to carry it, a refused account number takes the place of the hint.
  if (!account) {
    return (
      <>
        <SarvoPadding value={spacing.m} left right>
          <SarvoText.body2>{errors.accountNumber ?? l10n.onlyCheckedAccounts}</SarvoText.body2>
        </SarvoPadding>
        <FooterButton text={l10n.checkYourAccount} onPressed={onCheck} testID="__checkAccountButton__" />
      </>
    );
  }
  return (
    <>
      <InputText isReadOnly enabled={false} label={l10n.bankName} initValue={bank?.bankName} />
      <InputText
        isReadOnly
        enabled={false}
        label={l10n.accountNumber}
        initValue={accountNumber}
        isError={errors.accountNumber !== undefined}
        helpText={errors.accountNumber ?? ''}
      />
      <InputText
        isReadOnly
        enabled={false}
        label={l10n.accountHolderName}
        initValue={account.holderName}
        testID="__accountHolder__"
      />
      <TertiaryButton
        text={l10n.useAnotherAccount}
        onPressed={onCheck}
        testID="__useAnotherAccountButton__"
      />
    </>
  );
}
