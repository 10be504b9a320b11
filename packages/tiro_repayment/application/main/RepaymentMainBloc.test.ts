/*
 * Tests the repayment bloc through its events and state, with services replaced by mocks. Each
 * test opens a bloc that is already initializing, waits for the contracts to arrive, then adds
 * events and reads the state or the order made from it. Events that just change the choice are
 * checked straight away; those that load are waited for.
 */
import { Decimal } from 'decimal.js';
import { err, ok } from 'neverthrow';
import { UserFailure } from 'sarvo_shared_core';
import { settled } from 'sarvo_shared_core/testing';
import type { RepaymentContract } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { RepaymentFailure } from '../../domain/RepaymentFailure.ts';
import { orderOf, RepaymentMainBloc, RepaymentMainEvent } from './RepaymentMainBloc.ts';

/**
 * Due equals the whole debt unless given, so loan('1', 0) is a contract that is paid off.
 */
const loan = (contractNumber: string, debt: number, due = debt): RepaymentContract => ({
  contractType: 'cel',
  loanContract: {
    contractNumber,
    totalOutstandingDebt: new Decimal(debt),
    dueAmount: new Decimal(due),
  },
});

/**
 * The mocks are returned along with the bloc, so a test can change later replies and count calls.
 */
function open({ contracts = [loan('1', 900_000, 300_000)], wanted = undefined as string | undefined } = {}) {
  const services = {
    repository: {
      getContracts: vi.fn(async () => ok<readonly RepaymentContract[], RepaymentFailure>(contracts)),
    },
    storage: {
      // This method is among the paymentMethods below, so initialize selects it and an order needs
      // no further choice of method.
      getPreviousPaymentMethod: async () => 'momo' as const,
      getPreviousMobileBankingAppShortName: async () => undefined,
      setPreviousPaymentMethod: vi.fn(async () => {}),
      setPreviousMobileBankingAppShortName: vi.fn(async () => {}),
    },
    identity: {
      currentUser: vi.fn(async () => ok({ signOnState: 'client' as const })),
      // Without a cuid, it is the signOnState 'client' that lets this user repay.
      userCuid: async () => undefined,
    },
    paymentMethods: ['momo', 'mobileBanking'] as const,
    wanted: wanted === undefined ? undefined : loan(wanted, 0),
  };
  const bloc = new RepaymentMainBloc(
    services as unknown as ConstructorParameters<typeof RepaymentMainBloc>[0],
  );
  // The handler awaits two storage reads before it asks for the user, so a test can still swap the
  // replies of currentUser right after open() returns.
  bloc.add(RepaymentMainEvent.initialize());
  return { bloc, ...services };
}

const chosen = ({ state: { selectedContract } }: RepaymentMainBloc) =>
  selectedContract && contractNumberOf(selectedContract);

test('what is due is chosen with the method of last time; a payment needs enough money and a bank', async () => {
  const { bloc } = open();
  await vi.waitFor(() => expect(orderOf(bloc.state)?.amount.toNumber()).toBe(300_000));

  bloc.add(RepaymentMainEvent.selectAmountOption('customAmount'));
  // The custom amount is chosen but nothing has been typed, so there is no amount to order with.
  expect(orderOf(bloc.state)).toBeUndefined();
  bloc.add(RepaymentMainEvent.setAmount(new Decimal(49_999)));
  // 49,999 is one below the smallest amount accepted for this contract; the 50,000 that follows
  // just reaches it.
  expect(orderOf(bloc.state)).toBeUndefined();
  bloc.add(RepaymentMainEvent.setAmount(new Decimal(50_000)));
  expect(orderOf(bloc.state)).toMatchObject({ method: 'momo', amount: new Decimal(50_000) });

  // Who looks at what is due finds their own amount again.
  bloc.add(RepaymentMainEvent.selectAmountOption('celDueAmount'));
  expect(orderOf(bloc.state)?.amount.toNumber()).toBe(300_000);
  bloc.add(RepaymentMainEvent.selectAmountOption('customAmount'));
  expect(orderOf(bloc.state)?.amount.toNumber()).toBe(50_000);

  bloc.add(RepaymentMainEvent.setPaymentMethod('mobileBanking'));
  // No bank came with the method, and mobileBanking can't do without one.
  expect(orderOf(bloc.state)).toBeUndefined();
});

