/*
 * Names the events tracked while a customer sets up a mandate, and derives from a mandate the
 * contract number and loan type that go with them. The table groups events by key, and parts in
 * braces stand for values that differ between events.
 */
import { eventTable } from 'tiro_tracking';
import type { Mandate } from '../../domain/mandate/Mandate.ts';

const event = 'directDebitEvents';

/**
 * Some events share their three texts and differ only in the key above them: initiatedHome and
 * initiatedHomepage are both a click on 'go_to_homepage'. Moving one to the other's key would make
 * them the same.
 */
export const mandateEvents = eventTable(
  {
    user_action_direct_debit: {
      detailsConfirmed: ['click', 'continue', event],
    },
    ddm_direct_Debit_details: {
      detailsContinue: ['click', 'continue', event],
      detailsCross: ['click', 'cross_button', event],
      failureLeft: ['click', 'overlay_ddm_setup_via_scan_and_upload_will_try_later', event],
    },
    direct_debit_request_initiated: {
      initiatedHome: ['click', 'go_to_homepage', event],
    },
    ddm_request_initiated: {
      initiatedHomepage: ['click', 'go_to_homepage', event],
    },
    screen_view: {
      screenSeen: ['view', '{screen}', event],
    },
    overlay_impression: {
      overlaySeen: ['view', '{overlay}', event],
    },
    overlay_close: {
      overlayClosed: ['click', '{overlay}', event],
    },
    overlay_click: {
      overlayClicked: ['click', '{overlay}_{button}', event],
    },
    '{button}_button_clicked': {
      screenLeft: ['click', '{screen}', event],
    },
    bank_account_details: {
      bankSearched: ['search', 'select_bank', event],
      ifscSearched: ['click', 'find_ifsc_Code', event],
      ifscEntered: ['enter', 'ifsc_code', event],
      ifscDeleted: ['delete', 'ifsc_code', event],
      accountClicked: ['click', '{button}', event],
      modeSelected: ['select', 'authentication_{mode}', event],
    },
    ddm_bank_account_details: {
      ddmAccountClicked: ['click', '{button}', event],
      ddmAccountSeen: ['view', '{overlay}', event],
      ddmModeSelected: ['select', 'authentication_mode_{mode}', event],
    },
  },
  { tells: ['Prop_user_type'] },
);

/** What each event says of the loan. */
export const ofMandate = ({ contractNumber, loan }: Mandate) => ({
  cd_contract_number: contractNumber,
  cd_loan_type: loanNames[loan?.type ?? ''] ?? loan?.type.toLowerCase(),
});

/**
 * Loan types with a name of their own: CASH_LOAN is told as 'e2e'. Types not listed here go out in
 * small letters, and a mandate without a loan gives undefined.
 */
const loanNames: Readonly<Record<string, string>> = { EMI_LOAN: 'pellor_card', CASH_LOAN: 'e2e' };
