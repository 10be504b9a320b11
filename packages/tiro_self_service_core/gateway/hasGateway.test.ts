/*
 * Checks that both descriptions of an overdue account, as a financial card and as a product card,
 * offer customer service where there is no gateway.
 */
import { expect, test, vi } from 'vitest';
import { describeFinancialCard, describeProductCard } from '../cards/productFacts.ts';
import { testAccount } from '../testing/testCards.ts';

// Vitest hoists this above the imports. It has to be so, because hasGateway is worked out once, as
// its module loads. The rest of tiro_config stays real.
vi.mock('tiro_config', async (original) => ({ ...(await original<object>()), hasSdk: () => false }));

test.each(['emi', 'lumar'] as const)(
  'where nobody can pay at the gateway, who owes something on %s is led to customer service',
  (product) => {
    const card = testAccount(product, { isOverdue: true });
    const context = { isOn: () => false, now: 0 };
    const next = [describeFinancialCard(card, context)?.footer, describeProductCard(card, context).button];
    expect(next).toEqual(['contactUs', 'contactUs']);
  },
);
