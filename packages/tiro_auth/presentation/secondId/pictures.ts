/*
 * Registers the drawings for second ids under the asset paths by which they are looked up.
 */
import { picture, registerPictures } from 'sarvo_ui';

// Runs when the module is loaded, so it must be imported before a picture is needed. Several paths
// share a drawing, as pan.svg and panCard.svg do.
registerPictures('tiro_auth', {
  'assets/svg/second_id/none.svg': picture('person', { badge: 'alert' }),
  'assets/svg/second_id/dateOfBirth.svg': picture('calendar'),
  'assets/svg/second_id/email.svg': picture('mail'),
  'assets/svg/second_id/pan.svg': picture('card'),
  'assets/svg/second_id/loanAccount.svg': picture('contract'),
  'assets/svg/second_id/idCard.svg': picture('idCard'),
  'assets/svg/second_id/ktp.svg': picture('idCard'),
  'assets/svg/second_id/idNumber.svg': picture('idCard'),
  'assets/svg/second_id/panCard.svg': picture('card'),
  'assets/svg/second_id/pellorCard.svg': picture('card'),
  'assets/svg/second_id/loanAccountNumber.svg': picture('contract'),
  'assets/svg/second_id/driversLicence.svg': picture('idCard'),
});
