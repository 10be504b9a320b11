/*
 * Renders a whole second-generation card to check that graph, alert and due rows all use the
 * contract's currency.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { testAccount } from '../../testing/testCards.ts';
import { overdueAlert } from '../CardLook.ts';
import { ProductCard } from './ProductCard.tsx';

test('a card names all amounts in the currency of its contract', async () => {
  // One amount goes into all three places, so three matches are expected.
  const amount = new Decimal(4990);
  const { product, contract } = testAccount('emi', { dueAmount: amount });
  const contractInfo = { ...contract.contractInfo, currency: 'INR' };
  const look = {
    limit: { label: 'availableBalance', free: amount, share: 1 },
    alert: overdueAlert(amount),
    hasDue: true,
  } as const;
  await openScreen(<ProductCard card={{ product, contract: { ...contract, contractInfo } }} look={look} />);
  // The pattern takes a comma or a point as the thousands separator, so it doesn't depend on the
  // number format.
  const amounts = screen.getAllByText(/4[.,]990/).map(({ textContent }) => textContent);
  expect(amounts).toHaveLength(3);
  expect(amounts.filter((it) => !it?.includes('₹'))).toEqual([]);
});
