/*
 * Describes the endpoints that list banks, check a bank account or card, and have an account's
 * statements analysed. Each model is a runtime value, and the exported type of the same name is
 * derived from it, so a field is changed in the model alone. The analysis takes two steps on one
 * path: a post starts it and answers with the page to open, and a get with the same application
 * code then tells how far it has come.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  get,
  listOf,
  model,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

export const BankInfoDto = model({
  bankCode: text,
  bankName: text,
  bankBranchSyncCode: text,
});
export type BankInfoDto = TypeOf<typeof BankInfoDto>;

/**
 * The query tells banks for accounts from banks for cards. A bank's bankCode has the same name in
 * both validation requests below.
 */
export const GetListOfBanksApi = defineApi('GetListOfBanksApi', 'tiro_api_zud', {
  vnAccountValidationBankListGet: get('/vn-account-validation/bank-list', {
    query: { bankType: oneOf('account', 'card') },
    reply: listOf(BankInfoDto),
  }),
});
export type GetListOfBanksApi = ApiClient<typeof GetListOfBanksApi>;

/**
 * Differs from the card request only in accountNumber, which stands there as cardNumber.
 */
const BankAccountValidateRequestV1 = model({
  contractCode: text,
  accountNumber: text,
  bankCode: text,
});

const BankAccountValidateResponseV1 = model({
  accountHolderName: text,
});

/** The body of a refusal, which comes with status 422. */
export const BankAccountValidateErrorResponseV1 = model({
  errorCode: word,
});
export type BankAccountValidateErrorResponseV1 = TypeOf<typeof BankAccountValidateErrorResponseV1>;

/**
 * Only the reply of a success is named here. The model of a refusal is exported by itself, for
 * whoever handles the 422, since this definition doesn't refer to it.
 */
export const ValidateBankAccountApi = defineApi('ValidateBankAccountApi', 'tiro_api_zud', {
  vnAccountValidationValidateBankAccountPost: post('/vn-account-validation/validate/bank-account', {
    body: BankAccountValidateRequestV1,
    reply: BankAccountValidateResponseV1,
  }),
});
export type ValidateBankAccountApi = ApiClient<typeof ValidateBankAccountApi>;

const CardAccountValidateRequestV1 = model({
  contractCode: text,
  cardNumber: text,
  bankCode: text,
});

/**
 * Holds more than the bank account's reply: besides the holder's name come the issuer, a reference
 * number and a shortened card number.
 */
const CardAccountValidateResponseV1 = model({
  cardIssuerName: text,
  cardReferenceNumber: text,
  truncatedPan: text,
  accountHolderName: text,
});

export const ValidateCardAccountApi = defineApi('ValidateCardAccountApi', 'tiro_api_zud', {
  vnAccountValidationValidateCardAccountPost: post('/vn-account-validation/validate/card-account', {
    body: CardAccountValidateRequestV1,
    reply: CardAccountValidateResponseV1,
  }),
});
export type ValidateCardAccountApi = ApiClient<typeof ValidateCardAccountApi>;

/**
 * Its branch code is bankBranchSynchronizationCode, while BankInfoDto says bankBranchSyncCode.
 * Copying one object's fields into the other by spreading would leave that code behind, so it has
 * to be mapped by name.
 */
export const BankAccountInfoDTO = model({
  bankCode: text,
  bankName: text,
  bankSynchronizationCode: text,
  bankBranchCode: text,
  bankBranchSynchronizationCode: text,
  district: text,
  micr: text,
  region: text,
  accountHolderName: text,
  accountNumber: text,
  accountType: word,
});
export type BankAccountInfoDTO = TypeOf<typeof BankAccountInfoDTO>;

const BankAccountInfoResponse = model({
  bankAccountInfoDtos: listOf(BankAccountInfoDTO),
});

/** Who reads the statements of an account that the customer wants to be paid out to. */
const BankAnalysisPageDto = model({
  isPerfios: boolean,
  perfiosUrl: text,
  yodleeUrl: text,
  yodleeParam: text,
  /** Where the firm's page leads on to: the banks whose customers sign in there. */
  bankHosts: listOf(text),
});

/**
 * Exported, unlike the models of the validation requests, so that callers can name its type when
 * they build the body.
 */
export const BankAnalysisRequest = model({
  mode: oneOf('netbankingFetch', 'statement'),
  consentVersion: word,
  /** Where the page sends the customer back to. */
  returnUrl: text,
});
export type BankAnalysisRequest = TypeOf<typeof BankAnalysisRequest>;

/**
 * Only status is marked required. Code that reads the account should therefore not take it for
 * granted, for example while the status is "none".
 */
export const BankAnalysisDto = model({
  /** `open`: the customer is on the page. `nextProvider`: another one has to read the statements. */
  status: required(oneOf('none', 'open', 'running', 'verified', 'dataMissing', 'nextProvider', 'failed')),
  account: BankAccountInfoDTO,
});
export type BankAnalysisDto = TypeOf<typeof BankAnalysisDto>;

/**
 * Both analysis endpoints need the same applicationCode: with another one, the get would ask about
 * a different analysis from the one that the post began.
 */
export const BankValidationApi = defineApi('BankValidationApi', 'tiro_api_zud', {
  bankAccountAccountsGet: get('/bank-account/accounts', { reply: BankAccountInfoResponse }),
  bankAccountAnalysisApplicationCodePost: post('/bank-account/analysis/{applicationCode}', {
    isProposed: true,
    body: BankAnalysisRequest,
    reply: BankAnalysisPageDto,
  }),
  bankAccountAnalysisApplicationCodeGet: get('/bank-account/analysis/{applicationCode}', {
    isProposed: true,
    reply: BankAnalysisDto,
  }),
});
export type BankValidationApi = ApiClient<typeof BankValidationApi>;
