/*
 * Registers the drawings of the pending actions when the module is first imported. It exports
 * nothing, so the views import it for this effect alone.
 */
import { picture, registerPictures } from 'sarvo_ui';

// The keys leave out the `packages/sarvo_shared/` that `picturesOf` puts in front. A new picture
// name in `kinds.ts` needs an entry here: the table there accepts any string, so the compiler does
// not notice a missing one.
registerPictures('sarvo_shared', {
  'pending_actions/alert.svg': picture('tag', { badge: 'alert' }),
  'pending_actions/application.svg': picture('cash', { badge: 'add' }),
  'pending_actions/bank.svg': picture('bank'),
  'pending_actions/cashloan.svg': picture('cash'),
  'pending_actions/document.svg': picture('document', { badge: 'add' }),
  'pending_actions/identity.svg': picture('idCard', { badge: 'check' }),
  'pending_actions/list.svg': picture('document'),
  'pending_actions/offer.svg': picture('tag'),
  'pending_actions/password.svg': picture('lock', { badge: 'alert' }),
  'pending_actions/pending.svg': picture('clock'),
  'pending_actions/refused.svg': picture('contract', { badge: 'cross' }),
  'pending_actions/reset.svg': picture('lock'),
  'pending_actions/scoring.svg': picture('search'),
  'pending_actions/selfie.svg': picture('camera'),
  'pending_actions/sign.svg': picture('pen'),
  'pending_actions/contract.svg': picture('contract'),
});
