/*
 * Greets the customer by first name and titles the page by product: `VCC` means a card
 * application, anything else a loan. Without a name, the Vietnamese text says `bạn` and the
 * English one just "Hello!".
 */
import type { Step } from '../Journey.ts';

export const welcome: Step = {
  id: 'welcome',
  element: ({ say, customer, initData }) => ({
    '@name': 'generalForm',
    id: 'welcome',
    title:
      initData.productType === 'VCC'
        ? say('Đăng ký thẻ', 'Card application')
        : say('Đăng ký vay', 'Loan application'),
    text: say(
      `Chào ${customer.firstName || 'bạn'}! Hồ sơ chỉ mất vài phút. Bạn có thể dừng lại và tiếp tục bất cứ lúc nào.`,
      `Hello${customer.firstName && ` ${customer.firstName}`}! This takes a few minutes. You can stop and go on at any time.`,
    ),
  }),
};
