import type { Step } from '../Journey.ts';
import { rejected } from './endings.ts';

const secondsToDecide = 20;

/** The lender looks at the application. Who owes something gets nothing. */
export const decision: Step = {
  id: 'decision',
  element: ({ say }) => ({
    '@name': 'generalForm',
    id: 'decision',
    title: say('Xét duyệt hồ sơ', 'Your application'),
    text: say(
      'Chúng tôi đang xem hồ sơ của bạn. Vui lòng quay lại sau ít phút.',
      'We are looking at your application. Please come back in a moment.',
    ),
  }),
  secondsToWait: secondsToDecide,
  isDone: ({ secondsInStep }) => secondsInStep >= secondsToDecide,
  next: ({ customer }) =>
    customer.loans?.some(({ paid, term, dueIn }) => paid < term && dueIn < 0) ? rejected : undefined,
};
