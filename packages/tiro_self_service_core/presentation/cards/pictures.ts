/*
 * Registers the drawn pictures of the product cards under asset paths as soon as the module is
 * loaded. `productPicture` and the registration both build paths with `pathOf`, so a path asked
 * for matches a registered one.
 */
import { type Motif, picture, registerPictures } from 'sarvo_ui';
import type { FinancialCardState } from '../../domain/FinancialCardState.ts';

export const packageName = 'tiro_self_service_core';

const motifs: Readonly<Record<FinancialCardState['product'], Motif>> = {
  creditCard: 'card',
  vastro: 'wallet',
  bnpl: 'bag',
  payLater: 'clock',
  lumar: 'coins',
  emi: 'phone',
  cash: 'cash',
  mobile: 'television',
};

const pathOf = (name: string) => `assets/images/${name}.svg`;

export const productPicture = (product: FinancialCardState['product'], isDisabled = false): string =>
  pathOf(isDisabled ? `${product}_disabled` : product);

// Each product yields two entries: `vastro` gives `assets/images/vastro.svg` and a grey
// `assets/images/vastro_disabled.svg`.
registerPictures(packageName, {
  ...Object.fromEntries(
    Object.entries(motifs).flatMap(([product, motif]) => [
      [pathOf(product), picture(motif)],
      [pathOf(`${product}_disabled`), picture(motif, { isGrey: true })],
    ]),
  ),
  'assets/icons/icon_alert.svg': picture('contract', { badge: 'alert', hasGround: true }),
});
