import {
  type ApiClient,
  decimal,
  defineApi,
  get,
  model,
  number,
  post,
  put,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

export const RepaymentTransactionDto = model({
  kubTransactionId: text,
  cuid: text,
  pcsTransactionId: text,
  partnerTransactionId: text,
  contractNumber: text,
  amount: decimal,
  currencyCode: word,
  provider: word,
  paymentStatus: word,
  createdBy: text,
  createdDate: number,
});
export type RepaymentTransactionDto = TypeOf<typeof RepaymentTransactionDto>;

export const RepaymentTransactionCreateDto = model({
  contractNumber: text,
  amount: decimal,
  currencyCode: word,
});
export type RepaymentTransactionCreateDto = TypeOf<typeof RepaymentTransactionCreateDto>;

// One pair for each payment provider: what creates a transaction, and what hands the customer over.

export const ViettelRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  returnUrl: text,
  cancelUrl: text,
});
export type ViettelRepaymentTransactionCreateDto = TypeOf<typeof ViettelRepaymentTransactionCreateDto>;

export const ViettelRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});
export type ViettelRepaymentTransactionDetailDto = TypeOf<typeof ViettelRepaymentTransactionDetailDto>;

export const MocaRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  client: text,
});
export type MocaRepaymentTransactionCreateDto = TypeOf<typeof MocaRepaymentTransactionCreateDto>;

export const MocaRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  request: text,
  partnerTxID: text,
});
export type MocaRepaymentTransactionDetailDto = TypeOf<typeof MocaRepaymentTransactionDetailDto>;

export const ZalopayRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
});
export type ZalopayRepaymentTransactionCreateDto = TypeOf<typeof ZalopayRepaymentTransactionCreateDto>;

export const ZalopayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  zpTransToken: text,
  appId: number,
});
export type ZalopayRepaymentTransactionDetailDto = TypeOf<typeof ZalopayRepaymentTransactionDetailDto>;

export const ShopeepayRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  returnUrl: text,
});
export type ShopeepayRepaymentTransactionCreateDto = TypeOf<typeof ShopeepayRepaymentTransactionCreateDto>;

export const ShopeepayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  redirectUrl: text,
});
export type ShopeepayRepaymentTransactionDetailDto = TypeOf<typeof ShopeepayRepaymentTransactionDetailDto>;

export const VnpayRepaymentTransactionCreateDto = model({
  contractNumber: text,
  amount: required(decimal),
  currencyCode: word,
});
export type VnpayRepaymentTransactionCreateDto = TypeOf<typeof VnpayRepaymentTransactionCreateDto>;

export const VnpayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});
export type VnpayRepaymentTransactionDetailDto = TypeOf<typeof VnpayRepaymentTransactionDetailDto>;

export const MomoRepaymentTransactionCreateDto = model({
  repaymentTransaction: required(RepaymentTransactionCreateDto),
  callbackUrl: text,
  client: text,
});
export type MomoRepaymentTransactionCreateDto = TypeOf<typeof MomoRepaymentTransactionCreateDto>;

export const MomoInitResponse = model({ repaymentInfo: RepaymentTransactionDto, target: text, qrCode: text });
export type MomoInitResponse = TypeOf<typeof MomoInitResponse>;

export const OnepayRepaymentTransactionCreateDto = model({
  repaymentTransaction: required(RepaymentTransactionCreateDto),
  returnUrl: text,
});
export type OnepayRepaymentTransactionCreateDto = TypeOf<typeof OnepayRepaymentTransactionCreateDto>;

export const OnepayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});
export type OnepayRepaymentTransactionDetailDto = TypeOf<typeof OnepayRepaymentTransactionDetailDto>;

// The steps of Moca, which hands out a code first.

export const MocaConfirmPaymentRequest = model({ transactionId: text, codeVerifier: text, code: text });
export type MocaConfirmPaymentRequest = TypeOf<typeof MocaConfirmPaymentRequest>;

export const MocaUpdateFailedStatusRequest = model({ transactionId: text, errorName: text });
export type MocaUpdateFailedStatusRequest = TypeOf<typeof MocaUpdateFailedStatusRequest>;

export const MocaUpdateCodeVerifierRequest = model({ transactionId: text, codeVerifier: text });
export type MocaUpdateCodeVerifierRequest = TypeOf<typeof MocaUpdateCodeVerifierRequest>;

export const VnRepaymentTxnApi = defineApi('VnRepaymentTxnApi', 'tiro_api_zud', {
  createViettelRepaymentTransaction: post('/repayment/transactions/viettel', {
    body: ViettelRepaymentTransactionCreateDto,
    reply: ViettelRepaymentTransactionDetailDto,
  }),
  createMocaRepaymentTransaction: post('/repayment/transactions/moca', {
    body: MocaRepaymentTransactionCreateDto,
    reply: MocaRepaymentTransactionDetailDto,
  }),
  createZalopayRepaymentTransaction: post('/repayment/transactions/zalopay', {
    body: ZalopayRepaymentTransactionCreateDto,
    reply: ZalopayRepaymentTransactionDetailDto,
  }),
  createShopeepayRepaymentTransaction: post('/repayment/transactions/shopeepay', {
    body: ShopeepayRepaymentTransactionCreateDto,
    reply: ShopeepayRepaymentTransactionDetailDto,
  }),
  createVnpayRepaymentTransaction: post('/repayment/transactions/vnpay', {
    body: VnpayRepaymentTransactionCreateDto,
    reply: VnpayRepaymentTransactionDetailDto,
  }),
  createMomoRepaymentTransaction: post('/repayment/transactions/momo', {
    body: MomoRepaymentTransactionCreateDto,
    reply: MomoInitResponse,
  }),
  createOnepayRepaymentTransaction: post('/repayment/transactions/onepay', {
    body: OnepayRepaymentTransactionCreateDto,
    reply: OnepayRepaymentTransactionDetailDto,
  }),

  getRepaymentTransaction: get('/repayment/transactions/detail/{transactionId}', {
    reply: RepaymentTransactionDto,
  }),
  cancelTransaction: put('/repayment/transactions/{transactionId}/cancel'),

  mocaConfirmPayment: post('/repayment/transactions/moca/confirmPayment', {
    body: MocaConfirmPaymentRequest,
    reply: RepaymentTransactionDto,
  }),
  mocaUpdateFailedStatus: put('/repayment/transactions/moca/status', { body: MocaUpdateFailedStatusRequest }),
  updateMocaCodeVerifier: put('/repayment/transactions/moca/codeVerifier', {
    body: MocaUpdateCodeVerifierRequest,
  }),
});
export type VnRepaymentTxnApi = ApiClient<typeof VnRepaymentTxnApi>;
