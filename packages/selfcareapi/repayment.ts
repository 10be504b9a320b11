/*
 * Describes two reads for repaying: the contracts with what is due on them, and the virtual bank
 * account for one contract number. Loans and revolving accounts come in separate lists, because
 * they are identified and billed through different fields.
 */
import {
  type ApiClient,
  dateTime,
  decimal,
  defineApi,
  get,
  integer,
  listOf,
  model,
  required,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

const LoanContractDto = model({
  contractNumber: text,
  /** "CEL" for an instalment loan, "REL" for a revolving account. */
  contractType: word,
  loanType: word,
  contractStatus: word,
  productImageUrl: text,
  productName: text,
  dueDate: dateTime,
  currency: word,
  dueAmount: decimal,
  totalOutstandingDebt: decimal,
  /** Days past due. */
  dpd: integer,
});

/**
 * Three sums that must not be mixed up: the fixture has 50000 as the minimum due, 900000 as the
 * total due and 2400000 as the outstanding balance.
 */
const RevolvingContractDto = model({
  accountNumber: text,
  accountStatus: word,
  /** As for `LoanContractDto`. */
  contractType: word,
  contractStatus: word,
  currency: word,
  minimumDueAmount: decimal,
  totalAmountDue: decimal,
  dueDate: dateTime,
  /** "BNPL" for a buy-now-pay-later account. */
  kubProductType: word,
  dpd: integer,
  outstandingBalance: decimal,
});

export const RepaymentContractListDto = model({
  loanContracts: listOf(LoanContractDto),
  revolvingContracts: listOf(RevolvingContractDto),
});
export type RepaymentContractListDto = TypeOf<typeof RepaymentContractListDto>;

const RepaymentV2ContractVirtualAccountData = model({
  accountName: text,
  bankName: text,
  bankBranch: text,
  virtualAccountNumber: text,
  /** The address of a picture. */
  qrCode: text,
});

/**
 * The reply has a code and message of its own beside `data`, so HTTP success alone does not tell
 * the outcome.
 */
const RepaymentV2ContractVirtualAccountDto = model({
  responseCode: word,
  responseMessage: text,
  data: RepaymentV2ContractVirtualAccountData,
});

/**
 * `minAmount` is a required integer, while the due amounts above are decimals.
 */
export const RepaymentApi = defineApi('RepaymentApi', 'tiro_api_zud', {
  getRepaymentContracts: get('/repayment/contracts', { reply: RepaymentContractListDto }),
  getVirtualAccountV2: get('/repayment/v2/virtualAccounts/{contractNumber}', {
    query: { minAmount: required(integer) },
    reply: RepaymentV2ContractVirtualAccountDto,
  }),
});
export type RepaymentApi = ApiClient<typeof RepaymentApi>;
