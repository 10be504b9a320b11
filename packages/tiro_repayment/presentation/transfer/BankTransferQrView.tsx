import type { Decimal } from 'decimal.js';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  PrimaryButton,
  Section,
  SectionDivider,
  SectionHeading,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { RepaymentContractVirtualAccountData } from '../../domain/VirtualAccount.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { CopyButton } from '../widgets/CopyButton.tsx';
import { describeContract } from '../widgets/describeContract.ts';
import { QrCodeSection } from './QrCodeSection.tsx';

interface BankTransferQrViewProps {
  readonly contract: RepaymentContract;
  readonly amount: Decimal;
  readonly account: RepaymentContractVirtualAccountData;
  readonly onCopied: () => void;
  readonly onSave: () => void;
  readonly onShare: () => void;
  readonly onDone: () => void;
}

export function BankTransferQrView(props: BankTransferQrViewProps) {
  const { contract, amount, account, onCopied, onSave, onShare, onDone } = props;
  const { accountName = '', bankName = '', bankBranch = '', virtualAccountNumber = '', qrCode } = account;
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <StickyFooterShadow
      content={
        <>
          <Section heading={<SectionHeading title={l10n.repaymentContractInformationNormal} />}>
            <ExtendedInfoListItem
              title={l10n.repaymentTotalAmountNormal}
              value={CurrencyFormatter.formatCurrency(amount)}
              boldValue
              testID="__totalAmountInfo__"
            />
            <ExtendedInfoListItem
              title={l10n.repaymentDueDateNormal}
              value={describeContract(contract, l10n).dueText || '-'}
              testID="__dueDateInfo__"
            />
            <ExtendedInfoListItem
              title={l10n.repaymentContractNo}
              value={contractNumberOf(contract)}
              testID="__contractNumberInfo__"
            />
          </Section>
          <SectionDivider />
          <Section
            heading={
              <SectionHeading
                title={l10n.transferToAccountNumber}
                subtitle={l10n.repaymentPleaseTransferToThisAccountBelow}
              />
            }
          >
            <ExtendedInfoListItem title={l10n.repaymentAccountNameNormal} value={accountName} />
            <ExtendedInfoListItem title={l10n.repaymentBankNameNormal} value={bankName} />
            <ExtendedInfoListItem title={l10n.repaymentBankBranchNormal} value={bankBranch} />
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
        </>
      }
      footer={
        <VerticalButtonsLayout
          primaryButton={
            <PrimaryButton text={l10n.backToHomepage} onPressed={onDone} testID="__backToHomeButton__" />
          }
        />
      }
    />
  );
}
