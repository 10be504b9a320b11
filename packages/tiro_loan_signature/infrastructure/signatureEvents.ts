import { eventTable } from 'tiro_tracking';

/** What customers do while they sign. */
export const signatureEvents = eventTable(
  {
    screen_view: {
      loanOriginationApplicationCompletedScreenView: ['view', 'loan_origination_application_completed'],
      loanOriginationApplicationSummaryScreenView: ['view', 'loan_origination_application_summary'],
      loanOriginationContractAccountSetupScreenView: ['view', 'loan_origination_contract_account_setup'],
      loanOriginationContractPrepareMaterialsScreenView: [
        'view',
        'loan_origination_contract_prepare_materials',
      ],
    },
    loan_origination_application_summary: {
      loanOriginationApplicationSummaryConfirmClick: 'confirm',
    },
    loan_origination_contract_details: {
      loanOriginationContractDetailsSignClick: 'sign',
    },
    loan_origination_contract_otp: {
      loanOriginationContractOtpEnterClick: 'filled',
    },
    loan_origination_eservice_completed: {
      loanOriginationEserviceCompletedContinueClick: 'continue',
    },
    loan_origination_eservice_details: {
      loanOriginationEserviceDetailsSignClick: 'sing_up_for_eservice',
    },
    loan_origination_eservice_otp: {
      loanOriginationEserviceOtpFilledClick: ['enter', 'filled'],
    },
    loan_origination_eservice_signature: {
      loanOriginationEserviceSignatureConfirmClick: 'confirm',
    },
  },
  { isOfJourney: true },
);
