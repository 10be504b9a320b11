/*
 * Crosses four kinds of credit account with three states, which gives one customer twelve
 * accounts. The states are written once and the helper repeats them for each kind.
 */
import type { CreditAccount } from './Contract.ts';
import type { Customer } from './Customer.ts';

const purchases = [
  { daysAgo: 41, amount: 1_480_000, title: 'Mua sắm', merchant: 'Siêu thị Bến Xanh' },
  { daysAgo: 52, amount: 620_000, title: 'Ăn uống', merchant: 'Quán Sen Vàng' },
];

/**
 * The order fixes the account numbers, since the index is added to the first one: for creditCard
 * the overdue state gets 6100022100601, the blocked one ends in 602 and the closed one in 603. A
 * negative dueIn counts days past the due date.
 */
const states = [
  { dueIn: -12, purchases },
  { dueIn: 9, purchases, block: 'COLLECTION' },
  { dueIn: -90, purchases: [], end: 'closed' },
] as const;

/** One account in each state. */
const accounts = (kind: CreditAccount['kind'], firstNumber: number): readonly CreditAccount[] =>
  states.map((state, index) => ({
    kind,
    accountNumber: String(firstNumber + index),
    limit: 15_000_000,
    interest: 3,
    ...(kind === 'creditCard' && { card: { lastDigits: String(7301 + index) } }),
    ...state,
  }));

export const troubled: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0008',
  situation: 'credit cards and credit lines, each overdue, blocked and closed',
  firstName: 'Long',
  middleName: 'Hoàng',
  lastName: 'Vũ',
  phoneNumber: '0900000008',
  username: 'long.vu08',
  password: 'Tiro@2026',
  cuid: '90000008',
  accessLevel: 'public',
  secondIds: { idCard: '079088000008', dateOfBirth: '1988-03-22' },
  accounts: [
    ...accounts('creditCard', 6_100_022_100_601),
    ...accounts('bnpl', 9_100_022_100_601),
    ...accounts('vastro', 6_200_022_100_601),
    ...accounts('payLater', 6_300_022_100_601),
  ],
};
