import { useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { TiroRepaymentTrackingServiceToken } from '../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { BankTransferQrView } from './BankTransferQrView.tsx';
import { useQrFile } from './useQrFile.ts';

/** The contract's own account, and the code that a banking app reads it from. */
export function BankTransferQrScreen({ contract, amount, virtualAccount }: PaymentOrder) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroRepayment);
  const tracking = useDependency(TiroRepaymentTrackingServiceToken);
  const account = virtualAccount?.data ?? {};
  const file = useQrFile(account.qrCode ?? '');
  const save = () => {
    tracking.trackOwnBankTransferClickDownload();
    file.save();
  };
  const share = () => {
    tracking.trackOwnBankTransferClickShare();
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
            onCopied={() => tracking.trackOwnBankTransferClickCopyAccountNumber()}
            onSave={save}
            onShare={share}
            onDone={() => leaveRepayment(core)}
          />
        </ProgressContainer>
      }
    />
  );
}
