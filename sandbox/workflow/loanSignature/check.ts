import shops from '../../selfcare/origination/shops.json' with { type: 'json' };
import { flag } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';

const isDone = flag();

/** Nobody goes anywhere here: the customer has been to the shop after a minute. */
export const mustVisitShop = ({ customer, step, secondsInStep }: Flow): boolean =>
  customer.mustVisitShop === true && step.id === 'check' && secondsInStep < 60;

const aWeek = 7 * 24 * 60 * 60 * 1000;

/** Electronic services and the customer's papers come before the signature. */
export const check: Step = {
  id: 'check',
  element(flow) {
    const { customer, initData } = flow;
    const [shop] = shops;
    return {
      '@name': 'loanSignatureCheck',
      id: 'loanSignatureCheckId',
      applicationCode: initData.ApplicationCode,
      otpPhoneNumber: customer.phoneNumber,
      isDone,
      ...(customer.mustVisitShop && {
        posName: shop?.shopName,
        posAddress: shop?.shopAddress,
        posTime: new Date(Date.now() + aWeek).toISOString(),
      }),
    };
  },
  isDone: (flow) =>
    flow.get(isDone) === true || (flow.customer.mustVisitShop === true && !mustVisitShop(flow)),
};