test('money that comes in changes what is due, but not what the customer has typed', async () => {
  const { bloc, repository } = open();
  await vi.waitFor(() => expect(chosen(bloc)).toBe('1'));
  bloc.add(RepaymentMainEvent.selectAmountOption('customAmount'));
  bloc.add(RepaymentMainEvent.setAmount(new Decimal(70_000)));

  // This reload brings the same contracts as before. It is the second call, as initialize made the
  // first.
  bloc.add(RepaymentMainEvent.balanceChanged());
  await vi.waitFor(() => expect(repository.getContracts).toHaveBeenCalledTimes(2));
  expect(bloc.state.selectedAmount).toEqual(new Decimal(70_000));

  // The reply holds for one call. What is due falls from 300,000 to 200,000 while the typed 70,000
  // is selected, so the new amount shows only after switching back to celDueAmount.
  repository.getContracts.mockResolvedValueOnce(ok([loan('1', 600_000, 200_000)]));
  bloc.add(RepaymentMainEvent.balanceChanged());
  await vi.waitFor(() => expect(repository.getContracts).toHaveBeenCalledTimes(3));
  expect(bloc.state.selectedAmount).toEqual(new Decimal(70_000));
  bloc.add(RepaymentMainEvent.selectAmountOption('celDueAmount'));
  expect(bloc.state.selectedAmount).toEqual(new Decimal(200_000));

  // Now celDueAmount is the selected option, so the amount follows to 100,000 without another tap.
  repository.getContracts.mockResolvedValueOnce(ok([loan('1', 500_000, 100_000)]));
  bloc.add(RepaymentMainEvent.balanceChanged());
  await vi.waitFor(() => expect(bloc.state.selectedAmount).toEqual(new Decimal(100_000)));
});

test('who comes back to the app finds their choice, and the page as it was where the debt can’t be read anew', async () => {
  const { bloc, repository } = open();
  await vi.waitFor(() => expect(chosen(bloc)).toBe('1'));
  // They have yet to type it.
  bloc.add(RepaymentMainEvent.selectAmountOption('customAmount'));
  bloc.add(RepaymentMainEvent.comeBack());
  await settled();
  // An untyped custom amount must survive the reload too, and not fall back to the amount due.
  expect(bloc.state).toMatchObject({ selectedAmountOption: 'customAmount', selectedAmount: undefined });

  const failure = err(RepaymentFailure.unexpected());
  // Stays in force for later calls as well, so the balanceChanged further down fails too.
  repository.getContracts.mockResolvedValue(failure as never);
  bloc.add(RepaymentMainEvent.comeBack());
  await settled();
  // The three calls are initialize and two comebacks. The last one failed, but quietly, as a
  // contract was already selected.
  expect([repository.getContracts.mock.calls.length, bloc.state.isError]).toEqual([3, false]);
  bloc.add(RepaymentMainEvent.balanceChanged());
  await vi.waitFor(() => expect(bloc.state.isError).toBe(true));
});

test('what was typed for one contract is not paid for another', async () => {
  const other = loan('2', 500_000, 90_000);
  const { bloc } = open({ contracts: [loan('1', 900_000, 300_000), other] });
  await vi.waitFor(() => expect(chosen(bloc)).toBe('1'));
  bloc.add(RepaymentMainEvent.selectAmountOption('customAmount'));
  bloc.add(RepaymentMainEvent.setAmount(new Decimal(70_000)));
  bloc.add(RepaymentMainEvent.updateContract(other));
  // Another contract drops the typed 70,000 and goes back to the preselected option, here the
  // 90,000 due.
  expect(orderOf(bloc.state)).toMatchObject({ contract: other, amount: new Decimal(90_000) });
});

test('a contract that is paid off gives way to the next one, or to none', async () => {
  const [paid, owed] = [loan('1', 0), loan('2', 80_000)];
  const { bloc, repository } = open({ contracts: [paid, owed], wanted: '1' });
  // The wanted contract '1' is in the reply but has no debt left. It is not swapped silently for
  // '2'; that one is merely offered as next.
  await vi.waitFor(() => expect(bloc.state.contractGone).toEqual({ next: owed }));
  bloc.add(RepaymentMainEvent.updateContract(owed));
  expect(bloc.state).toMatchObject({ selectedContract: owed, contractGone: undefined });

  // An empty list after a contract was selected counts as that contract being gone, not as having
  // no loan.
  repository.getContracts.mockResolvedValueOnce(ok([]));
  bloc.add(RepaymentMainEvent.balanceChanged());
  await vi.waitFor(() => expect(bloc.state.contractGone).toEqual({ next: undefined }));
});

test('who owes nothing is told so; who could not be asked about can try again', async () => {
  const free = open({ contracts: [loan('1', 0)] });
  await vi.waitFor(() => expect(free.bloc.state.isShowNoLoan).toBe(true));

  const { bloc, identity } = open();
  // Fails once, so the retry below gets the usual user.
  identity.currentUser.mockResolvedValueOnce(err(UserFailure.unexpected()) as never);
  await vi.waitFor(() => expect(bloc.state.isError).toBe(true));
  // A failed request says nothing about debts and must not look like having none.
  expect(bloc.state.isShowNoLoan).toBe(false);
  bloc.add(RepaymentMainEvent.fetchContracts());
  await vi.waitFor(() => expect(chosen(bloc)).toBe('1'));
});
