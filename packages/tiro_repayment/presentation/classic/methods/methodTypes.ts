/*
 * Holds the table of payment kinds from which the method selection is built. Each row ties a type
 * to its texts, its tracking event and, for some, the flag that switches it on. The screen filters
 * the rows and the view draws what is left, so a change of order or text is made here alone.
 */
import type { TextKey } from 'sarvo_l10n';
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { RepaymentMethodType } from '../../../domain/methods/RepaymentMethodType.ts';
import type { RepaymentEvent } from '../../../infrastructure/repaymentEvents.ts';
import type { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';

/**
 * The name of a text, not the text: the view looks it up when it draws, and a name that doesn't
 * exist fails to compile.
 */
type TextName = TextKey<typeof L10nTiroRepayment>;

interface MethodTypeRow {
  /**
   * Must be unique in the table, as the view uses it for keys and test IDs.
   */
  readonly type: RepaymentMethodType;
  /** Offered to all when left out. */
  readonly flag?: FeatureFlagKey;
  readonly title: TextName;
  readonly subtitle: TextName;
  /**
   * Tracked by the screen on a tap, before it decides where to go.
   */
  readonly event: RepaymentEvent;
}

/** In the order in which they are shown. */
export const methodTypes: readonly MethodTypeRow[] = [
  {
    type: 'eWallet',
    flag: 'us_77887_method_screen_ewallet_option',
    title: 'repaymentMethodSelectionEwalletTitle',
    subtitle: 'repaymentMethodSelectionEwalletSubtitle',
    event: 'repaymentOwnMethodSelectionClickEWallet',
  },
  {
    type: 'internetBanking',
    flag: 'us_77887_method_screen_internet_banking',
    title: 'repaymentMethodSelectionInternetBankingTitle',
    subtitle: 'repaymentMethodSelectionInternetBankingSubtitle',
    event: 'repaymentOwnMethodSelectionClickInternetBanking',
  },
  {
    type: 'bankTransfer',
    flag: 'us_43707_repayment_bank_transfer',
    title: 'repaymentMethodSelectionPayViaBankTransferTitle',
    subtitle: 'repaymentMethodSelectionPayViaBankTransferSubTitle',
    event: 'repaymentOwnMethodSelectionClickBankTransfer',
  },
  {
    type: 'atmCard',
    flag: 'us_77887_method_screen_atm',
    title: 'repaymentMethodSelectionAtmTitle',
    subtitle: 'repaymentMethodSelectionAtmSubtitle',
    event: 'repaymentOwnMethodSelectionClickAtm',
  },
  {
    type: 'cash',
    title: 'repaymentMethodSelectionPayByCashTitle',
    subtitle: 'repaymentMethodSelectionPayByCashSubTitle',
    event: 'repaymentOwnMethodSelectionClickPayByCash',
  },
];
