/*
 * Works out the figures of a credit account: what is owed, what is due, whether it is late, and
 * what state it is in. No balance is stored; it is derived from the purchases, their plans and the
 * payments at each call. Nearly everything goes through balance, on which isOverdue rests, and on
 * that in turn the due date and the repayment data. The overview and the summary put these figures
 * into the shapes of the API.
 */
import { Decimal } from 'decimal.js';
import type {
  CreditCardData,
  RevolvingContractOverviewDetailDto,
  VastroCardBlockType,
} from 'selfcareapi/contracts';
import type { CreditAccount, Purchase } from '../../customers/Contract.ts';
import { refusal } from '../../replies.ts';
import { type Caller, customer } from '../Caller.ts';
import { cardInUse } from '../cards/Card.ts';
import { repaid } from '../payments/repayments.ts';
import { currency, onDay, vnd } from '../values.ts';

/**
 * Compares the number as text, since routes may pass it as a number, and insists on the kind, so
 * that one product's routes do not open another's account.
 */
export function findAccount(
  caller: Caller,
  kind: CreditAccount['kind'],
  accountNumber: string | number,
): CreditAccount {
  const found = customer(caller).accounts?.find(
    (it) => it.kind === kind && it.accountNumber === String(accountNumber),
  );
  if (!found) throw refusal(404);
  return found;
}

export type PurchasePlan = NonNullable<Purchase['plan']>;

const sum = (amounts: number[]) => amounts.reduce((total, it) => total + it, 0);

/** What is left to pay of it. */
function open({ amount, status, plan }: Purchase): number {
  // Cancelled purchases and plans owe nothing. Other ends, such as transferredBack, still owe what
  // was not paid.
  if (status === 'cancelled' || plan?.end === 'cancelled') return 0;
  // For 3,000,000 over 6 months with 2 paid, 2,000,000 is left.
  return plan ? amount * (1 - plan.paid / plan.term) : amount;
}

/**
 * What a purchase adds to the next bill: one instalment while its plan runs, otherwise all that is
 * left. Taking the smaller of instalment and rest gives 0 for a plan that is paid up.
 */
const monthly = (purchase: Purchase): number => {
  const { amount, plan } = purchase;
  return plan && !plan.end ? Math.min(amount / plan.term, open(purchase)) : open(purchase);
};

const isSettled = ({ end }: CreditAccount) => end === 'paidOff' || end === 'closed';

/** What is left after the customer's payments. Who bought now to pay later has to pay all that is due. */
export function balance({ world }: Caller, account: CreditAccount) {
  // Take that plan of 3,000,000 and a purchase of 1,000,000 without one. The debt is 3,000,000 and
  // 1,500,000 is due. After a payment of 200,000, spent is 2,800,000 and due 1,300,000. The
  // minimum is 0 for a credit card, as 5 % is only 75,000, but 1,300,000 for bnpl.
  const { kind, accountNumber, purchases, paid = 0 } = account;
  const debt = sum(purchases.map(open));
  // A settled account counts its whole debt as paid, whatever payments are recorded, so spent is
  // 0.
  const payments = isSettled(account) ? debt : repaid(world, accountNumber) + paid;
  // The same payments are taken off both due and minimum, and neither falls below zero.
  const left = (amount: number) => Math.max(0, amount - payments);
  const due = vnd(sum(purchases.map(monthly))).toNumber();
  return {
    // Below zero for whoever has paid too much.
    spent: debt - payments,
    due: left(due),
    minimum: left(kind === 'bnpl' ? due : vnd(due * 0.05).toNumber()),
  };
}

/** Whoever has paid what is due has paid what the last bill says of the plan. */
export function planToday(caller: Caller, account: CreditAccount, plan: PurchasePlan): PurchasePlan {
  // balance reads the stored plans and must not use planToday itself, or the two would call each
  // other without end.
  if (plan.end || balance(caller, account).due > 0) return plan;
  // Returns a copy and leaves the stored plan alone. With nothing due, 2 of 6 becomes 3 of 6, so
  // restOf gives 1,500,000 instead of 2,000,000. The cap keeps paid from passing the term.
  return { ...plan, paid: isSettled(account) ? plan.term : Math.min(plan.paid + 1, plan.term) };
}

/** What would have to be paid to be done with a plan. */
export const restOf = (caller: Caller, account: CreditAccount, purchase: Purchase): number =>
  open({ ...purchase, plan: purchase.plan && planToday(caller, account, purchase.plan) });

export function cardData({ world }: Caller, account: CreditAccount): CreditCardData | undefined {
  // Without a card in use the result is undefined, and the account is shown without card data.
  const card = cardInUse(world, account);
  return (
    card && {
      pcid: card.pcid,
      activeBlock: card.blocks[0],
      cardStatus: card.status.toLowerCase() as Lowercase<typeof card.status>,
      latestPlasticStatus: card.status === 'INACTIVE' ? 'newPlastic' : 'used',
      isVirtual: card.isVirtual,
      readyForActivation: card.status === 'INACTIVE',
      maskedCardNumber: `**** **** **** ${card.number.slice(-4)}`,
      validTo: onDay(world, 0, 31),
    }
  );
}

/**
 * A credit card is blocked through its plastic, the other kinds through the account itself.
 */
