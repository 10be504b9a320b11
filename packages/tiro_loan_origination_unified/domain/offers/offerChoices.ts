import { type ProductOfferDetail, ProductOfferDetailCash, ProductOfferDetailCredit } from './ProductOffer.ts';

/** What the customer has chosen, as a text that is the same for the same choices. */
export function choicesOf(offer: ProductOfferDetail): string {
  const services = offer.vasProducts.filter(({ isSelected }) => isSelected).map(({ id }) => id);
  const own = [
    offer instanceof ProductOfferDetailCash && [offer.amount, offer.terms],
    offer instanceof ProductOfferDetailCredit && offer.selectedDeliveryMethod,
  ];
  return [own, services].join();
}

/** What the customer agrees to with the offer: their choices, and what these cost. As a text, like the choices. */
export function termsOf(offer: ProductOfferDetail): string {
  const { expiredOffer, details, vasProducts } = offer;
  const own = [
    offer instanceof ProductOfferDetailCash && offer.totalMontlyInstallment,
    offer instanceof ProductOfferDetailCredit && offer.limit,
  ];
  const costs = details.map(({ type, value }) => [type, value]);
  const services = vasProducts.map(({ id, amount }) => [id, amount]);
  return [choicesOf(offer), own, expiredOffer, costs, services].join();
}

/** What a tap on plus or minus adds to an amount. */
export const stepFrom = (minAmount: number): number =>
  minAmount > 9_999_999 ? 1_000_000 : 10 ** (String(minAmount).length - 1);
