/*
 * Shows the account that came with the order, together with its QR code, and lets the customer
 * save or share that code. BankTransferQrView draws the page; this screen adds tracking to its
 * callbacks and covers the page with progress while the file is busy.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { BankTransferQrView } from './BankTransferQrView.tsx';
import { useQrFile } from './useQrFile.ts';

/** The contract's own account, and the code that a banking app reads it from. */
export function BankTransferQrScreen({ contract, amount, virtualAccount }: PaymentOrder) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const { track } = useTracking(repaymentEvents);
  // An order without account data gives an empty account: the view then shows blank values and
  // leaves out the code.
  const account = virtualAccount?.data ?? {};
  // A hook has to run on each render, so it is called without a code as well. Save and share can't
  // be reached then, as their buttons belong to the code's section.
  const file = useQrFile(account.qrCode ?? '');
  const save = () => {
    track('repaymentOwnBankTransferClickDownload');
    file.save();
  };
  const share = () => {
    track('repaymentOwnBankTransferClickShare');
    file.share();
  };
  return (
    <SarvoScaffold
      testID="__bankTransferQrScreen__"
      appBar={<SarvoAppBar title={l10n.repaymentPaymentInformation} testID="__bankTransferQrAppBar__" />}
      body={
        <ProgressContainer isLoading={file.isBusy} keepContentVisible>
          <BankTransferQrView
            {...{ contract, amount, account }}
            onCopied={() => track('repaymentOwnBankTransferClickCopyAccountNumber')}
            onSave={save}
            onShare={share}
            onDone={() => leaveRepayment(core)}
          />
        </ProgressContainer>
      }
    />
  );
}
