import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate, toLocal } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  PrimaryButton,
  Section,
  SectionDivider,
  SectionHeading,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentSettings } from 'tiro_config';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { CopyButton } from '../widgets/CopyButton.tsx';

interface BankTransferViewProps {
  readonly contract: RepaymentContract;
  readonly account: RepaymentSettings['collectionAccount'];
  readonly onNumberCopied: () => void;
  readonly onContentCopied: () => void;
  readonly onDone: () => void;
}

export function BankTransferView(props: BankTransferViewProps) {
  const { contract, account, onNumberCopied, onContentCopied, onDone } = props;
  const l10n = useL10n(L10nTiroRepayment);
  const { amount, dueDate } = whatIsDue(contract);
  const content = `${l10n.repaymentForContractNumber} ${contractNumberOf(contract)}`;
  return (
    <StickyFooterShadow
      content={
        <>
          <Section heading={<SectionHeading title={l10n.repaymentContractInformation} />}>
            <ExtendedInfoListItem
              title={l10n.repaymentTotalAmount}
              value={amount ? CurrencyFormatter.formatCurrency(amount) : ''}
              boldValue
              testID="__totalAmountInfo__"
            />
            <ExtendedInfoListItem
              title={l10n.repaymentDueDate}
              value={dueDate ? mediumDate(toLocal(dueDate)) : ''}
              testID="__dueDateInfo__"
            />
            <ExtendedInfoListItem
              title={l10n.repaymentContractNo}
              value={contractNumberOf(contract)}
              testID="__contractNumberInfo__"
            />
          </Section>
          <SectionDivider />
          <Section heading={<SectionHeading title={l10n.repaymentBankTransferInformation} />}>
            <ExtendedInfoListItem title={l10n.repaymentAccountName} value={account.holder} />
            <ExtendedInfoListItem title={l10n.repaymentBankName} value={account.bank} />
            <ExtendedInfoListItem
              title={l10n.repaymentAccountNo}
              value={account.number}
              iconButton={
                <CopyButton
                  label={l10n.repaymentAccountNo}
                  text={account.number}
                  onPressed={onNumberCopied}
                />
              }
              testID="__accountNumberInfo__"
            />
            <ExtendedInfoListItem
              title={l10n.repaymentTransferContent}
              value={content}
              iconButton={
                <CopyButton
                  label={l10n.repaymentTransferContent}
                  text={content}
                  onPressed={onContentCopied}
                />
              }
              testID="__bankTransferContent__"
            />
          </Section>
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

/** All that is due, whatever the customer chose to pay. */
const whatIsDue = (contract: RepaymentContract) =>
  contract.contractType === 'cel'
    ? { amount: contract.loanContract.dueAmount, dueDate: contract.loanContract.dueDate }
    : { amount: contract.relContract.totalAmountDue, dueDate: contract.relContract.dueDate };
