/*
 * Runs the payment screen with the gateway and the amount dialog replaced, while the order
 * handling and the question about a changed debt stay real. Each test sets the gateway's result
 * beforehand, taps its way through the screen, and then checks which order reached `pay` and how
 * often.
 */
import { screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import { err, ok } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { BegunStoreToken } from 'sarvo_shared';
import type { MayOpen } from 'sarvo_shared/once';
import { testBegunStore } from 'sarvo_shared/testing';
import { Failure } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { ProductChanges, ProductChangesToken } from 'tiro_domain';
import { beforeAll, expect, test, vi } from 'vitest';
import type { GatewayOrder } from './GatewayOrder.ts';
import { PaymentModeScreen } from './PaymentModeScreen.tsx';

/**
 * Hoisted because vi.mock is moved above the imports, and `pay` has to exist when its factory uses
 * it.
 */
const pay = vi.hoisted(() => vi.fn());
vi.mock('./payByGateway.ts', () => ({
  async payByGateway({ mayOpen }: { mayOpen: MayOpen }, order: GatewayOrder) {
    // Asks for leave to open first, as part of the order handling, then passes on the order alone,
    // so that tests can compare it without the core or the mark.
    await mayOpen();
    return pay(order);
  },
}));
// Whoever edits the amount in these tests types 700, whatever was due.
vi.mock('./askForAmount.tsx', () => ({ askForAmount: async () => new Decimal(700) }));

beforeAll(() => Messages.setLocale('en_IN'));

const services = {
  register(locator: ServiceLocator) {
    locator.registerSingleton(BegunStoreToken, testBegunStore());
    locator.registerSingleton(ProductChangesToken, new ProductChanges());
  },
};

test('who types another amount than what is due pays that, and reads so', async () => {
  pay.mockResolvedValue(ok('T1'));
  const due = { amount: new Decimal(1500), contractIds: ['65'], currency: 'INR', loanType: 'Pellor card' };
  const navigator = await openScreen(<PaymentModeScreen {...due} isAmountEditable />, services);
  // Stubbed so that the result screen does not open; the arguments it would get are checked below.
  const show = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__showPencilButtonKey__'));
  await tap(screen.getByTestId('__payNowButtonKey__'));
  await vi.waitFor(() => expect(show).toHaveBeenCalled());
  expect(pay).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ amount: new Decimal(700), contractIds: ['65'], currency: 'INR' }),
  );
  expect(show.mock.lastCall?.[1]).toMatchObject({ arguments: { amount: new Decimal(700), isSuccess: true } });
});

test('where somebody has paid meanwhile, the customer reads so and decides before the gateway opens', async () => {
  // The reset also clears the calls of earlier tests, which toHaveBeenCalledOnce would otherwise
  // count.
  pay.mockReset().mockResolvedValue(ok('T1'));
  const order = { amount: new Decimal(1500), contractIds: ['64'], currency: 'INR', loanType: 'Lumar loan' };
  // The customer saw 19,750.40, but reading again gives 6,250. The difference brings up the
  // question, which names both sums.
  const debt = { seen: new Decimal(19_750.4), read: async () => new Decimal(6250) };
  await openScreen(<PaymentModeScreen {...order} isAmountEditable={false} debt={debt} />, services);
  await tap(screen.getByTestId('__payNowButtonKey__'));
  await screen.findByText(/₹19,750\.40.*₹6,250/);
  expect(pay).not.toHaveBeenCalled();
  await tap(screen.getByRole('button', { name: 'Pay ₹1,500 anyway' }));
  await vi.waitFor(() => expect(pay).toHaveBeenCalledOnce());
});

test('who changes the amount after they have read of another debt pays without a second question', async () => {
  pay.mockReset().mockResolvedValue(ok('T1'));
  const order = { amount: new Decimal(1500), contractIds: ['63'], currency: 'INR', loanType: 'Pellor card' };
  const debt = { seen: new Decimal(19_750.4), read: async () => new Decimal(6250) };
  await openScreen(<PaymentModeScreen {...order} isAmountEditable debt={debt} />, services);
  await tap(screen.getByTestId('__payNowButtonKey__'));
  await tap(await screen.findByRole('button', { name: 'Edit amount' }));
  await tap(await screen.findByTestId('__payNowButtonKey__'));
  // The debt still reads 6,250 against 19,750.40, yet the order goes out with no further button
  // tapped.
  await vi.waitFor(() => expect(pay).toHaveBeenCalledOnce());
  expect(pay.mock.lastCall?.[0]).toMatchObject({ amount: new Decimal(700) });
});

test('who may have paid before reads how much that was, to the paisa', async () => {
  // An unanswered payment may have gone through, so the next tap has to ask before anything is
  // paid again.
  pay.mockReset().mockResolvedValue(err(Failure('unanswered')));
  const order = { amount: new Decimal(1500.48), contractIds: ['62'], currency: 'INR', loanType: 'Emi loan' };
  await openScreen(<PaymentModeScreen {...order} isAmountEditable={false} />, services);
  await tap(screen.getByTestId('__payNowButtonKey__'));
  await tap(await screen.findByRole('button', { name: 'Got it' }));
  await tap(await screen.findByTestId('__payNowButtonKey__'));
  await screen.findByText(/Payment: ₹1,500\.48/);
  // Still one call: the second tap brought up the question and sent nothing.
  expect(pay).toHaveBeenCalledOnce();
});
