/*
 * Shows the lender's collection account from the settings, for a bank transfer without a code.
 * startPayment opens it for 'bankTransferQr' orders while the QR flag is off. Only the contract is
 * taken from the order; the chosen amount isn't shown.
 */
import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { RepaymentSettingsToken } from '../../domain/RepaymentSettingsToken.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { BankTransferView } from './BankTransferView.tsx';

/** A transfer to the lender's own account, where the contract has none that can be shown as a code. */
export function BankTransferScreen({ contract }: PaymentOrder) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // The account comes from the settings, not from the contract, so it is the same for all
  // contracts. Where none is configured, the screen has its app bar and no body.
  const { collectionAccount } = useDependency(RepaymentSettingsToken);
  return (
    <SarvoScaffold
      testID="__bankTransferScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentBankTransfer} testID="__bankTransferAppBar__" />}
      body={
        collectionAccount && (
          <BankTransferView
            contract={contract}
            account={collectionAccount}
            onNumberCopied={() => track('repaymentOwnBankTransferClickCopyAccountNumber')}
            onContentCopied={() => track('repaymentOwnBankTransferClickCopyTransferContent')}
            onDone={() => leaveRepayment(core)}
          />
        )
      }
    />
  );
}
