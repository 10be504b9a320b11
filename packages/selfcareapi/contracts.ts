import {
  type ApiClient,
  boolean,
  dateTime,
  decimal,
  defineApi,
  get,
  id,
  integer,
  listOf,
  model,
  oneOf,
  post,
  raw,
  type TypeOf,
  text,
  word,
} from 'sarvo_api';

export const ContractStatus = oneOf(
  'inPreProcess',
  'inProcess',
  'rejected',
  'approved',
  'signed',
  'cancelled',
  'active',
  'paidOff',
  'finished',
  'writtenOff',
  'sold',
  'unknown',
);
export type ContractStatus = TypeOf<typeof ContractStatus>;

export const AccountStatus = oneOf(
  'created',
  'active',
  'pendingClose',
  'closed',
  'writtenOff',
  'paidOff',
  'unknown',
);
export type AccountStatus = TypeOf<typeof AccountStatus>;

export const RepaymentData = model({
  dueAmount: decimal,
  dueDate: dateTime,
  isOverdue: boolean,
  repaymentEligible: boolean,
  dpd: integer,
});
export type RepaymentData = TypeOf<typeof RepaymentData>;

const CreditCardStatus = oneOf(
  'unconfirmed',
  'created',
  'reserved',
  'inactive',
  'renewed',
  'active',
  'blocked',
  'detain',
  'stolen',
  'lost',
  'cancelled',
  'unsupportedInCurrentVersion',
);

const PlasticStatus = oneOf({
  newPlastic: 'new',
  obtained: 'obtained',
  used: 'used',
  invalid: 'invalid',
  unsupportedInCurrentVersion: 'unsupportedInCurrentVersion',
});

export const CreditCardData = model({
  pcid: id,
  activeBlock: text,
  cardStatus: CreditCardStatus,
  latestPlasticStatus: PlasticStatus,
  isVirtual: boolean,
  readyForActivation: boolean,
  maskedCardNumber: text,
  validTo: dateTime,
});
export type CreditCardData = TypeOf<typeof CreditCardData>;

const RevolvingContractType = oneOf('emi', 'lumar', 'creditCard', 'bnpl', 'vastro', 'payLater');

export const VastroCardBlockType = oneOf(
  'permanent',
  'activationControl',
  'collection',
  'suspectedCustomerFraud',
  'unconfirmedTransaction',
  'lostPhone',
  'manualRequest',
);
export type VastroCardBlockType = TypeOf<typeof VastroCardBlockType>;

export const RevolvingContractOverviewDetailDto = model({
  accountNumber: id,
  accountStatus: AccountStatus,
  actualSpend: decimal,
  available: decimal,
  availableMonthlyInstallmentLimit: decimal,
  contractStatus: ContractStatus,
  contractType: RevolvingContractType,
  creditCardData: CreditCardData,
  currency: word,
  dueAmount: decimal,
  dueDate: dateTime,
  isOverdue: boolean,
  isBlocked: boolean,
  isTerminated: boolean,
  repaymentData: RepaymentData,
  signatureDate: dateTime,
  availableShoppingValue: decimal,
  creditLimit: decimal,
  cardBlockType: VastroCardBlockType,
});
export type RevolvingContractOverviewDetailDto = TypeOf<typeof RevolvingContractOverviewDetailDto>;

export const LoanContractType = oneOf('cash', 'mobile');
export type LoanContractType = TypeOf<typeof LoanContractType>;

export const LoanContractOverviewDetailDto = model({
  contractNumber: text,
  contractStatus: ContractStatus,
  loanType: LoanContractType,
  currency: word,
  dueAmount: decimal,
  dueDate: dateTime,
  loanAmount: decimal,
  productName: text,
  productImageUrl: text,
  repaymentData: RepaymentData,
  signatureDate: dateTime,
  paidInstalmentsCount: integer,
  totalInstalmentsCount: integer,
  isOverdue: boolean,
  commodityDescription: text,
});
export type LoanContractOverviewDetailDto = TypeOf<typeof LoanContractOverviewDetailDto>;

export const ContractsOverviewDetailsResponse = model({
  revolvingContracts: listOf(RevolvingContractOverviewDetailDto),
  loanContracts: listOf(LoanContractOverviewDetailDto),
});
export type ContractsOverviewDetailsResponse = TypeOf<typeof ContractsOverviewDetailsResponse>;

export const contractEndpoints = {
  v2ContractsOverviewDetailsGet: get('/v2/contracts/overview/details', {
    query: { statusFilter: listOf(ContractStatus) },
    reply: raw(ContractsOverviewDetailsResponse),
  }),
};

export const ApplicationsApi = defineApi('ApplicationsApi', 'tiro_api_zud', {
  applicationsRefreshPost: post('/applications/refresh'),
});
export type ApplicationsApi = ApiClient<typeof ApplicationsApi>;
