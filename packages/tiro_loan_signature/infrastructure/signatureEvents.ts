import type { SarvoEvent } from 'sarvo_shared_core';

const summary = 'loan_origination_application_summary';

/** Action, category and label of what customers do while they sign. */
export const signatureEvents = {
  loanOriginationApplicationCompletedScreenView: [
    'view',
    'screen_view',
    'loan_origination_application_completed',
  ],
  loanOriginationApplicationSummaryConfirmClick: ['click', summary, 'confirm'],
  loanOriginationApplicationSummaryScreenView: ['view', 'screen_view', summary],
  loanOriginationContractAccountSetupScreenView: [
    'view',
    'screen_view',
    'loan_origination_contract_account_setup',
  ],
  loanOriginationContractDetailsSignClick: ['click', 'loan_origination_contract_details', 'sign'],
  loanOriginationContractOtpEnterClick: ['click', 'loan_origination_contract_otp', 'filled'],
  loanOriginationContractPrepareMaterialsScreenView: [
    'view',
    'screen_view',
    'loan_origination_contract_prepare_materials',
  ],
  loanOriginationEserviceCompletedContinueClick: ['click', 'loan_origination_eservice_completed', 'continue'],
  loanOriginationEserviceDetailsSignClick: [
    'click',
    'loan_origination_eservice_details',
    'sing_up_for_eservice',
  ],
  loanOriginationEserviceOtpFilledClick: ['enter', 'loan_origination_eservice_otp', 'filled'],
  loanOriginationEserviceSignatureConfirmClick: ['click', 'loan_origination_eservice_signature', 'confirm'],
} as const satisfies Partial<Record<SarvoEvent, readonly [action: string, category: string, label: string]>>;
