/*
 * Ties asset names to drawings and offers them through `drawn`, as with the "merchant" picture in
 * `PosItem`.
 */
import { drawnFrom, picture } from 'sarvo_ui';

/**
 * For pictures without a badge; the others spell out both options.
 */
const ground = { hasGround: true };

export const drawn = drawnFrom({
  add_document: picture('document', { badge: 'add', hasGround: true }),
  calendar: picture('calendar', ground),
  credit_card_validity: picture('card', { badge: 'check', hasGround: true }),
  id_proof: picture('idCard', ground),
  merchant: picture('shop', ground),
  merchant_new: picture('shop', { badge: 'add', hasGround: true }),
  phone: picture('phone', ground),
});
