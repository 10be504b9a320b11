// @vitest-environment happy-dom
import { Decimal } from 'decimal.js';
import { SarvoCore } from 'sarvo_core';
import { parseJson } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import type { RepaymentContract } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { readDebt } from '../../infrastructure/readDebt.ts';
import { askToPayAnyway, tellNewDebt } from './debtDialogs.ts';

/**
 * A loan as the back-end's JSON has it.
 */
const owed = (contractNumber: string, debt: number) => ({
  contractNumber,
  dueAmount: debt,
  totalOutstandingDebt: debt,
});

/**
 * What a stack entry needs and no more: these pages matter for their position and draw nothing.
 */
const look = { kind: 'page', isFullscreenDialog: false, transition: 'instant', draw: () => null } as const;

/**
 * The same loan as the customer has seen it, with Decimal amounts.
 */
const loan = (contractNumber: string, debt: Decimal): RepaymentContract => ({
  contractType: 'cel',
  loanContract: { contractNumber, dueAmount: debt, totalOutstandingDebt: debt },
});

// Loan 1 still stands at 300,000, so no question comes and the payment goes on. Loans 2 and 3 have
// fallen to 80,000: undefined is a dialog closed without an answer, which doesn't pay, and false
// is the button to pay anyway.
test.each([
  ['1', 300_000, 'nothing', true],
  ['2', 300_000, undefined, false],
  ['3', 300_000, false, true],
])(
  'loan %s, of which %d were to be paid, is paid when the customer answers: %s',
  async (number, amount, answer, isPaid) => {
    // Loan 9 stands first, so taking the first entry instead of the matching one would make the
    // test fail.
    const loanContracts = [owed('9', 10), owed('1', 300_000), owed('2', 80_000), owed('3', 80_000)];
    const { di } = testServices(() => ({ body: parseJson(JSON.stringify({ loanContracts })) }));
    const core = new SarvoCore(di, []);
    const { stack } = core.navigator;
    const summary = stack.push({ ...look, name: 'summary' });
    const ask = vi.spyOn(core.navigator, 'showDialog').mockResolvedValue(answer);
    const debt = new Decimal(amount);
    const contract = loan(number, debt);
    const current = await readDebt(di, contract);
    const order = { contract, amount: debt, method: 'momo' } as const;
    // A link has opened a page above.
    const offer = stack.push({ ...look, name: 'offer' });
    // Not awaited yet: for loans 2 and 3 it can't settle while the offer lies above the summary.
    const asking = current && askToPayAnyway(core, summary, order, current, true);
    // Lets pending promises run, so that a question asked too early is caught by the next check.
    await new Promise((resolve) => setTimeout(resolve));
    expect(ask).not.toHaveBeenCalled();
    stack.pop(offer);
    expect(await asking).toBe(isPaid);
    // Where nothing has changed, nobody is asked.
    expect(ask).toHaveBeenCalledTimes(answer === 'nothing' ? 0 : 1);
  },
);

test('a change of the debt is told once, and one like it again when it comes later', async () => {
  const core = new SarvoCore(testServices(() => ({})).di, []);
  const page = core.navigator.stack.push({ ...look, name: 'page' });
  // Resolves to true, as when the notice is read; just then is the news remembered.
  const tell = vi.spyOn(core.navigator, 'showDialog').mockResolvedValue(true);
  const [before, now] = [new Decimal(300_000), new Decimal(80_000)];
  // Kept in a variable because what was told is remembered by this very object, not by its
  // contract number.
  const seen = loan('4', before);
  await tellNewDebt(core, page, seen, loan('4', now));
  await tellNewDebt(core, page, seen, loan('4', now));
  expect(tell).toHaveBeenCalledTimes(1);
  // A new object with the same numbers has nothing remembered for it, so the notice comes again.
  await tellNewDebt(core, page, loan('4', before), loan('4', now));
  expect(tell).toHaveBeenCalledTimes(2);
});
