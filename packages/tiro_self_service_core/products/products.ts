/*
 * Gathers the product records into one table and answers questions about a product by looking it
 * up there. Loading the module also registers the pictures of the products, so it has to be loaded
 * before one of them is drawn by name.
 */
import { picture, registerPictures } from 'sarvo_ui';
import type { ContractType } from 'tiro_domain';
import { bnpl } from './bnpl/bnpl.ts';
import { creditCard } from './creditCard/creditCard.ts';
import { emi } from './emi/emi.ts';
import type { ContractOf, FinancialCardState, Product } from './FinancialCardState.ts';
import { cash, mobile } from './loans/loans.ts';
import { lumar } from './lumar/lumar.ts';
import type { ProductAnalytics, ProductFeatures, ProductRecord } from './ProductRecord.ts';
import { payLater } from './payLater/payLater.ts';
import { packageName, productPicture } from './pictures.ts';
import { vastro } from './vastro/vastro.ts';

type Records = { readonly [P in Product]: ProductRecord<P> };

/** All kinds of products that the app knows. */
export const products = {
  emi,
  lumar,
  cash,
  mobile,
  creditCard,
  vastro,
  bnpl,
  payLater,
} as const satisfies Records;

/** The kinds that have it: `ProductWith<'bills'>`. */
export type ProductWith<F extends keyof ProductFeatures> = {
  /**
   * A product whose record lacks the feature becomes `never` and drops out of the union. This
   * needs the precise type of `products`; under `Records` the differences between the records
   * would be lost.
   */
  [P in Product]: F extends keyof (typeof products)[P] ? P : never;
}[Product];

/**
 * The same object under the mapped type, so that a lookup with a generic `P` gives
 * `ProductRecord<P>`, which fits the contract of the same product in `ask`.
 */
const records: Records = products;

export const featuresOf = (product: Product): ProductFeatures => records[product];

/** Asks the record of a card's product about the card's contract. */
export function ask<P extends Product, T>(
  { product, contract }: FinancialCardState<P>,
  question: (record: ProductRecord<P>, contract: ContractOf<P>) => T,
): T {
  return question(records[product], contract);
}

/** How analytics call what is done with a contract. */
export const analyticsOf = (type: ContractType): ProductAnalytics =>
  type === 'unknown' ? { type } : records[type].analytics;

// Two pictures for each product, from one motif: `payLater` has the motif `clock`, registered as
// `assets/images/payLater.svg` and, in grey, as `assets/images/payLater_disabled.svg`.
for (const product of Object.keys(products) as Product[]) {
  const motif = products[product].picture;
  registerPictures(packageName, {
    [productPicture(product)]: picture(motif),
    [productPicture(product, true)]: picture(motif, { isGrey: true }),
  });
}
