import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { ok } from 'neverthrow';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import { testBegunStore } from 'sarvo_shared/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { beforeAll, expect, test, vi } from 'vitest';
import type { GatewayOrder } from './GatewayOrder.ts';
import { PaymentModeScreen } from './PaymentModeScreen.tsx';

const pay = vi.hoisted(() => vi.fn());
vi.mock('./payByGateway.ts', () => ({ payByGateway: (_: unknown, order: GatewayOrder) => pay(order) }));
vi.mock('./askForAmount.tsx', () => ({ askForAmount: async () => new Decimal(700) }));

beforeAll(() => Messages.setLocale('en_IN'));

test('who types another amount than what is due pays that, and reads so', async () => {
  pay.mockResolvedValue(ok('T1'));
  const due = { amount: new Decimal(1500), contractIds: ['65'], currency: 'INR', loanType: 'Pellor card' };
  const navigator = await openScreen(<PaymentModeScreen {...due} isAmountEditable />, {
    register(locator) {
      locator.registerSingleton(BegunStoreToken, testBegunStore());
      locator.registerSingleton(ProductChangesToken, new ProductChanges());
    },
  });
  const show = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__showPencilButtonKey__'));
  await tap(screen.getByTestId('__payNowButtonKey__'));
  await vi.waitFor(() => expect(show).toHaveBeenCalled());
  expect(pay).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ amount: new Decimal(700), contractIds: ['65'], currency: 'INR' }),
  );
  expect(show.mock.lastCall?.[1]).toMatchObject({ arguments: { amount: new Decimal(700), isSuccess: true } });
});
