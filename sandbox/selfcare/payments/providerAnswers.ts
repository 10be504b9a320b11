import type { Provider, Repayment } from './repayments.ts';

/** What a customer can do on a provider's page. `late`: the provider doesn't know yet whether it has the money. */
export type Ending = 'paid' | 'failed' | 'cancelled' | 'late';

type Answer = (ending: Ending, repayment: Repayment) => Record<string, string>;

const table =
  (name: string, codes: Readonly<Record<Ending, string>>): Answer =>
  (ending) => ({ [name]: codes[ending] });

const momo: Answer = (ending, { id, amount, contractNumber }): Record<string, string> => {
  if (ending === 'late') return {};
  const resultCode = { paid: 0, failed: 1001, cancelled: 1006 }[ending];
  const data = {
    resultCode,
    reference1: contractNumber,
    amount,
    paymentId: id,
    message: 'Kết quả giao dịch',
  };
  return { data: Buffer.from(JSON.stringify(data)).toString('base64') };
};

/** What each provider adds to the address that it sends the customer back to. */
export const providerAnswers: Readonly<Record<Provider, Answer>> = {
  onepay: table('vpc_TxnResponseCode', { paid: '0', failed: '7', cancelled: '99', late: '' }),
  viettel: table('error_code', { paid: '00', failed: '16', cancelled: 'V06', late: '' }),
  vnpay: table('vnp_ResponseCode', { paid: '00', failed: '51', cancelled: '24', late: '' }),
  shopeepay: table('result_code', { paid: '100', failed: '202', cancelled: '201', late: '203' }),
  zalopay: table('code', { paid: '1', failed: '-5', cancelled: '-4', late: '' }),
  payu: table('answer', { paid: 'Success', failed: 'Failure', cancelled: 'Cancelled', late: '' }),
  momo,
  // Its customers only agree: the money is taken afterwards.
  moca: (ending, { id }): Record<string, string> =>
    ending === 'paid' || ending === 'late' ? { code: `agreed-${id}` } : { error: 'access_denied' },
};