export const isBlocked = ({ world }: Caller, account: CreditAccount) =>
  account.kind === 'creditCard' ? cardInUse(world, account)?.status === 'BLOCKED' : !!account.block;

/**
 * Keyed by the account's end, with inUse for none. A closing account is terminated but not
 * settled, so it can still be repaid.
 */
const statuses = {
  inUse: { accountStatus: 'active', contractStatus: 'active', isTerminated: false },
  closing: { accountStatus: 'pendingClose', contractStatus: 'active', isTerminated: true },
  paidOff: { accountStatus: 'paidOff', contractStatus: 'paidOff', isTerminated: true },
  closed: { accountStatus: 'closed', contractStatus: 'finished', isTerminated: true },
} as const;
const status = ({ end }: CreditAccount) => statuses[end ?? 'inUse'];

/**
 * dueIn counts days from today and is negative once the date has passed. Paying the minimum is
 * enough to be no longer late, even if more is due.
 */
export const isOverdue = (caller: Caller, account: CreditAccount): boolean =>
  account.dueIn < 0 && balance(caller, account).minimum > 0;

/** Below zero before it is due, or once it is paid. */
export const accountDaysLate = (caller: Caller, account: CreditAccount): number =>
  isOverdue(caller, account) ? -account.dueIn : Math.min(0, -account.dueIn);

/** Of the last bill, or of the next where nothing is owed for it. */
export function accountDueDate(caller: Caller, account: CreditAccount) {
  // The date has passed but nothing is owed for it, so the next bill counts. With dueIn at -5 that
  // is one month on, with -31 two.
  const isPast = account.dueIn < 0 && !isOverdue(caller, account);
  return onDay(caller.world, account.dueIn, isPast ? Math.ceil(-account.dueIn / 30) : 0);
}

/**
 * dpd is 5 when dueIn is -5 and the minimum is still owed, and -7 when the bill is due in a week.
 */
const repaymentData = (caller: Caller, account: CreditAccount) => ({
  dueAmount: vnd(balance(caller, account).minimum),
  dueDate: accountDueDate(caller, account),
  isOverdue: isOverdue(caller, account),
  repaymentEligible: !isSettled(account),
  dpd: accountDaysLate(caller, account),
});

/** When it was signed. */
export const accountStart = ({ world }: Caller, { signedDaysAgo }: Pick<CreditAccount, 'signedDaysAgo'>) =>
  signedDaysAgo === undefined ? onDay(world, 0, -17) : onDay(world, -signedDaysAgo);

/** What the overviews of all four kinds begin with. */
export function accountOverview(caller: Caller, account: CreditAccount) {
  const { firstName, middleName, lastName } = customer(caller);
  const { spent, due, minimum } = balance(caller, account);
  const dueDate = accountDueDate(caller, account);
  // Whoever has paid too much has a spent below zero, so the available limit rises above the total
  // one.
  return {
    availableLimit: vnd(account.limit - spent),
    outstandingAmount: vnd(spent),
    outstandingPeriodAmount: vnd(due),
    totalLimit: vnd(account.limit),
    ...status(account),
    currency,
    holdBalance: vnd(0),
    ownFunds: vnd(0),
    nextDueDate: dueDate,
    startDate: accountStart(caller, account),
    interestRate: new Decimal(account.interest),
    isBlocked: isBlocked(caller, account),
    lastMonthBillValue: vnd(due),
    lastMonthBillDueDate: dueDate,
    lastMonthBillPaymentState: isOverdue(caller, account) ? 'overdue' : 'unpaid',
    overduePaymentAlert: isOverdue(caller, account),
    repaymentData: repaymentData(caller, account),
    firstName,
    middleName,
    lastName,
    minimumAmountDue: vnd(minimum),
    totalAmountDue: vnd(due),
  } as const;
}

/**
 * A block that is not listed here yields no cardBlockType, while isBlocked still reports it.
 */
const vastroBlocks: Partial<Record<string, VastroCardBlockType>> = {
  COLLECTION: 'collection',
  ACTIVATION_CONTROL: 'activationControl',
  SUSPECTED_CUSTOMER_FRAUD: 'suspectedCustomerFraud',
  LOST_PHONE: 'lostPhone',
};

export function accountSummary(caller: Caller, account: CreditAccount): RevolvingContractOverviewDetailDto {
  // The summary gives the minimum as dueAmount, not the whole amount due.
  const { spent, minimum } = balance(caller, account);
  const available = vnd(account.limit - spent);
  return {
    accountNumber: account.accountNumber,
    actualSpend: vnd(spent),
    available,
    availableMonthlyInstallmentLimit: available,
    ...status(account),
    contractType: account.kind,
    creditCardData: cardData(caller, account),
    currency,
    dueAmount: vnd(minimum),
    dueDate: accountDueDate(caller, account),
    isOverdue: isOverdue(caller, account),
    isBlocked: isBlocked(caller, account),
    repaymentData: repaymentData(caller, account),
    signatureDate: accountStart(caller, account),
    availableShoppingValue: available,
    creditLimit: vnd(account.limit),
    cardBlockType: account.kind === 'vastro' && account.block ? vastroBlocks[account.block] : undefined,
  };
}
