/*
 * Shows the contract being paid as a card with its picture, its title and a line on when to pay.
 * describeContract supplies the first two, dueText the line, and ChoiceCard the layout. Without a
 * promise-to-pay callback there is no button.
 */
import { useL10n } from 'sarvo_l10n';
import { shortDate } from 'sarvo_shared_core';
import { asImage, TertiaryButton } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { contractPicture, packageName } from '../pictures.ts';
import { describeContract } from '../widgets/describeContract.ts';
import { ChoiceCard } from './ChoiceCard.tsx';

interface ContractCardProps {
  readonly contract: RepaymentContract;
  /** For who can't pay on time. */
  readonly onPromiseToPay: (() => void) | undefined;
}

/** The contract that the customer pays for. */
export function ContractCard({ contract, onPromiseToPay }: ContractCardProps) {
  const l10n = useL10n(L10nTiroRepayment);
  const { title, picture } = describeContract(contract, l10n);
  return (
    <ChoiceCard
      leading={asImage(picture, {
        width: 32,
        height: 32,
        placeholder: contractPicture('goods'),
        imagePackage: packageName,
      })}
      title={title}
      description={dueText(contract, l10n)}
      trailing={
        onPromiseToPay && (
          <TertiaryButton
            text={l10n.promiseToPay}
            onPressed={onPromiseToPay}
            testID="__promiseToPayButton__"
          />
        )
      }
    />
  );
}

/**
 * The order of the checks matters: a dpd above 0 asks for payment now even if a due date is known.
 * So dpd 3 gives the pay-now text, and dpd 0 with a date the pay-before text. With dpd 0 and no
 * date, a 'cel' contract gives an empty string, which the card leaves out, and the other type a
 * dash.
 */
function dueText(contract: RepaymentContract, l10n: typeof L10nTiroRepayment): string {
  const isLoan = contract.contractType === 'cel';
  const { dueDate, dpd } = isLoan ? contract.loanContract : contract.relContract;
  if (dpd && dpd > 0) return l10n.repaymentRepayNow;
  if (dueDate) return `${l10n.repaymentPayBefore} ${shortDate(dueDate)}`;
  return !isLoan && dpd === 0 ? '-' : '';
}
