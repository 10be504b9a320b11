/*
 * Builds a customer whose credit lines differ in one or two fields each. A helper lays each line's
 * exceptions over shared defaults, so an entry names just what sets it apart. The plain line is
 * exported by itself, outside the customer's list.
 */
import type { Customer } from './Customer.ts';
import type { Drawing, LumarAccount } from './IndianAccounts.ts';

const drawings: readonly Drawing[] = [
  { daysAgo: 1, amount: 5000, title: 'Cash to bank account', isPending: true },
  { daysAgo: 4, amount: 1250.4, title: 'Mobile recharge' },
  { daysAgo: 12, amount: 7500, title: 'Cash to bank account' },
  { daysAgo: 33, amount: 6000, title: 'Cash to bank account' },
];

/**
 * Two drawings fall on each day, from day 0 to day 59, and the first 25 are pending. Index 9 gives
 * day 4 and 100.5 again, as amounts repeat after nine entries.
 */
const manyDrawings: readonly Drawing[] = Array.from({ length: 120 }, (_, index) => ({
  daysAgo: Math.floor(index / 2),
  amount: 100.5 + (index % 9) * 10,
  title: index % 4 ? 'Mobile recharge' : 'Cash to bank account',
  ...(index < 25 && { isPending: true }),
}));

/**
 * The state is spread last so that it wins: '13' gets dueIn -6 and its own drawing but keeps the
 * limit of 60,000.
 */
const account = (end: string, state: Partial<LumarAccount>): LumarAccount => ({
  accountNumber: `64000221060${end}`,
  limit: 60_000,
  dueIn: 9,
  drawings,
  ...state,
});

export const lumarInUse = account('01', {});

/** A credit line in each state that its page tells apart. */
export const lumarAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0061',
  situation: 'a Lumar credit line of each kind',
  firstName: 'Kiran',
  middleName: 'Mohan',
  lastName: 'Nair',
  phoneNumber: '0900000061',
  username: 'kiran.nair61',
  password: 'Tiro@2026',
  email: 'kiran.nair61@example.com',
  cuid: '90000061',
  accessLevel: 'public',
  secondIds: { idCard: '079089000061', dateOfBirth: '1989-01-30' },
  lumars: [
    account('11', { drawings: manyDrawings }),
    account('12', { drawings: [] }),
    // What is due has paise.
    account('13', { dueIn: -6, drawings: [{ daysAgo: 33, amount: 13_515, title: 'Cash to bank account' }] }),
    account('14', { isBlocked: true }),
    account('15', { isTerminated: true, dueIn: -6 }),
    account('16', { status: 'signed', drawings: [] }),
    account('17', { status: 'finished', drawings: [] }),
    account('18', { limit: 22_000 }),
  ],
};
