/*
 * Names the pictures of the gateway's screens; the payment modes are among the keys, so a mode can
 * be passed to drawn as it is.
 */
import { drawnFrom, picture } from 'sarvo_ui';

export const drawn = drawnFrom({
  netBanking: picture('bank'),
  debitCard: picture('card'),
  upi: picture('phone'),
  gateway: picture('shield'),
  paid: picture('receipt', { badge: 'check' }),
  notPaid: picture('receipt', { badge: 'cross' }),
  directDebit: picture('calendar', { badge: 'check', hasGround: true }),
});
