/*
 * Describes each provider of an online payment: its names, the mark that identifies its return
 * links, and how to turn the query of such a link into a PaymentAnswer. Most providers report a
 * code and share byCode; MoMo packs its result into Base64 JSON, and GrabMoca returns an agreement
 * instead of an outcome. returnLinks.ts picks the entry by its mark and passes the decoded query
 * to readAnswer, and BegunPayment.ts takes the keys as the list of online methods.
 */
import { fromBase64 } from 'sarvo_shared_core';
import type { RepaymentPaymentMethod } from '../methods/RepaymentPaymentMethod.ts';
import type { PaymentAnswer } from './PaymentAnswer.ts';

/** The ways to pay that have a provider who says how it went. */
export type OnlineMethod = Exclude<RepaymentPaymentMethod, 'bankTransferQr' | 'mobileBanking'>;

interface Provider {
  /** On receipts, stored ones too. */
  readonly name: string;
  /** On the receipt that customers see, where it goes by another name there. */
  readonly receiptName?: string;
  /** What its return links have before the query. */
  readonly returnMark: string;
  /** Its page opens inside the app; others lead to an app of their own. */
  readonly isPage?: boolean;
  /** By which analytics know its page; they hear nothing of one that phones don't have. */
  readonly pageName?: string;
  /**
   * Must not throw, as the callers in returnLinks.ts catch nothing: what can't be read has to come
   * back as 'unclear'.
   */
  readonly readAnswer: (query: URLSearchParams) => PaymentAnswer;
}

/**
 * Typed by the 'failed' answer's own reason, so a key that is not among the module's texts doesn't
 * compile.
 */
type Reasons = Readonly<Record<string, (PaymentAnswer & { says: 'failed' })['reason']>>;

/** The outcome is a code: the one for "paid", those with a text of their own, and those that leave it open. */
const byCode =
  (parameter: string, paid: string, reasons: Reasons = {}, unclear: readonly string[] = []) =>
  (query: URLSearchParams): PaymentAnswer => {
    // Codes are compared as text, so '00' and '0' differ. A parameter that is absent becomes ''
    // and ends as 'unclear', not as a failure.
    const code = query.get(parameter) ?? '';
    if (code === paid) return { says: 'paid' };
    if (code === '' || unclear.includes(code)) return { says: 'unclear' };
    // The code comes from a link and may be any text; hasOwn keeps a word such as "constructor"
    // from finding an inherited member.
    const reason = Object.hasOwn(reasons, code) ? reasons[code] : undefined;
    // A code without a text still fails, just without the reason field. For ShopeePay, 100 is
    // paid, 203 is unclear, 201 fails with a reason and 999 fails without one.
    return { says: 'failed', code, ...(reason && { reason }) };
  };

/**
 * The first entry whose returnMark occurs in a link's address wins, so no mark may occur in the
 * addresses of another provider. Numeric keys of the reasons are strings at run time, and negative
 * ones need their quotes.
 */
