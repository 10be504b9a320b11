import type { Product } from './FinancialCardState.ts';

export const packageName = 'tiro_self_service_core';

/** The records of the products say what is on it. */
export const productPicture = (product: Product, isDisabled = false): string =>
  `assets/images/${product}${isDisabled ? '_disabled' : ''}.svg`;
