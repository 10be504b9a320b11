import { monthOfYearInText } from 'sarvo_shared_core';
import type { BannerType } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../page/formatFact.ts';
import type { LoanDetail, LoanInstallmentDetail } from './LoanDetail.ts';
import {
  brokenMonth,
  freeInstallmentsCount,
  isFullRepaymentBanner,
  isOverdue,
  isRunning,
  waivedAmount,
} from './loanSituation.ts';

/** Tells of an `Alert` what it says; all about free instalments carry a gift. */
interface LoanNote {
  readonly type: BannerType;
  readonly text: string;
  readonly icon?: 'gift_outline';
}

const icon = 'gift_outline';
export const giftPaymentFlag = 'us_55993_gift_payment';

/** Whether the customer still can, can't any more, or did earn the loan's free instalments. */
export function giftNoteOf(loan: LoanDetail): LoanNote | undefined {
  const texts = L10nTiroSelfService;
  switch (loan.giftPaymentBanner) {
    case undefined:
      return undefined;
    case 'waitingForFulfillment': {
      const count = freeInstallmentsCount(loan);
      const text =
        count === 1 ? texts.celGiftPaymentBannerWaiting : texts.celGiftPaymentBannerWaitingN(count);
      return { type: 'info', icon, text };
    }
    case 'conditionsBroken': {
      const month = brokenMonth(loan);
      const text = texts.celGiftPaymentBannerBroken(month ? monthOfYearInText(month) : ' ');
      return { type: 'error', icon, text };
    }
    case 'conditionsFulfilled': {
      const saved = formatMoney(waivedAmount(loan), loan.currency);
      return { type: 'success', icon, text: texts.celGiftPaymentBannerFullfilled(saved) };
    }
  }
}

/** The same for one instalment. */
export function giftNoteOfInstallment({ status }: LoanInstallmentDetail): LoanNote | undefined {
  const { celGiftPaymentBannerWaitingRow, celGiftPaymentBannerFullfilledRow } = L10nTiroSelfService;
  if (status === 'freeInstallment') return { type: 'info', icon, text: celGiftPaymentBannerWaitingRow };
  if (status === 'waived') return { type: 'success', icon, text: celGiftPaymentBannerFullfilledRow };
  return undefined;
}

/** What matters most about a loan now: that it is overdue, else its free instalments. */
export function loanNoteOf(loan: LoanDetail, isGiftOn: boolean): LoanNote | undefined {
  const isLate = (isRunning(loan) && isOverdue(loan)) || isFullRepaymentBanner(loan);
  if (isLate) return { type: 'error', text: L10nTiroSelfService.celAlertOverdue };
  return isGiftOn ? giftNoteOf(loan) : undefined;
}
