/*
 * Lays out a transfer to the contract's own account: the chosen amount and due date on top, then
 * the bank details, then the code if there is one. TransferPage supplies the frame shared with
 * BankTransferView, and the bank details go in as its children.
 */
import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { CopyButton } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import type { RepaymentContractVirtualAccountData } from '../../domain/VirtualAccount.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { describeContract } from '../widgets/describeContract.ts';
import { QrCodeSection } from './QrCodeSection.tsx';
import { TransferPage } from './TransferPage.tsx';

interface BankTransferQrViewProps {
  readonly contract: RepaymentContract;
  /**
   * The amount from the order, that is, what the customer decided to pay. BankTransferView shows
   * all that is due instead.
   */
  readonly amount: Decimal;
  readonly account: RepaymentContractVirtualAccountData;
  /**
   * Tells that the account number was copied; the copying itself is up to CopyButton.
   */
  readonly onCopied: () => void;
  readonly onSave: () => void;
  readonly onShare: () => void;
  readonly onDone: () => void;
}

export function BankTransferQrView(props: BankTransferQrViewProps) {
  const { contract, amount, account, onCopied, onSave, onShare, onDone } = props;
  // Missing details become blank, so their rows stay in place. The code gets no default, because
  // its absence is what removes the section below.
  const { accountName = '', bankName = '', bankBranch = '', virtualAccountNumber = '', qrCode } = account;
  const l10n = useL10n(L10nTiroRepayment);
  // The due date falls back to a dash with `||`, not `??`, so that an empty text is replaced too.
  // The copy button takes the same number that its row shows, so the two can't differ.
  return (
    <TransferPage
      heading={l10n.repaymentContractInformationNormal}
      amount={[l10n.repaymentTotalAmountNormal, CurrencyFormatter.formatCurrency(amount)]}
      dueDate={[l10n.repaymentDueDateNormal, describeContract(contract, l10n).dueText || '-']}
      contract={contract}
      onDone={onDone}
    >
      <Section
        heading={
          <SectionHeading
            title={l10n.transferToAccountNumber}
            subtitle={l10n.repaymentPleaseTransferToThisAccountBelow}
          />
        }
      >
        <ExtendedInfoListItem
          title={l10n.repaymentAccountNameNormal}
          value={accountName}
          testID="__accountNameInfo__"
        />
        <ExtendedInfoListItem
          title={l10n.repaymentBankNameNormal}
          value={bankName}
          testID="__bankNameInfo__"
        />
        <ExtendedInfoListItem
          title={l10n.repaymentBankBranchNormal}
          value={bankBranch}
          testID="__bankBranchInfo__"
        />
        <ExtendedInfoListItem
          title={l10n.repaymentVirtualAccountNumberNormal}
          value={virtualAccountNumber}
          iconButton={
            <CopyButton
              label={l10n.repaymentVirtualAccountNumberNormal}
              text={virtualAccountNumber}
              onPressed={onCopied}
            />
          }
          testID="__virtualAccountNumberInfo__"
        />
      </Section>
      {qrCode && <QrCodeSection url={qrCode} onSave={onSave} onShare={onShare} />}
    </TransferPage>
  );
}
