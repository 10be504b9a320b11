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

const DdmDetailsLimit = model({
  amount: text,
  currency: word,
});

export const DdmLoanType = oneOf('CASH_LOAN', 'CD_LOAN', 'EMI_LOAN', 'LUMAR_LOAN');
export type DdmLoanType = TypeOf<typeof DdmLoanType>;

const DdmDetailsDdmContract = model({
  emiAmount: text,
  maxAmount: text,
  loanType: required(DdmLoanType),
  commodityCategory: text,
});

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

const AccountTypeDetails = model({
  code: text,
  value: text,
});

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

const GetDdmDetails = model({
  ddmDetails: listOf(DdmDetails),
  nextDueDate: text,
  ddmConfigurations: GetDdmDetailsDdmConfigurations,
});

const DDMStatus = model({
  status: word,
  comfirmationStatus: text, // Spelt like this by the back-end.
  ddmFlow: word,
  isPresent: text,
  isScanMandateUploaded: text,
});

export const BankDetailsRequest = model({
  bankBranchCode: text,
  ifsc: text,
  micr: text,
  accountNumber: text,
  holderName: text,
  accountType: word,
});
export type BankDetailsRequest = TypeOf<typeof BankDetailsRequest>;

const InlineResponse2001 = model({
  content: text,
});

const ScanMandateRequest = model({
  content: text,
});

const ScanMandateResponse = model({
  status: word,
  message: text,
});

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

const EMandate = model({
  eMandateId: required(text),
  status: required(EMandateStatus),
  authenticationMode: word,
  /** Who leads the customer to the bank. */
  vendor: word,
});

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
