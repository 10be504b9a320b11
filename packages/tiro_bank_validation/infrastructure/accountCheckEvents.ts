import { eventTable } from 'tiro_tracking';

/** What customers do who prove which account is theirs. */
export const accountCheckEvents = eventTable(
  {
    screen_view: {
      loanOriginationBankValidationScreenView: ['view', 'bank_validation'],
      loanOriginationApplicationFormBankAccounts: ['view', 'select_bank'],
      loanOriginationbankVerificationFailedScreenView: ['view', 'bank_verification_failed'],
    },
    bank_validation: {
      loanOriginationBankValidationNetBankingSelection: ['select', '{mode}'],
      loanOriginationBankValidationContinueButton: 'continue',
      loanOriginationBankValidationBackButton: 'close',
    },
    bank_verification_processing: {
      loanOriginationNetBankingBackButton: '{mode}',
    },
    bank_verification_failed: {
      loanOriginationbankVerificationFailedGoToHomePage: 'go_to_homepage',
    },
    select_bank: {
      loanOriginationSelectBankConfirmButton: 'confirm',
      loanOriginationSelectBankcrossButton: 'close',
      accountSelected: ['click', '{choice}', 'bankValidationEvents'],
    },
    user_action_bank_validation_error: {
      accountEntered: ['enter', '{field}', 'bankValidationEvents'],
      accountDeleted: ['delete', '{field}', 'bankValidationEvents'],
      accountTypeGiven: ['select', 'account_type_Saving', 'bankValidationEvents'],
      ifscFinderOpened: ['click', 'ifsc_code', 'bankValidationEvents'],
      loanOriginationBankAccountsDetailsConfirm: 'continue',
    },
  },
  { tells: ['Prop_user_type'] },
);
