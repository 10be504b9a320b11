import { flag } from '../Field.ts';
import { needs, type Step } from '../Journey.ts';

const isCompleted = flag();

/** The app asks on a screen of its own whether data of the device may be used. */
export const legalConsent: Step = {
  id: 'legalConsent',
  element: { '@name': 'legalConsent', id: 'legalConsent', isCompleted },
  isNeeded: ({ customer }) => customer.asksForConsent === true,
  check: needs(isCompleted, 'Vui lòng đồng ý để tiếp tục.', 'Please agree to go on.'),
};
