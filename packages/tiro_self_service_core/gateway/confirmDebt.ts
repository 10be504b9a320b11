import type { Decimal } from 'decimal.js';
import { waitAtMost } from 'sarvo_bloc';
import { type NavigatorEntry, type SarvoNavigator, whenOnTop } from 'sarvo_core';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { showQuestion } from 'sarvo_ui';
import { L10nTiroPayment as texts } from 'tiro_payment/texts';
import type { GatewayOrder } from './GatewayOrder.ts';

/** In milliseconds. Nobody who wants to pay waits longer for what they owe. */
const patience = 4000;

export interface SeenDebt {
  /** What the customer owed as they chose the amount. */
  readonly seen: Decimal;
  /** What they owe by now. */
  readonly read: () => Promise<Decimal | undefined>;
}

/** What customers have read of since. */
const told = new WeakMap<SeenDebt, Decimal>();

interface Place {
  readonly navigator: SarvoNavigator;
  readonly entry: NavigatorEntry;
}

/** Somebody may have paid meanwhile: then the customer decides. Gives nothing where they leave it open. */
export async function confirmDebt(
  { navigator, entry }: Place,
  debt: SeenDebt,
  { amount, currency }: Pick<GatewayOrder, 'amount' | 'currency'>,
): Promise<'pay' | 'edit' | undefined> {
  const seen = told.get(debt) ?? debt.seen;
  const now = await waitAtMost(patience, debt.read());
  if (!now || now.eq(seen)) return 'pay';
  if (!(await whenOnTop(navigator, entry))) return undefined;
  const format = (money: Decimal) => CurrencyFormatter.formatExactly(money, currency);
  const isEdited = await showQuestion(navigator, {
    title: texts.debtChanged,
    text: texts.debtChangedText(format(seen), format(now)),
    button: texts.debtChangedEdit,
    otherButton: texts.debtChangedPay(format(amount)),
    testID: '__newDebt__',
  });
  if (isEdited === undefined) return undefined;
  told.set(debt, now);
  return isEdited ? 'edit' : 'pay';
}
