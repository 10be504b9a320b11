/*
 * Registers drawings from sarvo_ui under the asset names of this package, as a side effect of
 * being imported. Instruction.tsx imports it for that effect alone.
 */
import { picture, registerPictures } from 'sarvo_ui';

/**
 * Shared by the entries without a badge; the chart spells out its options instead.
 */
const ground = { hasGround: true };

registerPictures('tiro_loan_shared', {
  'assets/svg/bank_statement.svg': picture('bank', ground),
  'assets/svg/camera_access.svg': picture('camera', ground),
  'assets/svg/higher_approval.svg': picture('chart', { badge: 'check', hasGround: true }),
  'assets/svg/icon_medical.svg': picture('medical', ground),
  'assets/svg/id_card.svg': picture('idCard', ground),
  'assets/svg/labor_contract.svg': picture('contract', ground),
  'assets/svg/payslip_vn.svg': picture('cash', ground),
  'assets/svg/selfie.svg': picture('person', ground),
  'assets/svg/social_insurance.svg': picture('shield', ground),
  'assets/svg/utility_bills.svg': picture('receipt', ground),
});
