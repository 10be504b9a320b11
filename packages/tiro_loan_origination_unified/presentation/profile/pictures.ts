import { picture, registerPictures } from 'sarvo_ui';

registerPictures('tiro_loan_origination_unified', {
  'assets/svg/housing_type.svg': picture('house'),
  'assets/svg/income_information.svg': picture('cash'),
  'assets/svg/personal_info.svg': picture('person'),
});
