/*
 * Holds the fixed facts about each item of the assistant: text, icon, tracking name, test ID and,
 * for some, a feature flag. `Assistant` looks items up here by name and resolves the label in the
 * current language.
 */
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { SarvoIconName } from 'sarvo_ui';
import type { AssistantChipItem, AssistantIconItem } from '../../domain/TiroHomeSettings.ts';

type Item = AssistantChipItem | AssistantIconItem;
/**
 * These are names of texts, not the texts themselves. The template type spells out seven names,
 * such as `tiroMainPayEmi`, so a misspelt one fails to compile.
 */
type Label =
  | 'repayment'
  | `tiroMain${'ContactTarvel' | 'Warningzone' | 'LoanRegistration' | 'MyCoupons' | 'LoanOffers' | 'PayEmi' | 'ChatWithUs'}`;

interface ItemLook {
  readonly label: Label;
  readonly icon: SarvoIconName;
  readonly trackingItem: string;
  readonly testID: string;
}

/**
 * Wraps the key for the test ID: `WarningZone` becomes `__assistantWarningZone__`.
 */
const look = (label: Label, icon: SarvoIconName, trackingItem: string, key: string): ItemLook => ({
  label,
  icon,
  trackingItem,
  testID: `__assistant${key}__`,
});

/**
 * The `Record` type demands an entry for each item, so a new one can't be added to the settings
 * without a look. `repayment` and `payEmi` share a test ID, which is also the key within a row, so
 * a row can hold just one of them.
 */
export const itemLooks: Readonly<Record<Item, ItemLook>> = {
  contact: look('tiroMainContactTarvel', 'call_outline', 'contact', 'ContactQzi'),
  warningZone: look('tiroMainWarningzone', 'flame_outline', 'warningzone', 'WarningZone'),
  repayment: look('repayment', 'cash_outline', 'emi', 'PayEmi'),
  loanRegistration: look(
    'tiroMainLoanRegistration',
    'other_services_outline',
    'loanRegistration',
    'LoanRegistration',
  ),
  myCoupons: look('tiroMainMyCoupons', 'coupon_outline', 'coupons', 'MyCoupons'),
  offers: look('tiroMainLoanOffers', 'other_services_outline', 'loan', 'LoanOffers'),
  payEmi: look('tiroMainPayEmi', 'cash_outline', 'emi', 'PayEmi'),
  chatbot: look('tiroMainChatWithUs', 'chatbubbles_outline', 'chatbot', 'Chatbot'),
};

/** Items that are shown only while their flag is on. */
export const itemFlags: Partial<Record<Item, FeatureFlagKey>> = {
  loanRegistration: 'us_83176_button_loan_registration_velmora_home_screen',
  chatbot: 'f_44528_chatbot',
};
