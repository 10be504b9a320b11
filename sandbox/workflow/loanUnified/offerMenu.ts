/*
 * Settles which offer the application is about. Without a choice in the start data, a customer in
 * arrears gets noOffers, which leads to completion, and others get offerMenu. A choice whose offer
 * is gone leads to fallbackOffer. The menu and the fallback both go through startWith, which
 * writes the offer into flow.wanted and hands over to otherLoan.
 */
import { isOffered, offersIn } from '../../selfcare/content/offers.ts';
import { flag, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { otherLoan } from './confirmAction.ts';
import { completion } from './endings.ts';

const selectedOfferId = text();
const isCompleted = flag();
const terminate = flag();

/**
 * A loan counts when instalments are left and its due day has passed: dueIn of -1 counts, 0 does
 * not. The decision step rejects by the same rule.
 */
export const owesMoney = ({ customer }: Flow) =>
  customer.loans?.some(({ paid, term, dueIn }) => paid < term && dueIn < 0) ?? false;

const hasChosen = ({ initData }: Flow) =>
  initData.productType !== undefined || isOffered(initData.offerId ?? '');

/**
 * An income that is missing, zero or no number is passed on as undefined, not as 0 or NaN.
 */
const offersTo = ({ language, origin, initData }: Flow) =>
  offersIn({ language, origin }, Number(initData.income) || undefined);

/** The application starts anew with what the customer chose. */
function startWith(flow: Flow, offerId: string | null): Step | undefined {
  const offer = offersTo(flow).find((it) => it.offerId === offerId);
  // An unknown offer leaves flow.wanted as it was and names no next step.
  if (!offer) return undefined;
  flow.wanted = { offerId: offer.offerId, productType: offer.productType, maxAmount: String(offer.amount) };
  return otherLoan;
}

/** Who owes something gets nothing more. */
export const noOffers: Step = {
  id: 'noOffers',
  isNeeded: (flow) => !hasChosen(flow) && owesMoney(flow),
  element: { '@name': 'noOffers', id: 'noOffers', terminate },
  next: () => completion,
};

/** Who comes without an offer chooses one. */
export const offerMenu: Step = {
  id: 'offerMenu',
  isNeeded: (flow) => !hasChosen(flow) && !owesMoney(flow),
  element: (flow) => ({
    '@name': 'offerMenu',
    id: 'offerMenu',
    isCompleted,
    offers: offersTo(flow).map(({ chips, steps, ...offer }) => ({
      '@name': 'offerMenuItem',
      id: `menu_${offer.offerId.replaceAll('-', '_')}`,
      ...offer,
      chips: chips.map((it) => ({ '@name': 'offerChip', ...it })),
      steps: steps.map((it) => ({ '@name': 'offerStep', ...it })),
    })),
    selectedOfferId,
  }),
  check: ({ get }) =>
    isOffered(get(selectedOfferId) ?? '')
      ? []
      : [[selectedOfferId, 'Vui lòng chọn một gói vay', 'Please choose an offer']],
  next: (flow) => startWith(flow, flow.get(selectedOfferId)),
};

/** Who follows an old link hears what is offered by now. */
export const fallbackOffer: Step = {
  id: 'fallbackOffer',
  // A product type without an offerId is judged as cash-30. An offerId that is gone, with no
  // product type beside it, does not get here: hasChosen is false and offerMenu or noOffers
  // applies.
  isNeeded: (flow) => hasChosen(flow) && !isOffered(flow.initData.offerId ?? 'cash-30'),
  element: (flow) => ({
    '@name': 'fallbackOffer',
    id: 'fallbackOffer',
    amount: offersTo(flow)[0]?.amount,
    reasonType: 'expired',
  }),
  next: (flow) => startWith(flow, 'cash-30'),
};
