import type { CreditAccount, Purchase } from './Contract.ts';
import type { Customer } from './Customer.ts';

const shops = [
  { title: 'Siêu thị', merchant: 'Siêu thị Bến Xanh' },
  { title: 'Ăn uống', merchant: 'Quán Sen Vàng' },
  { title: 'Đi lại', merchant: 'Xe buýt nhanh Sao Mai' },
  { title: 'Sách', merchant: 'Nhà sách Phương Nam' },
];
const anyShop = { title: 'Mua sắm', merchant: 'Cửa hàng Góc Phố' };

const purchases: readonly Purchase[] = [
  { daysAgo: 0, amount: 74_000, title: 'Ăn uống', merchant: 'Cà phê Góc Phố' },
  { daysAgo: 5, amount: 1_260_000, title: 'Siêu thị', merchant: 'Siêu thị Bến Xanh' },
  { daysAgo: 9, amount: 4_300_000, title: 'Nội thất', merchant: 'Nội thất Gỗ Xanh' },
  {
    daysAgo: 70,
    amount: 9_000_000,
    title: 'Điện máy',
    merchant: 'Điện máy Nam Sông',
    plan: { term: 6, paid: 2 },
  },
];

/** The first 25 are pending, and every twentieth is paid in instalments. */
const many: readonly Purchase[] = Array.from({ length: 500 }, (_, index) => ({
  ...(shops[index % shops.length] ?? anyShop),
  daysAgo: index < 25 ? 1 : 2 + Math.floor((index - 25) / 3),
  amount: 20_000 + (index % 17) * 9000,
  ...(index >= 25 && index % 20 === 0 && { plan: { term: 3, paid: index < 200 ? 1 : 3 } }),
}));

type State = Partial<CreditAccount> & Pick<CreditAccount, 'purchases'>;

/** By the end of their account number. */
const states: Readonly<Record<string, State>> = {
  '01': { purchases },
  '02': { purchases: many, limit: 80_000_000 },
  '03': { purchases: [] },
  '04': { purchases, dueIn: -6 },
  '05': { purchases, dueIn: -40, block: 'COLLECTION' },
  '06': { purchases, block: 'CUSTOMER' },
  '07': { purchases, block: 'BANK' },
  '08': { purchases, block: 'LOST' },
  '09': { purchases, paid: 20_000_000 },
  '10': { purchases, end: 'closing' },
  '11': { purchases, end: 'paidOff' },
  '12': { purchases, end: 'closed', paid: 14_634_000 },
};

/** An account in each state that its page tells apart. */
export const cardAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0041',
  situation: 'an account of each kind that a credit card can have',
  firstName: 'Ngân',
  middleName: 'Kim',
  lastName: 'Đặng',
  phoneNumber: '0900000041',
  username: 'ngan.dang41',
  password: 'Tiro@2026',
  email: 'ngan.dang41@example.com',
  cuid: '90000041',
  accessLevel: 'public',
  secondIds: { idCard: '079190000041', dateOfBirth: '1990-05-17' },
  accounts: Object.entries(states).map(([end, state]) => ({
    kind: 'creditCard',
    accountNumber: `61000221041${end}`,
    limit: 30_000_000,
    interest: 2.9,
    dueIn: 11,
    card: { lastDigits: `41${end}` },
    ...state,
  })),
};
