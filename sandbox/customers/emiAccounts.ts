/*
 * Builds Pellor cards from one template, `account`, which describes a card in use and lets each
 * caller override what differs. One such card is exported by itself for another customer, and the
 * rest belong to the customer defined here.
 */
import type { Customer } from './Customer.ts';
import type { EmiAccount, EmiPurchase } from './IndianAccounts.ts';

/**
 * Latest first, as `EmiAccount` asks. Together they cover a pending purchase, one without a plan,
 * and plans that are unpaid, partly paid, fully paid and cancelled.
 */
const purchases: readonly EmiPurchase[] = [
  { daysAgo: 0, amount: 1499.5, title: 'Harbour Books', isPending: true },
  { daysAgo: 3, amount: 8990, title: 'Washing machine', picture: 'fridge', plan: { term: 6, paid: 0 } },
  { daysAgo: 6, amount: 899, title: 'Corner Kitchen' },
  {
    daysAgo: 68,
    amount: 24_990,
    title: 'Smartphone 128 GB',
    picture: 'phone',
    plan: { term: 9, paid: 2 },
  },
  {
    daysAgo: 130,
    amount: 18_400,
    title: 'Refrigerator 190 l',
    picture: 'fridge',
    plan: { term: 6, paid: 4 },
  },
  { daysAgo: 150, amount: 7999, title: 'Tablet 8 inch', picture: 'tablet', plan: { term: 3, paid: 3 } },
  {
    daysAgo: 151,
    amount: 3200,
    title: 'Headphones',
    plan: { term: 3, paid: 0, isCancelled: true },
  },
];

/**
 * Two purchases a day, latest first: indexes 0 and 1 are from today, index 89 from 44 days ago.
 * The first 25 are pending, back to day 12; for the others the spread of `false` adds nothing.
 */
const manyPurchases: readonly EmiPurchase[] = Array.from({ length: 90 }, (_, index) => ({
  daysAgo: Math.floor(index / 2),
  amount: 150.25 + (index % 9) * 40,
  title: index % 3 ? 'Corner Kitchen' : 'Harbour Books',
  ...(index < 25 && { isPending: true }),
}));

/**
 * `state` is spread last, so it wins: `account('13', { dueIn: -6 })` is number 6500022106013, six
 * days overdue, with the usual limit. Cards that give no purchases of their own share one array.
 */
const account = (end: string, state: Partial<EmiAccount>): EmiAccount => ({
  accountNumber: `65000221060${end}`,
  limit: 75_000,
  dueIn: 9,
  purchases,
  ...state,
});

/**
 * Its ending, 01, stays clear of 11 to 17, which the cards below use.
 */
export const emiInUse = account('01', {});

/** A card in each state that its page tells apart. */
export const emiAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0064',
  situation: 'a Pellor card of each kind',
  firstName: 'Kavya',
  middleName: 'Ravi',
  lastName: 'Iyer',
  phoneNumber: '0900000064',
  username: 'kavya.iyer64',
  password: 'Tiro@2026',
  email: 'kavya.iyer64@example.com',
  cuid: '90000064',
  accessLevel: 'public',
  secondIds: { idCard: '079191000064', dateOfBirth: '1991-11-03' },
  flags: ['tiro.user.home.financial.emi', 'us_18838_emi_signed_state', 'us_24967_monthly_statements'],
  emis: [
    account('11', { purchases: manyPurchases }),
    account('12', { purchases: [] }),
    account('13', { dueIn: -6 }),
    account('14', { isBlocked: true }),
    account('15', { isTerminated: true, dueIn: -6 }),
    account('16', { status: 'signed', purchases: [] }),
    account('17', { status: 'finished', purchases: [] }),
  ],
};
