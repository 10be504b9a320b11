/*
 * Describes two separate ways to send a payment. `/payments` takes contracts and a sum, and
 * answers with hashes, PayU details and redirect addresses for the next step.
 * `/transaction/v2/payoo` takes a single string and answers with a transaction record.
 */
import {
  type ApiClient,
  dateTime,
  decimal,
  defineApi,
  listOf,
  model,
  optional,
  post,
  raw,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

const PaymentRequestValue = model({
  currency: word,
  amount: decimal,
});

/**
 * `contractId` is a list despite its singular name, while there is one `value` for the whole
 * request.
 */
const PaymentRequest = model({
  contractId: listOf(text),
  method: word,
  channel: word,
  transactionId: text,
  value: PaymentRequestValue,
});

const PaymentResponseHashDetails = model({
  vasMobileSdkHash: text,
  paymentMobileSdkHash: text,
  paymentHash: text,
});

const PaymentResponsePayUDetails = model({
  txnId: text,
  key: text,
});

const PaymentResponseRedirectUrls = model({
  rejectedRedirect: text,
  approvedRedirect: text,
  cancelledRedirect: text,
});

export const PaymentResponse = model({
  environment: word,
  hashDetails: PaymentResponseHashDetails,
  payUDetails: listOf(PaymentResponsePayUDetails),
  redirectUrls: PaymentResponseRedirectUrls,
});
export type PaymentResponse = TypeOf<typeof PaymentResponse>;

/**
 * The body is `optional`, so the call may also be made without one.
 */
export const PaymentsApi = defineApi('PaymentsApi', 'tiro_api_zud', {
  paymentsPost: post('/payments', { body: optional(PaymentRequest), reply: raw(PaymentResponse) }),
});
export type PaymentsApi = ApiClient<typeof PaymentsApi>;

/**
 * The transaction goes out as one string, although the reply spells its fields out one by one.
 */
const PayooEncodeCreateTransactionRequest = model({
  transactionData: text,
});

const PaymentTransactionDto = model({
  id: text,
  total: decimal,
  currencyCode: word,
  transactionNo: text,
  provider: word,
  service: word,
  status: word,
  processedDate: dateTime,
});

export const PaymentTransactionControllerApi = defineApi('PaymentTransactionControllerApi', 'tiro_api_zud', {
  savePaymentV2: post('/transaction/v2/payoo', {
    body: PayooEncodeCreateTransactionRequest,
    // Any reply means that the lender has it.
    reply: raw(PaymentTransactionDto),
  }),
});
export type PaymentTransactionControllerApi = ApiClient<typeof PaymentTransactionControllerApi>;
