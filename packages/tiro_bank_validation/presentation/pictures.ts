/*
 * Gives this package's screens their pictures by key and size.
 */
import { drawnFrom, picture } from 'sarvo_ui';

export const drawn = drawnFrom({
  bank_icon: picture('bank'),
  error_alert: picture('document', { badge: 'cross' }),
});
