/*
 * Describes a promise to pay in two calls: a GET tells whether a contract is eligible and within
 * which amounts, and a POST submits a date and an amount for evaluation. The eligibility reply
 * holds the last promise in the same shape that the evaluation returns.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  model,
  number,
  post,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

export const PtpEvaluationResponse = model({
  requestId: text,
  entityId: text,
  entityType: word,
  promiseDate: dateTime,
  promiseAmount: number,
  paymentMethod: word,
  delinquencyReason: text,
  comment: text,
  promiseEvaluationResult: text,
  status: word,
});
export type PtpEvaluationResponse = TypeOf<typeof PtpEvaluationResponse>;

export const PtpEligibilityResponse = model({
  entityId: text,
  entityType: word,
  ptpEligible: boolean,
  minimumAmount: number,
  totalAmount: number,
  minimumRate: number,
  maximalLength: number,
  dpd: number,
  dueDate: dateTime,
  hasActivePTP: boolean,
  lastPTP: PtpEvaluationResponse,
});
export type PtpEligibilityResponse = TypeOf<typeof PtpEligibilityResponse>;

/**
 * The date is `text` here but `dateTime` in the replies, so the caller has to format it before
 * sending.
 */
const PtpEvaluationRequest = model({
  entityId: text,
  promiseDate: text,
  promiseAmount: number,
});

export const VnRepaymentPtpApi = defineApi('VnRepaymentPtpApi', 'tiro_api_zud', {
  getPtpEligibility: get('/repayment/ptp/eligibility/{contractNumber}', { reply: PtpEligibilityResponse }),
  submitPtpEvaluation: post('/repayment/ptp/evaluation', {
    body: PtpEvaluationRequest,
    reply: PtpEvaluationResponse,
  }),
});
export type VnRepaymentPtpApi = ApiClient<typeof VnRepaymentPtpApi>;
