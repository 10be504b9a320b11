/*
 * Gives one customer seven loans that differ in how they ended, what is overdue and whether their
 * free instalments are lost, each made from the same template.
 */
import type { Loan } from './Contract.ts';
import type { Customer } from './Customer.ts';

/**
 * `loan('05', { end: 'writtenOff', dueIn: -130 })` is contract 3402210605, written off 130 days
 * ago with 4 of 12 instalments paid, since `state` overrides only what it names.
 */
const loan = (end: string, state: Partial<Loan>): Loan => ({
  contractNumber: `34022106${end}`,
  type: 'cash',
  product: 'Vay tiền mặt',
  amount: 15_000_000,
  instalment: 1_480_000,
  interest: 2.4,
  term: 12,
  paid: 4,
  dueIn: 12,
  ...state,
});

/**
 * `as const` keeps `mobile` and `fridge` as literal types; widened to strings, they would not fit
 * `Partial<Loan>`.
 */
const goods = {
  type: 'mobile',
  product: 'Trả góp điện máy',
  goods: 'Máy giặt 9 kg',
  picture: 'fridge',
} as const;

/** A loan in each state that its pages tell apart, beside those that others have. */
export const loanStates: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0065',
  situation: 'a loan of each kind',
  firstName: 'Quỳnh',
  middleName: 'Thị',
  lastName: 'Mai',
  phoneNumber: '0900000065',
  username: 'quynh.mai65',
  password: 'Tiro@2026',
  email: 'quynh.mai65@example.com',
  cuid: '90000065',
  accessLevel: 'public',
  secondIds: { idCard: '079192000065', dateOfBirth: '1992-08-17' },
  flags: ['us_55993_gift_payment', 'us_57001_contract_sold_filter'],
  loans: [
    loan('01', { free: { count: 2 } }),
    loan('02', { ...goods, free: { count: 1, isLost: true } }),
    loan('03', { free: { count: 1 }, paid: 12, dueIn: -20 }),
    loan('04', { ...goods, free: { count: 1, isLost: true }, dueIn: -8 }),
    loan('05', { end: 'writtenOff', dueIn: -130 }),
    loan('06', { end: 'paidOff' }),
    loan('07', { end: 'sold', dueIn: -200 }),
  ],
};
