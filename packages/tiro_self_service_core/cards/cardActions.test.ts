/*
 * Tests what a tap on a card or its button leads to: which screen opens, with which arguments, and
 * which tracking events go out. Each test builds its own small app with open(), acts through
 * openProduct or runCardAction, and compares what was noted. Navigation is replaced by a recorder,
 * so no real screen is drawn.
 */
import { Decimal } from 'decimal.js';
import { SarvoCore, ServiceLocator } from 'sarvo_core';
import { GlobalTrackingProperties, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { LoansApi } from 'selfcareapi/loans';
import type { ContractInfo } from 'tiro_domain';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import type { PaymentGateWayRouteArguments } from '../domain/screens.ts';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { testAccount, testLoan } from '../testing/testCards.ts';
import { openProduct } from './openProduct.ts';
import { runCardAction } from './runCardAction.ts';

/** An app that notes which events are sent and which screen is opened with what. */
function open(...flags: readonly string[]) {
  const di = new ServiceLocator();
  const sent = recordTracking(di);
  // Sorted, so that the expectations do not depend on the order in which the events are sent.
  const told = () => sent.map(({ properties }) => `${properties.category} ${properties.label1}`).sort();
  // Only the flags passed to open() are on; any other reads as off.
  di.registerSingleton(IFeatureFlagRepository, {
    isEnabledCached: (flag: string) => flags.includes(flag),
  } as Partial<IFeatureFlagRepository> as IFeatureFlagRepository);
  di.registerSingleton(GlobalTrackingProperties, {});
  const core = new SarvoCore(di, []);
  const opened: unknown[] = [];
  // Keeps the screen's name and arguments as a pair, in the order of the calls.
  const push = (type: { screen: string }, options: { arguments: unknown }) =>
    void opened.push([type.screen, options.arguments]);
  vi.spyOn(core.navigator, 'pushTyped').mockImplementation(push as never);
  return { core, told, opened };
}

/**
 * The contract number that testLoan and testAccount carry unless a test changes it.
 */
const number = '3402210031';

// Each row holds the expected screen, the card, the card generation and the second event. The
// mobile loan stands here twice, as its screen depends on the generation.
test.each<[string, FinancialCardState, 'first' | 'second', string]>([
  ['CashDetailScreen', testLoan('cash'), 'first', 'hp_financial_tile dashboard'],
  ['CelOverviewScreen', testLoan('mobile'), 'second', 'hp_financial_tile dashboard'],
  ['PosLoanDetailScreenNew', testLoan('mobile'), 'first', 'hp_financial_tile dashboard'],
  ['CreditCardDetailScreen', testAccount('creditCard'), 'first', 'hp_financial_tile dashboard'],
  ['BnplDetailScreen', testAccount('bnpl'), 'second', 'hp_financial_tile dashboard'],
  ['PellorDetailScreenOld', testAccount('emi'), 'first', 'user_action_dashboard pellor_card_overview'],
])('%s opens with a tap on the card', async (screen, card, generation, event) => {
  const { core, told, opened } = open();
  openProduct(core, card, generation);
  expect(opened).toEqual([[screen, expect.objectContaining({ contractNumber: number })]]);
  const banner = expect.stringMatching(/^home_dashboard installments_overview_banner_/);
  // Polled, as the events may arrive after openProduct has returned. The banner event comes first
  // only because 'home' sorts before 'hp' and 'user'.
  await expect.poll(told).toEqual([banner, event]);
});

test('a payment begins with the contract that the card is about', () => {
  // With this flag on, repaying opens the method selection with the contract already selected.
  const { core, opened } = open('us_34025_new_repayment');
  runCardAction(core, testLoan('mobile', { commodityDescription: 'Tủ lạnh' }), 'repay', 'first');
  runCardAction(core, testAccount('bnpl', { accountStatus: 'pendingClose' }), 'repay', 'first');
  // The loan travels as loanContract under type cel, the account as relContract under type rel.
  // The product name is the loan's commodity description, and the account's status is its
  // accountStatus, not its contract status.
  const loanContract = { contractNumber: number, loanType: 'mobile', productName: 'Tủ lạnh' };
  const relContract = { accountNumber: number, contractType: 'bnpl', contractStatus: 'pendingClose' };
  // Matches by part, so the screen may get more arguments than those listed.
  expect(opened).toMatchObject([
    ['RepaymentMethodSelectionScreen', { selectedContract: { contractType: 'cel', loanContract } }],
    ['RepaymentMethodSelectionScreen', { selectedContract: { contractType: 'rel', relContract } }],
  ]);
});

test.each([testAccount('emi'), testAccount('vastro'), testLoan('cash')])(
  'without a number nobody pays for another account: $product',
  (card) => {
    const { core, opened } = open();
    // Everything but the number stays as it was, so nothing else can explain why no screen opens.
    const contractInfo: ContractInfo = { ...card.contract.contractInfo, contractNumber: 'PENDING-7' };
    const unnumbered = { ...card, contract: { ...card.contract, contractInfo } } as FinancialCardState;
    runCardAction(core, unnumbered, 'repay', 'first');
    expect(opened).toEqual([]);
    // The same card with its number does open a screen, which shows that the empty result before
    // came from the number.
    runCardAction(core, card, 'repay', 'first');
    expect(opened).toHaveLength(1);
  },
);

test('what is due for a loan can be read anew before its gateway opens', async () => {
  const { core, opened } = open();
  // The reply says that nothing is due any more, unlike the 50 on the card, so that the two values
  // can be told apart.
  const reply = { status: 200, read: () => ({ nextInstallment: new Decimal(0) }) };
  const api = { v2LoansContractNumberCardOverviewDetailGet: async () => reply };
  core.di.registerSingleton(LoansApi, api as never);
  core.di.registerSingleton(Logger, recordingLogger());
  runCardAction(core, testLoan('cash'), 'repay', 'first');
  const [[, { debt }]] = opened as [[string, PaymentGateWayRouteArguments]];
  // Seen is the amount from the card at the time of the tap; read() asks the api again and gives
  // 0.
  expect([debt?.seen, await debt?.read()]).toEqual([new Decimal(50), new Decimal(0)]);
});

test('a blocked card is unblocked among the cards', async () => {
  const { core, told, opened } = open();
  // The pcid in the card data is passed on to the management screen together with the contract
  // number.
  runCardAction(core, testAccount('creditCard', { creditCardData: { pcid: '77' } }), 'unblockCard', 'first');
  expect(opened).toEqual([
    ['CardsManagementScreen', { pcid: '77', contractNumber: number, fromCardDetail: true }],
  ]);
  await expect.poll(told).toEqual(['hp_financial_tile unblock_card']);
});