export const providers: Readonly<Record<OnlineMethod, Provider>> = {
  onepay: {
    name: 'OnePay',
    returnMark: '/repayment/result/onepay',
    isPage: true,
    pageName: 'repayment_for_own_atm_card_processing',
    readAnswer: byCode('vpc_TxnResponseCode', '0', {
      1: 'onepayMessageCode1',
      3: 'onepayMessageCode3',
      4: 'onepayMessageCode4',
      5: 'onepayMessageCode5',
      6: 'onepayMessageCode6',
      7: 'onepayMessageCode7',
      8: 'onepayMessageCode8',
      9: 'onepayMessageCode9',
      10: 'onepayMessageCode10',
      11: 'onepayMessageCode11',
      12: 'onepayMessageCode12',
      13: 'onepayMessageCode13',
      21: 'onepayMessageCode21',
      22: 'onepayMessageCode22',
      23: 'onepayMessageCode23',
      24: 'onepayMessageCode24',
      25: 'onepayMessageCode25',
      99: 'onepayMessageCode99',
      253: 'onepayMessageCode253',
    }),
  },
  viettel: {
    name: 'Viettel Money',
    receiptName: 'Viettelpay',
    returnMark: '/repayment/result/viettel',
    isPage: true,
    pageName: 'viettelmoney_screen',
    readAnswer: byCode('error_code', '00', {
      16: 'viettelErrorMessageCode16',
      21: 'viettelErrorMessageCode21',
      22: 'viettelErrorMessageCode22',
      32: 'viettelErrorMessageCode32',
      99: 'viettelErrorMessageCode99',
      191: 'viettelErrorMessageCode191',
      427: 'viettelErrorMessageCode427',
      430: 'viettelErrorMessageCode430',
      685: 'viettelErrorMessageCode21',
      813: 'viettelErrorMessageCode813',
      M01: 'viettelErrorMessageCodeM01',
      M02: 'viettelErrorMessageCodeM02',
      M03: 'viettelErrorMessageCodeM03',
      M04: 'viettelErrorMessageCodeM04',
      P01: 'viettelErrorMessageCodeP01',
      P03: 'viettelErrorMessageCodeP03',
      P48: 'viettelErrorMessageCodeP48',
      S_MAINTAIN: 'viettelErrorMessageCodeSMAINTAIN',
      V01: 'viettelErrorMessageCodeV01',
      V02: 'viettelErrorMessageCode22',
      V03: 'viettelErrorMessageCodeV03',
      V04: 'viettelErrorMessageCodeV04',
      V05: 'viettelErrorMessageCodeV05',
      V06: 'viettelErrorMessageCodeV06',
      W04: 'viettelErrorMessageCodeW04',
    }),
  },
  momo: { name: 'Momo', returnMark: '/repayment/result/momo', readAnswer: readMomo },
  vnpay: { name: 'VNPay', returnMark: 'vnpay', readAnswer: byCode('vnp_ResponseCode', '00') },
  shopee: {
    name: 'ShopeePay',
    returnMark: '/repayment/result/shopeepay',
    readAnswer: byCode(
      'result_code',
      '100',
      {
        201: 'shopeepayErrorMessageCode201',
        202: 'shopeepayErrorMessageCode202',
        204: 'shopeepayErrorMessageCode204',
      },
      ['203'],
    ),
  },
  zalo: {
    name: 'ZaloPay',
    returnMark: '/repayment/result/zalopay',
    readAnswer: byCode('code', '1', {
      '-2': 'zalopayErrorMessageCodeInvalidResponse',
      '-3': 'zalopayErrorMessageCodeInvalidOrder',
      4: 'zalopayErrorMessageCodeCancel',
      '-4': 'zalopayErrorMessageCodeCancel',
      '-5': 'zalopayErrorMessageCodeFail',
    }),
  },
  grabmoca: {
    name: 'Grab Moca',
    returnMark: 'gc-',
    readAnswer: (query) => {
      const code = query.get('code');
      // An agreement is not yet a payment, hence 'authorised' and not 'paid'. With neither a code
      // nor an error the answer is 'failed' with an empty code, never 'unclear'.
      return code ? { says: 'authorised', code } : { says: 'failed', code: query.get('error') ?? '' };
    },
  },
};

/**
 * Only viettel has a receipt name of its own, "Viettelpay"; the others fall back to their name.
 */
export const receiptNameOf = (method: OnlineMethod) =>
  providers[method].receiptName ?? providers[method].name;

/**
 * A function declaration, because the table above refers to it while the module loads; a const
 * down here would not be initialised by then.
 */
function readMomo(query: URLSearchParams): PaymentAnswer {
  try {
    const bytes = fromBase64(query.get('data') ?? '');
    const { resultCode } = JSON.parse(new TextDecoder().decode(bytes)) as { resultCode?: unknown };
    // Only the number 0 means paid. The text "0" is 'unclear', and the number 9 is 'failed' with
    // code "9".
    if (resultCode === 0) return { says: 'paid' };
    return typeof resultCode === 'number'
      ? { says: 'failed', code: String(resultCode) }
      : { says: 'unclear' };
  } catch {
    // Text that is not JSON lands here, and so does a JSON null, which can't be destructured.
    return { says: 'unclear' };
  }
}
