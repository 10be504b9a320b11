/*
 * Congratulates the customer on the approved card or loan.
 */
import type { Step } from '../Journey.ts';
import { cardOf } from './cardOffer.ts';
import { amountOf } from './loanTerms.ts';

export const approved: Step = {
  id: 'approved',
  element: (flow) => {
    // Grouped in the Vietnamese way for both languages: 30000000 becomes 30.000.000.
    const amount = amountOf(flow).toLocaleString('vi-VN');
    // This phrase is put into the middle of the sentence below. The no-break space keeps the
    // amount and its currency sign on one line.
    const product = cardOf(flow)
      ? flow.say(`Thẻ tín dụng với hạn mức ${amount}\u00a0₫`, `credit card with a limit of ${amount}\u00a0₫`)
      : flow.say(`Khoản vay ${amount}\u00a0₫`, `loan of ${amount}\u00a0₫`);
    return {
      '@name': 'generalForm',
      id: 'approved',
      title: flow.say('Hồ sơ được duyệt', 'Approved'),
      text: flow.say(
        `Chúc mừng! ${product} của bạn đã được duyệt. Bước tiếp theo là ký hợp đồng.`,
        `Congratulations! Your ${product} is approved. Next, you sign the contract.`,
      ),
    };
  },
};
