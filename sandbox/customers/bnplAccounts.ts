import { accountsIn, manyPurchases } from './accountStates.ts';
import type { Purchase } from './Contract.ts';
import type { Customer } from './Customer.ts';

/** With a plan in each state. */
const purchases: readonly Purchase[] = [
  { daysAgo: 1, amount: 185_000, title: 'Ăn uống', merchant: 'Quán Sen Vàng', status: 'adjusted' },
  { daysAgo: 4, amount: 640_000, title: 'Thời trang', merchant: 'Cửa hàng Lụa Việt', status: 'cancelled' },
  {
    daysAgo: 12,
    amount: 2_400_000,
    title: 'Thời trang',
    merchant: 'Giày Bến Thuyền',
    plan: { term: 3, paid: 0 },
  },
  {
    daysAgo: 40,
    amount: 3_600_000,
    title: 'Gia dụng',
    merchant: 'Gia dụng Nhà Mình',
    plan: { term: 6, paid: 1 },
  },
  {
    daysAgo: 45,
    amount: 1_500_000,
    title: 'Sách',
    merchant: 'Nhà sách Phương Nam',
    plan: { term: 3, paid: 1, end: 'pendingEarlyRepaid' },
  },
  {
    daysAgo: 80,
    amount: 900_000,
    title: 'Đồ chơi',
    merchant: 'Đồ chơi Tuổi Thơ',
    plan: { term: 3, paid: 0, end: 'cancelled' },
  },
  {
    daysAgo: 130,
    amount: 1_800_000,
    title: 'Điện máy',
    merchant: 'Điện máy Nam Sông',
    plan: { term: 3, paid: 3 },
  },
];

/** An account in each state that its page tells apart. */
export const bnplAccounts: Customer = {
  id: '3f1c6a52-7c1e-4b1d-9a61-0d5a0c1e0043',
  situation: 'a buy-now-pay-later account of each kind',
  firstName: 'My',
  middleName: 'Hà',
  lastName: 'Đặng',
  phoneNumber: '0900000043',
  username: 'my.dang43',
  password: 'Tiro@2026',
  email: 'my.dang43@example.com',
  cuid: '90000043',
  accessLevel: 'public',
  secondIds: { idCard: '079193000043', dateOfBirth: '1993-11-02' },
  accounts: accountsIn(
    {
      '01': {},
      '02': { purchases: manyPurchases, limit: 80_000_000 },
      '03': { purchases: [] },
      '04': { dueIn: -6 },
      '05': { block: 'COLLECTION' },
      '06': { end: 'closing' },
      '07': { end: 'closing', purchases: [] },
      '08': { end: 'paidOff' },
      '09': { end: 'closed', purchases: purchases.slice(-1) },
    },
    (end) => ({ kind: 'bnpl', accountNumber: `91000221043${end}`, purchases }),
  ),
};
