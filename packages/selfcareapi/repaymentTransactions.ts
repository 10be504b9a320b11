/*
 * Describes repaying a contract through an outside payment provider. A create call sends contract
 * number, amount and currency, and gets back the transaction as `repaymentInfo` together with what
 * the hand-over needs, such as an address, a token or a request text. Afterwards the transaction
 * can be read or cancelled by its id. Moca has three further calls, which name the transaction in
 * the body instead of the path.
 */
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

/**
 * This one shape serves the seven create replies, the detail read and the Moca confirmation, so a
 * change reaches nine endpoints. `createdDate` is a plain `number` here, not a `dateTime`.
 */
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

/**
 * The bodies that nest this mark the object as `required`, but none of its own fields is marked
 * so.
 */
export const RepaymentTransactionCreateDto = model({
  contractNumber: text,
  amount: decimal,
  currencyCode: word,
});
export type RepaymentTransactionCreateDto = TypeOf<typeof RepaymentTransactionCreateDto>;

// One pair for each payment provider: what creates a transaction, and what hands the customer over.

const ViettelRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  returnUrl: text,
  cancelUrl: text,
});

const ViettelRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});

const MocaRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  client: text,
});

/**
 * `partnerTxID` ends in a capital D, unlike the other ids here; the name has to match the JSON.
 */
const MocaRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  request: text,
  partnerTxID: text,
});

const ZalopayRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
});

/**
 * No address comes back in this case: the hand-over goes by token and a numeric app id.
 */
const ZalopayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  zpTransToken: text,
  appId: number,
});

const ShopeepayRepaymentTransactionCreateDto = model({
  repaymentInfo: required(RepaymentTransactionCreateDto),
  returnUrl: text,
});

const ShopeepayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  redirectUrl: text,
});

/**
 * The odd one out: contract, amount and currency lie flat in the body instead of in a nested
 * object, and `amount` itself is required.
 */
const VnpayRepaymentTransactionCreateDto = model({
  contractNumber: text,
  amount: required(decimal),
  currencyCode: word,
});

const VnpayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});

/**
 * Momo and Onepay send the nested object as `repaymentTransaction` but get `repaymentInfo` back.
 * Viettel, Moca, Zalopay and Shopeepay use `repaymentInfo` both ways, so the request tables cannot
 * be swapped.
 */
const MomoRepaymentTransactionCreateDto = model({
  repaymentTransaction: required(RepaymentTransactionCreateDto),
  callbackUrl: text,
  client: text,
});

/**
 * `target` takes the place that `paymentUrl` or `redirectUrl` has for other providers; the fixture
 * puts an address in it.
 */
const MomoInitResponse = model({ repaymentInfo: RepaymentTransactionDto, target: text, qrCode: text });

const OnepayRepaymentTransactionCreateDto = model({
  repaymentTransaction: required(RepaymentTransactionCreateDto),
  returnUrl: text,
});

const OnepayRepaymentTransactionDetailDto = model({
  repaymentInfo: RepaymentTransactionDto,
  paymentUrl: text,
});

// The steps of Moca, which hands out a code first.

const MocaConfirmPaymentRequest = model({ transactionId: text, codeVerifier: text, code: text });

const MocaUpdateFailedStatusRequest = model({ transactionId: text, errorName: text });

/**
 * Sends the verifier without a `code`; the confirmation request has fields for both.
 */
const MocaUpdateCodeVerifierRequest = model({ transactionId: text, codeVerifier: text });

/**
 * The three `put` calls declare no reply, so the transaction's new state has to be fetched with
 * `getRepaymentTransaction`. That path has `detail/` before the id, while the cancelling path has
 * the id directly after `transactions/`.
 */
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
