import { type NavigatorEntry, type SarvoCore, whenOnTop } from 'sarvo_core';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { showNotice, showQuestion } from 'sarvo_ui';
import type { RepaymentContract } from 'tiro_domain';
import { L10nTiroPayment } from 'tiro_payment/texts';
import { debtChange } from '../../domain/amounts/debtChange.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { changeAmount } from '../payment/chooseAgain.ts';

/** What customers have read of last, by the contract as they had seen it: no page tells it after another. */
const told = new WeakMap<RepaymentContract, RepaymentContract>();

function newsOf(seen: RepaymentContract, current: RepaymentContract) {
  const last = told.get(seen);
  const change = last && !debtChange(last, current) ? undefined : debtChange(seen, current);
  if (!change) return undefined;
  const before = CurrencyFormatter.formatCurrency(change.before);
  const now = CurrencyFormatter.formatCurrency(change.now);
  return { title: L10nTiroPayment.debtChanged, text: L10nTiroPayment.debtChangedText(before, now) };
}

/** The page shows another debt than before. */
export async function tellNewDebt(
  { navigator }: Pick<SarvoCore, 'navigator'>,
  entry: NavigatorEntry,
  seen: RepaymentContract,
  current: RepaymentContract,
): Promise<void> {
  if (!newsOf(seen, current) || !(await whenOnTop(navigator, entry))) return;
  const news = newsOf(seen, current);
  if (!news) return;
  const isRead = await showNotice(navigator, {
    ...news,
    button: L10nTiroRepayment.gotIt,
    testID: '__newDebt__',
  });
  if (isRead) told.set(seen, current);
}

/**
 * Where the debt is another than the customer has seen, they decide. Gives whether they pay the order as it is: only
 * who `isPaying` already is asked that.
 */
export async function askToPayAnyway(
  core: SarvoCore,
  entry: NavigatorEntry,
  { contract, amount }: PaymentOrder,
  current: RepaymentContract,
  isPaying: boolean,
): Promise<boolean> {
  if (!newsOf(contract, current)) return true;
  if (!(await whenOnTop(core.navigator, entry))) return false;
  const news = newsOf(contract, current);
  if (!news) return true;
  const { debtChangedEdit, debtChangedPay } = L10nTiroPayment;
  const isEdited = await showQuestion(core.navigator, {
    ...news,
    button: debtChangedEdit,
    otherButton: isPaying
      ? debtChangedPay(CurrencyFormatter.formatCurrency(amount))
      : L10nTiroRepayment.gotIt,
    testID: '__newDebt__',
  });
  if (isEdited !== undefined) told.set(contract, current);
  if (isEdited) changeAmount(core);
  return isEdited === false;
}
