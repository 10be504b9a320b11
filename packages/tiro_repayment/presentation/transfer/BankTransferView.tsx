/*
 * Lays out a transfer to the lender's shared account, with copy buttons for the account number and
 * the transfer text. As the account isn't tied to one contract, the text carries the contract
 * number. The frame comes from TransferPage.
 */
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section, SectionHeading } from 'sarvo_ui';
import { CopyButton } from 'sarvo_ui_components';
import type { CollectionAccount } from 'tiro_config';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { TransferPage } from './TransferPage.tsx';

interface BankTransferViewProps {
  readonly contract: RepaymentContract;
  readonly account: CollectionAccount;
  readonly onNumberCopied: () => void;
  readonly onContentCopied: () => void;
  readonly onDone: () => void;
}

export function BankTransferView(props: BankTransferViewProps) {
  const { contract, account, onNumberCopied, onContentCopied, onDone } = props;
  const l10n = useL10n(L10nTiroRepayment);
  // Reads the amounts from the part of the contract that fits its type: loanContract for 'cel',
  // relContract otherwise. Either value may be missing and then shows as blank. whatIsDue is a
  // constant declared further down, which works because it is called on render, after the module
  // has loaded.
  const { amount, dueDate } = whatIsDue(contract);
  // Built once, so the text on screen and the copied text are the same. For contract number 7 it
  // is the translated phrase, a space and 7.
  const content = `${l10n.repaymentForContractNumber} ${contractNumberOf(contract)}`;
  return (
    <TransferPage
      heading={l10n.repaymentContractInformation}
      amount={[l10n.repaymentTotalAmount, amount ? CurrencyFormatter.formatCurrency(amount) : '']}
      dueDate={[l10n.repaymentDueDate, dueDate ? mediumDate(dueDate) : '']}
      contract={contract}
      onDone={onDone}
    >
      <Section
        heading={
          <SectionHeading title={l10n.repaymentBankTransferInformation} testID="__bankTransferInfoTitle__" />
        }
      >
        <ExtendedInfoListItem
          title={l10n.repaymentAccountName}
          value={account.holder}
          testID="__accountNameInfo__"
        />
        <ExtendedInfoListItem title={l10n.repaymentBankName} value={account.bank} testID="__bankNameInfo__" />
        <ExtendedInfoListItem
          title={l10n.repaymentAccountNo}
          value={account.number}
          iconButton={
            <CopyButton label={l10n.repaymentAccountNo} text={account.number} onPressed={onNumberCopied} />
          }
          testID="__accountNumberInfo__"
        />
        <ExtendedInfoListItem
          title={l10n.repaymentTransferContent}
          value={content}
          iconButton={
            <CopyButton label={l10n.repaymentTransferContent} text={content} onPressed={onContentCopied} />
          }
          testID="__bankTransferContent__"
        />
      </Section>
    </TransferPage>
  );
}

/** All that is due, whatever the customer chose to pay. */
const whatIsDue = (contract: RepaymentContract) =>
  contract.contractType === 'cel'
    ? { amount: contract.loanContract.dueAmount, dueDate: contract.loanContract.dueDate }
    : { amount: contract.relContract.totalAmountDue, dueDate: contract.relContract.dueDate };
