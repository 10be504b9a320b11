/*
 * Gives the voucher screens their pictures by key: a caller names one and a size, as in
 * drawn('card', 32), and needs no file.
 */
import { drawnFrom, picture } from 'sarvo_ui';

export const drawn = drawnFrom({
  shop: picture('gift', { hasGround: true }),
  choose: picture('bag', { hasGround: true }),
  order: picture('receipt', { hasGround: true }),
  claim: picture('tag', { hasGround: true }),
  merchant: picture('shop', { hasGround: true }),
  place: picture('house', { hasGround: true }),
  card: picture('card', { hasGround: true }),
  present: picture('phone', { hasGround: true }),
  noResults: picture('search', { hasGround: true }),
});
