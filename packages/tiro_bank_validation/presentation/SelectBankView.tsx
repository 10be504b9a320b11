/*
 * Shows a progress indicator until the accounts are there, then a radio group of them with a
 * button for adding another and a footer for confirming. It keeps no state: selection, progress
 * and actions all come from the caller, and a tap only reports the account through `onSelected`.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  MainHeading,
  SarvoProgressIndicator,
  SarvoText,
  SingleSelectableContainer,
  spacing,
  TertiaryButton,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { KnownAccount } from '../domain/AccountCheck.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';
import { drawn } from './pictures.ts';

interface SelectBankViewProps {
  /** Nothing as long as they load. */
  readonly accounts: readonly KnownAccount[] | undefined;
  /**
   * The account marked in the radio group, or nothing before the first choice.
   */
  readonly selected: KnownAccount | undefined;
  /**
   * While true, neither the choice nor the way to add an account can be used, so the selection
   * holds still during the check.
   */
  readonly isLoading: boolean;
  readonly onSelected: (account: KnownAccount) => void;
  readonly onAdd: () => void;
  /**
   * Must be passed even when undefined, and goes to the footer button as it is.
   */
  readonly onConfirm: (() => void) | undefined;
}

/**
 * Only undefined means loading. An empty list is truthy and would give a radio group without
 * accounts, so the caller has to deal with that case.
 */
export function SelectBankView({ accounts, ...props }: SelectBankViewProps) {
  const l10n = useL10n(L10nTiroBankValidation);
  return (
    <SarvoScaffold
      testID="__selectBankScreen__"
      appBar={<SarvoAppBar title={l10n.selectBank} leading="close" />}
      body={
        accounts ? (
          <Accounts {...props} accounts={accounts} />
        ) : (
          <View style={styles.waiting}>
            <SarvoProgressIndicator width={40} height={40} strokeWidth={3} />
          </View>
        )
      }
    />
  );
}

/**
 * The intersection makes the list required, so nothing below has to ask again whether it has
 * loaded.
 */
function Accounts(props: SelectBankViewProps & { readonly accounts: readonly KnownAccount[] }) {
  // The key joins bank code and account number, since two banks may use the same number. The space
  // keeps the parts apart: 'A1' with '2' gives 'A1 2', and 'A' with '12' gives 'A 12'. Two
  // accounts equal in both would share a key. In the subtitle, a missing branch name is filtered
  // out, so that no empty line stands above the account number.
  const { accounts, selected, isLoading, onSelected, onAdd, onConfirm } = props;
  const l10n = useL10n(L10nTiroBankValidation);
  return (
    <StickyFooterShadow
      content={
        <>
          <MainHeading title={l10n.selectBankPageTitle} />
          <View role="radiogroup" aria-label={l10n.selectBank} style={styles.accounts}>
            {accounts.map((account) => (
              <SingleSelectableContainer
                key={`${account.bank.bankCode} ${account.accountNumber}`}
                showRadio
                value={account}
                groupValue={selected}
                onChanged={onSelected}
                isDisabled={isLoading}
                leading={drawn('bank_icon', 40)}
                title={account.bank.bankName}
                subtitle={[account.branchName, `${l10n.accountNumber}: ${account.accountNumber}`]
                  .filter(Boolean)
                  .join('\n')}
              />
            ))}
          </View>
          <TertiaryButton
            text={l10n.addBankAccText}
            icon="add_outline"
            onPressed={isLoading ? undefined : onAdd}
            testID="__addBankAccount__"
          />
        </>
      }
      footer={
        <>
          <SarvoText.caption2 style={styles.declaration}>{l10n.addBankDeclarationTxt}</SarvoText.caption2>
          <FooterButton
            text={l10n.confirm}
            onPressed={onConfirm}
            isLoading={isLoading}
            testID="__confirmButton__"
          />
        </>
      }
    />
  );
}

/**
 * `flex: 1` lets the waiting area fill the body, which puts the indicator in its middle.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  accounts: { gap: spacing.m, paddingHorizontal: spacing.m },
  declaration: { paddingHorizontal: spacing.m, paddingTop: spacing.m },
});
