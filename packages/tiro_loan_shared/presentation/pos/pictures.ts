import { picture, registerPictures } from 'sarvo_ui';

const ground = { hasGround: true };

registerPictures('tiro_loan_shared', {
  'assets/svg/add_document.svg': picture('document', { badge: 'add', hasGround: true }),
  'assets/svg/calendar.svg': picture('calendar', ground),
  'assets/svg/credit_card_validity.svg': picture('card', { badge: 'check', hasGround: true }),
  'assets/svg/id_proof.svg': picture('idCard', ground),
  'assets/svg/merchant.svg': picture('shop', ground),
  'assets/svg/merchant_new.svg': picture('shop', { badge: 'add', hasGround: true }),
  'assets/svg/phone.svg': picture('phone', ground),
});
