/*
 * Holds the contents of the introductions as data, one entry for each kind of purchase. It stores
 * keys of messages and pictures rather than the texts themselves, so the view can look them up in
 * the current language when it draws. The imports are types only, so nothing else is loaded with
 * it.
 */
import type { TextKey } from 'sarvo_l10n';
import type { Purchase } from '../../domain/Purchase.ts';
import type { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import type { PictureName } from '../pictures.ts';

/**
 * Limits the entries to names that TextKey takes from the messages, so a mistyped one is found at
 * compile time.
 */
type TextName = TextKey<typeof L10nTiroTransactions>;

interface Introduction {
  readonly testID: string;
  readonly title: TextName;
  readonly picture: PictureName;
  readonly heading: TextName;
  readonly text: TextName;
  readonly notesTitle: TextName;
  /**
   * Picture, title and text, in this order. The last two have the same type, so swapping them
   * still compiles.
   */
  readonly notes: readonly (readonly [PictureName, TextName, TextName])[];
}

/** What a customer reads before the first purchase of a kind. */
export const introductions: Readonly<Record<Purchase, Introduction>> = {
  qr: {
    testID: '__welcomeScaffold__',
    title: 'scanQr',
    picture: 'qrCode',
    heading: 'qrWelcomeTitle',
    text: 'qrWelcomeBody',
    notesTitle: 'qrWelcomeHowItWorks',
    notes: [
      ['qrCode', 'qrWelcomeFrameTitle', 'qrWelcomeFrameBody'],
      ['order', 'qrWelcomeReviewTitle', 'qrWelcomeReviewBody'],
      ['instalments', 'qrWelcomeConfirmPaymentTitle', 'qrWelcomeConfirmPaymentBody'],
    ],
  },
  ebill: {
    testID: '__EBillsWelcomeScreen__',
    title: 'ebillsTitle',
    picture: 'order',
    heading: 'ebillsPayBillsWithTarvel',
    text: 'ebillsTopUpYourPrepaidServicesAndEnjoy',
    notesTitle: 'ebillsHowItWorks',
    notes: [
      ['details', 'ebillsEnterBillingDetails', 'ebillsProvideAccountDetailsAndBillAmount'],
      ['method', 'ebillsProcessPayment', 'ebillsSelectPaymentOption'],
      ['done', 'ebillsCompletePayment', 'ebillsViewReceipt'],
    ],
  },
  eload: {
    testID: '__EloadsWelcomeScreen__',
    title: 'eloadTitle',
    picture: 'topUp',
    heading: 'eloadBuyLoadWithTarvel',
    text: 'eloadTopUpYourPrepaidServicesAndEnjoy',
    notesTitle: 'eloadHowItWorks',
    notes: [
      ['details', 'eloadChooseYourLoad', 'eloadProvideNumberAmount'],
      ['method', 'eloadProcessPayment', 'eloadSelectPaymentOption'],
      ['done', 'eloadCompletePayment', 'eloadViewReceipt'],
    ],
  },
};
