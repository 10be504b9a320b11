// @vitest-environment node
import { err, ok } from 'neverthrow';
import { type Workflow, WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { stepWith, testJourney } from 'tiro_loan_shared/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  ProductDetail,
  ProductOfferDetailCash,
  ProductOfferDetailCredit,
  Terms,
} from '../domain/offers/ProductOffer.ts';
import { VasProduct } from '../domain/offers/VasProduct.ts';
import { ProductOfferDetailCubit } from './ProductOfferDetailCubit.ts';

beforeEach(() => void vi.useFakeTimers());

/** What becomes of a call. All but the unsent ones reach the lender, who keeps what they say. */
type Fate = 'answered' | 'late' | 'lost' | 'unreadable' | 'unsent' | 'refused' | 'failed';

/** Amounts are in millions. */
class Lender {
  /**
   * Keyed by element id and property, with values as strings, as a call sends them. A confirmation
   * sets offer.isContinue here, and it stays until a later call sends another value for it.
   */
  readonly #has = new Map([
    ['offer.amount', '20'],
    ['offer.terms', '12'],
    ['insurance.isSelected', 'false'],
  ]);
  /**
   * Used up from the front, one for each call; once it is empty, calls are answered.
   */
  readonly fates: Fate[];
  readonly signed: object[] = [];
  calls = 0;

  constructor(fates: readonly Fate[]) {
    this.fates = [...fates];
  }

  /**
   * The order of the checks makes the fates differ: an unsent call returns before its values are
   * kept, a lost or refused one after that but before anything is signed. The others sign first,
   * so even a late or unreadable reply can belong to an offer that is signed by then.
   */
  readonly continueWorkflow: Workflow['continueWorkflow'] = async ({ values }) => {
    this.calls++;
    const fate = this.fates.shift() ?? 'answered';
    if (fate === 'unsent') return err(WorkflowFailure.networkIssue());
    for (const { id, property, value = '' } of values) this.#has.set(`${id}.${property}`, value);
    if (fate === 'lost') return err(WorkflowFailure.networkIssue());
    if (fate === 'refused') return err(WorkflowFailure.validationsError({}));
    if (this.#has.get('offer.isContinue') === 'true') this.signed.push(this.offer);
    // Written before the wait of a late reply, so that reply tells the offer as it was when the
    // call came, whatever has been chosen since.
    const step = stepWith(this.write(fate === 'failed' ? 'processFailed' : undefined));
    if (fate === 'unreadable') return ok({ ...step, dynamicForm: '{' });
    if (fate === 'late') await new Promise((resolve) => setTimeout(resolve, 5000));
    return ok(step);
  };

  /** By the same customer, in another tab. */
  changeElsewhere(amount: string): void {
    this.#has.set('offer.amount', amount);
  }

  isExpired = false;
  isCard = false;
  /** What the loan costs besides what was chosen. */
  readonly prices = { instalment: 0, interest: 20, insurance: 5 };

  /**
   * For 20 and 12 without insurance the instalment is 20 * 100 + 12 = 2012, with insurance 2062,
   * and for 30 without it 3012. The choices of these tests thus show in the figure, and one from
   * the wrong reply would be noticed.
   */
  get offer() {
    const [amount = 0, terms = 1] = ['amount', 'terms'].map((name) => Number(this.#has.get(`offer.${name}`)));
    const isInsured = this.#has.get('insurance.isSelected') === 'true';
    return {
      amount,
      terms,
      isInsured,
      instalment: amount * 100 + terms + (isInsured ? 50 : 0) + this.prices.instalment,
    };
  }

  /**
   * Takes isInsured and instalment out, as the form has them elsewhere: as isSelected of the
   * service and as totalMontlyInstallment. The price of the insurance goes into the service alone
   * and doesn't change the instalment.
   */
  write(processError?: string): object {
    const { isInsured, instalment, ...offer } = this.offer;
    const { interest, insurance } = this.prices;
    const service = { '@name': 'vasProduct', id: 'insurance', type: 'ppi', isSelected: isInsured };
    const vasProducts = [{ ...service, amount: insurance }];
    const details = [{ '@name': 'productDetail', type: 'annualInterestRate', value: interest.toFixed(2) }];
    const bounds = { minAmount: 10, maxAmount: 50, totalMontlyInstallment: instalment };
    return {
      '@name': this.isCard ? 'productOfferDetailCredit' : 'productOfferDetailCash',
      id: 'offer',
      ...offer,
      ...bounds,
      vasProducts,
      details,
      processError,
      expiredOffer: this.isExpired,
    };
  }
}

function open(fates: readonly Fate[] = [], isCard = false) {
  const lender = new Lender(fates);
  lender.isCard = isCard;
  const types = [ProductOfferDetailCash, ProductOfferDetailCredit, ProductDetail, Terms, VasProduct];
  const journey = testJourney({ types, child: lender.write(), workflow: lender });
  const { forms } = journey;
  const offer = new ProductOfferDetailCubit(journey, 'offer');
  offer.start();
  const set = (elementId: string, propertyName: string) => (value: unknown) =>
    offer.choose([{ elementId, propertyName, value }]);
  // Read from the form and not from the cubit's state, under the names that `signed` uses, so the
  // two can be compared as they are.
  const onScreen = () => {
    const { amount, terms, totalMontlyInstallment } = forms.formElementMap.get(
      'offer',
    ) as ProductOfferDetailCash;
    const { isSelected } = forms.formElementMap.get('insurance') as VasProduct;
    return { amount, terms, isInsured: isSelected, instalment: totalMontlyInstallment };
  };
  const customer = {
    amount: set('offer', 'amount'),
    terms: set('offer', 'terms'),
    insure: set('insurance', 'isSelected'),
    wait: (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000),
    retry: () => void offer.retry(),
    goBack: () => offer.revert(),
  };
  return { lender, forms, offer, customer, onScreen };
}
type Customer = ReturnType<typeof open>['customer'];
/**
 * One tuple for each method of the customer, its name followed by its arguments, such as ['wait',
 * 2] or ['goBack'].
 */
type Action = { [K in keyof Customer]: readonly [K, ...Parameters<Customer[K]>] }[keyof Customer];

// The last column is the amount on screen at the end. Where a lost call is given up or a change to
// 30 is refused, the lender holds 30 while the screen is back at 20, so the choices must be sent
// again before the signature, or 30 would be signed. Calls beyond the listed fates are answered.
test.each<readonly [situation: string, fates: readonly Fate[], actions: readonly Action[], amount: number]>([
  ['nothing was changed', [], [], 20],
  [
    'all was changed at once',
    [],
    [
      ['amount', 30],
      ['terms', 6],
      ['insure', true],
      ['wait', 2],
    ],
    30,
  ],
  [
    'a change was taken back before it was sent',
    [],
    [
      ['amount', 30],
      ['wait', 1],
      ['amount', 20],
    ],
    20,
  ],
  [
    'a known offer came back on screen',
    [],
    [
      ['amount', 30],
      ['wait', 2],
      ['amount', 20],
    ],
    20,
  ],
  [
    'the reply comes after the next change',
    ['late'],
    [
      ['amount', 30],
      ['wait', 2],
      ['amount', 40],
      ['wait', 9],
    ],
    40,
  ],
  [
    'the reply comes after the change was taken back',
    ['late'],
    [
      ['amount', 30],
      ['wait', 2],
      ['amount', 20],
    ],
    20,
  ],
  [
    'the reply comes after a return to the offer before',
    ['answered', 'late'],
    [
      ['amount', 30],
      ['wait', 2],
      ['amount', 40],
      ['wait', 2],
      ['amount', 20],
      ['wait', 9],
      ['amount', 30],
      ['wait', 1],
    ],
    30,
  ],
  [
    'a reply got lost, and the customer did without it',
    ['lost'],
    [['amount', 30], ['wait', 2], ['goBack']],
    20,
  ],
  [
    'a reply got lost, and the customer tried again',
    ['lost'],
    [['amount', 30], ['wait', 2], ['retry'], ['wait', 1]],
    30,
  ],
  [
    'a reply can’t be read',
    ['unreadable'],
    [
      ['amount', 21],
      ['wait', 2],
    ],
    20,
  ],
  ['a call never arrived', ['unsent'], [['insure', true], ['wait', 2], ['retry'], ['wait', 1]], 20],
  [
    'a change was refused',
    ['refused'],
    [
      ['amount', 30],
      ['wait', 2],
    ],
    20,
  ],
  [
    'the lender could not calculate a change',
    ['failed'],
    [
      ['amount', 30],
      ['wait', 2],
    ],
    20,
  ],
  [
    'a change was refused after the next one',
    ['refused', 'late'],
    [
      ['amount', 30],
      ['wait', 1.5],
      ['terms', 6],
      ['wait', 9],
    ],
    20,
  ],
])('what is on screen is signed, once: %s', async (_situation, fates, actions, amount) => {
  const { lender, offer, customer, onScreen } = open(fates);
  for (const [name, ...values] of actions)
    await (customer[name] as (...values: unknown[]) => unknown)(...values);
  expect(offer.state).toMatchObject({ isCalculating: false });
  const seen = onScreen();
  expect(seen.amount).toBe(amount);
  void offer.confirm();
  // This one comes while the first is under way and must not sign again.
  void offer.confirm();
  await customer.wait(9);
  expect(lender.signed).toEqual([seen]);
});

test('a confirmation that got lost or was refused signs nothing else later', async () => {
  for (const fate of ['lost', 'refused', 'unsent'] as const) {
    // The change takes the first fate and the look at the offer before it is signed the second, so
    // the third meets the confirmation itself.
    const { lender, offer, customer, onScreen } = open(['answered', 'answered', fate]);
    customer.amount(30);
    await customer.wait(2);
    await offer.confirm();
    expect(offer.state.problem).toBeDefined();
    customer.amount(20);
    expect(lender.signed).toEqual([]);
    // After a lost or refused try the lender still has isContinue as true. If the next call left
    // that standing, it would sign as well, and two offers would be found here.
    await offer.confirm();
    expect(lender.signed).toEqual([{ ...onScreen(), amount: 20 }]);
  }
});

test('an offer that was changed in another tab is shown before it is accepted', async () => {
  const { lender, offer, onScreen } = open();
  lender.changeElsewhere('45');
  await offer.confirm();
  expect(lender.signed).toEqual([]);
  expect(offer.state.hasChanged).toBe(true);
  expect(onScreen().amount).toBe(45);
  await offer.confirm();
  expect(lender.signed).toEqual([onScreen()]);
});

test.each(['instalment', 'interest', 'insurance'] as const)(
  'an offer with another price for the same choices (%s) is shown before it is accepted',
  async (price) => {
    const { lender, offer, onScreen } = open();
    // Only `instalment` moves a figure that onScreen reads; interest stands in the details and
    // insurance in the service, so the comparison must take these in too.
    lender.prices[price] += 1;
    await offer.confirm();
    expect([lender.signed, offer.state.hasChanged]).toEqual([[], true]);
    await offer.confirm();
    expect(lender.signed).toEqual([onScreen()]);
  },
);

test('an offer that expired while it was looked at is not said to have been changed elsewhere', async () => {
  const { lender, offer } = open();
  lender.isExpired = true;
  await offer.confirm();
  // This lender would sign an expired offer as well, so the empty list shows that no confirmation
  // was sent.
  expect(lender.signed).toEqual([]);
  expect(offer.state.hasChanged).toBe(false);
});

test('trying a failed change once more confirms no offer that the customer has gone back to', async () => {
  const { lender, offer, customer } = open(['unsent']);
  customer.amount(30);
  await customer.wait(2);
  customer.amount(20);
  await offer.retry();
  expect(lender.signed).toEqual([]);
});

test('nothing can be confirmed whose figures are not there, and known figures come at once', async () => {
  const { lender, offer, customer, onScreen } = open();
  customer.amount(30);
  await offer.confirm();
  // From here the figures do arrive, as the 3012 below shows, but an amount that is still being
  // edited can't be confirmed.
  offer.setIsEditingInput(true);
  await customer.wait(2);
  await offer.confirm();
  expect(lender.signed).toEqual([]);
  expect(onScreen().instalment).toBe(3012);
  customer.amount(20);
  expect(onScreen().instalment).toBe(2012);
  customer.amount(30);
  expect(onScreen().instalment).toBe(3012);
  // One call for 30; the returns to 20 and to 30 took figures that were there from before.
  expect(lender.calls).toBe(1);
});

test('a service that was offered with its instalment is signed at once, with another instalment it is shown first', async () => {
  const service = { elementId: 'insurance', propertyName: 'isSelected', value: true };
  // With insurance the instalment is 2000 + 12 + 50 = 2062. The signature follows at once if this
  // very figure was told; with 2000 or none, the insured offer is put on screen unsigned.
  for (const [told, signed] of [
    [2062, 1],
    [2000, 0],
    [undefined, 0],
  ] as const) {
    const { lender, offer, onScreen } = open();
    await offer.confirmWith(service, told);
    expect(lender.signed).toHaveLength(signed);
    expect(onScreen()).toMatchObject({ isInsured: true, instalment: 2062 });
  }
});

test('a service that was offered with a card is signed with it', async () => {
  const { lender, offer } = open([], true);
  // No instalment is told, which for the cash offer above holds the signature back; for a card it
  // does not.
  await offer.confirmWith({ elementId: 'insurance', propertyName: 'isSelected', value: true }, undefined);
  expect(lender.signed).toMatchObject([{ isInsured: true }]);
});

test('what the lender could not work out is told apart from other failures', async () => {
  // The first comes as a step with a processError in it, the second as a failure of the call.
  for (const [fate, isProcessError] of [
    ['failed', true],
    ['refused', false],
  ] as const) {
    const { offer, customer } = open([fate]);
    customer.amount(30);
    await customer.wait(2);
    expect(offer.state.problem).toMatchObject({ isProcessError });
  }
});
