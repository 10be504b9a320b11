import {
  type ApiClient,
  defineApi,
  get,
  listOf,
  model,
  number,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

// Amounts, dates and flags of a mandate travel as texts.

export const DdmDetailsLimit = model({
  amount: text,
  currency: word,
});
export type DdmDetailsLimit = TypeOf<typeof DdmDetailsLimit>;

export const DdmLoanType = oneOf('CASH_LOAN', 'CD_LOAN', 'EMI_LOAN', 'LUMAR_LOAN');
export type DdmLoanType = TypeOf<typeof DdmLoanType>;

export const DdmDetailsDdmContract = model({
  emiAmount: text,
  maxAmount: text,
  loanType: required(DdmLoanType),
  commodityCategory: text,
});
export type DdmDetailsDdmContract = TypeOf<typeof DdmDetailsDdmContract>;

export const DdmDetails = model({
  contractNumber: text,
  ddmStatus: word,
  ddmCode: text,
  contractStatus: word,
  validTo: text,
  validFrom: text,
  accountNumber: text,
  bankCode: text,
  expiryDate: text,
  accountHolderName: text,
  accountType: word,
  bankBranchCode: text,
  micr: text,
  limit: DdmDetailsLimit,
  setupStartDate: text,
  setupEndDate: text,
  bankName: text,
  ifsc: text,
  ddmContract: DdmDetailsDdmContract,
});
export type DdmDetails = TypeOf<typeof DdmDetails>;

export const AccountTypeDetails = model({
  code: text,
  value: text,
});
export type AccountTypeDetails = TypeOf<typeof AccountTypeDetails>;

export const GetDdmDetailsDdmConfigurations = model({
  utiltiyNumber: text, // Spelt like this by the back-end.
  corporateName: text,
  purpose: text,
  frequency: word,
  frequencyDisplayName: text,
  limit: text,
  emiInclusionDays: number,
  accountTypes: listOf(AccountTypeDetails),
});
export type GetDdmDetailsDdmConfigurations = TypeOf<typeof GetDdmDetailsDdmConfigurations>;

export const GetDdmDetails = model({
  ddmDetails: listOf(DdmDetails),
  nextDueDate: text,
  ddmConfigurations: GetDdmDetailsDdmConfigurations,
});
export type GetDdmDetails = TypeOf<typeof GetDdmDetails>;

export const DDMStatus = model({
  status: word,
  comfirmationStatus: text, // Spelt like this by the back-end.
  ddmFlow: word,
  isPresent: text,
  isScanMandateUploaded: text,
});
export type DDMStatus = TypeOf<typeof DDMStatus>;

export const BankDetailsRequest = model({
  bankBranchCode: text,
  ifsc: text,
  micr: text,
  accountNumber: text,
  holderName: text,
  accountType: word,
});
export type BankDetailsRequest = TypeOf<typeof BankDetailsRequest>;

export const InlineResponse2001 = model({
  content: text,
});
export type InlineResponse2001 = TypeOf<typeof InlineResponse2001>;

export const ScanMandateRequest = model({
  content: text,
});
export type ScanMandateRequest = TypeOf<typeof ScanMandateRequest>;

export const ScanMandateResponse = model({
  status: word,
  message: text,
});
export type ScanMandateResponse = TypeOf<typeof ScanMandateResponse>;

/** Asks the customer's bank to let the lender collect. It takes the place of one that the customer left unanswered. */
export const EMandateRequest = model({
  authenticationMode: word,
  accountHolderName: text,
  accountNumber: text,
  accountType: word,
  bankCode: text,
  bankBranchCode: text,
  ifsc: text,
  micr: text,
});
export type EMandateRequest = TypeOf<typeof EMandateRequest>;

/** `waiting` for the customer, who answers at the bank's. */
export const EMandateStatus = oneOf('waiting', 'submitted', 'refused');
export type EMandateStatus = TypeOf<typeof EMandateStatus>;

export const EMandate = model({
  eMandateId: required(text),
  status: required(EMandateStatus),
  authenticationMode: word,
  /** Who leads the customer to the bank. */
  vendor: word,
});
export type EMandate = TypeOf<typeof EMandate>;

export const DirectDebitApi = defineApi('DirectDebitApi', 'tiro_api_zud', {
  directDebitContractsContractCodeDdmDetailsGet: get('/direct-debit/contracts/{contractCode}/ddm-details', {
    reply: GetDdmDetails,
  }),
  directDebitContractsContractCodeDdmStatusGet: get('/direct-debit/contracts/{contractCode}/ddmStatus', {
    reply: DDMStatus,
  }),
  directDebitContractsContractCodeEMandatePost: post('/direct-debit/contracts/{contractCode}/e-mandate', {
    isProposed: true,
    body: EMandateRequest,
    reply: EMandate,
  }),
  directDebitContractsContractCodeEMandateGet: get('/direct-debit/contracts/{contractCode}/e-mandate', {
    isProposed: true,
    reply: EMandate,
  }),
  directDebitScannedMandateApplicationIdCreatePost: post(
    '/direct-debit/scannedMandate/{applicationId}/create',
    {
      body: BankDetailsRequest,
      reply: InlineResponse2001,
    },
  ),
  directDebitScannedMandateContractDocumentsApplicationIdUploadsPost: post(
    '/direct-debit/scannedMandate/contractDocuments/{applicationId}/uploads',
    { body: ScanMandateRequest, reply: ScanMandateResponse },
  ),
});
export type DirectDebitApi = ApiClient<typeof DirectDebitApi>;
