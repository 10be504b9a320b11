import type { CreditAccount, Purchase } from './Contract.ts';

const shops = [
  { title: 'Siêu thị', merchant: 'Siêu thị Bến Xanh' },
  { title: 'Ăn uống', merchant: 'Quán Sen Vàng' },
  { title: 'Đi lại', merchant: 'Xe buýt nhanh Sao Mai' },
  { title: 'Sách', merchant: 'Nhà sách Phương Nam' },
];
const anyShop = { title: 'Mua sắm', merchant: 'Cửa hàng Góc Phố' };

export const fewPurchases: readonly Purchase[] = [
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
export const manyPurchases: readonly Purchase[] = Array.from({ length: 500 }, (_, index) => ({
  ...(shops[index % shops.length] ?? anyShop),
  daysAgo: index < 25 ? 1 : 2 + Math.floor((index - 25) / 3),
  amount: 20_000 + (index % 17) * 9000,
  ...(index >= 25 && index % 20 === 0 && { plan: { term: 3, paid: index < 200 ? 1 : 3 } }),
}));

/** By the end of their account number. */
type States = Readonly<Record<string, Partial<CreditAccount>>>;

/** An account in each of these states; what is left out is that of an account in use. */
export const accountsIn = (
  states: States,
  common: (end: string) => Pick<CreditAccount, 'kind' | 'accountNumber' | 'card'>,
): readonly CreditAccount[] =>
  Object.entries(states).map(([end, state]) =>
    // Each with purchases of its own: customers change how they pay for them.
    structuredClone({
      limit: 30_000_000,
      interest: 2.9,
      dueIn: 11,
      purchases: fewPurchases,
      ...common(end),
      ...state,
    }),
  );
