import { integer } from '../Field.ts';
import type { Step } from '../Journey.ts';

const monthlyIncome = integer();

/** Some markets ask for an income before they offer anything. */
export const income: Step = {
  id: 'income',
  isNeeded: ({ customer }) => customer.application?.asksEverything === true,
  element: { '@name': 'incomeForm', id: 'income', monthlyIncome },
  check: ({ get }) =>
    (get(monthlyIncome) ?? 0) < 1_000_000
      ? [[monthlyIncome, 'Vui lòng nhập thu nhập cả tháng', 'Please enter the income of a month']]
      : [],
};
