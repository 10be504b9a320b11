import type { Step } from '../Journey.ts';
import { amountOf } from './loanTerms.ts';

export const approved: Step = {
  id: 'approved',
  element: (flow) => {
    const amount = amountOf(flow).toLocaleString(flow.say('vi-VN', 'en-VN'));
    return {
      '@name': 'generalForm',
      id: 'approved',
      title: flow.say('Hồ sơ được duyệt', 'Approved'),
      text: flow.say(
        `Chúc mừng! Khoản vay ${amount} đ của bạn đã được duyệt. Bước tiếp theo là ký hợp đồng.`,
        `Congratulations! Your loan of ${amount} VND is approved. Next, you sign the contract.`,
      ),
    };
  },
};
