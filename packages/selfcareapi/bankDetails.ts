import { type ApiClient, boolean, defineApi, get, listOf, model, type TypeOf, text } from 'sarvo_api';

const addressValue = { addressValue: text, displayName: text };
const codeAndName = { code: text, name: text };

export const StateDetailsDto = model(addressValue);
export type StateDetailsDto = TypeOf<typeof StateDetailsDto>;

export const DistrictDetailsDto = model(addressValue);
export type DistrictDetailsDto = TypeOf<typeof DistrictDetailsDto>;

export const BranchDetailsDto = model(codeAndName);
export type BranchDetailsDto = TypeOf<typeof BranchDetailsDto>;

export const BankBranchDetailsDto = model(codeAndName);
export type BankBranchDetailsDto = TypeOf<typeof BankBranchDetailsDto>;

export const BankDetailsDtoStandingInstruction = model({
  netBanking: boolean,
  debitCard: boolean,
  eSign: boolean,
});
export type BankDetailsDtoStandingInstruction = TypeOf<typeof BankDetailsDtoStandingInstruction>;

export const BankDetailsDtoBank = model({
  syncCode: text,
  district: DistrictDetailsDto,
  state: StateDetailsDto,
  branchDetail: BranchDetailsDto,
  bankDetails: BankBranchDetailsDto,
});
export type BankDetailsDtoBank = TypeOf<typeof BankDetailsDtoBank>;

export const BankDetailsDto = model({
  micr: text,
  syncCode: text,
  ifsc: text,
  emandate: boolean,
  ptEnable: boolean,
  bankDisctrictDisplayName: text, // Spelt like this by the back-end.
  standingInstruction: BankDetailsDtoStandingInstruction,
  bank: BankDetailsDtoBank,
});
export type BankDetailsDto = TypeOf<typeof BankDetailsDto>;

export const BankListItem = model(codeAndName);
export type BankListItem = TypeOf<typeof BankListItem>;

export const BankStatesListItem = model(codeAndName);
export type BankStatesListItem = TypeOf<typeof BankStatesListItem>;

export const BankDistrictsListItem = model(codeAndName);
export type BankDistrictsListItem = TypeOf<typeof BankDistrictsListItem>;

export const BankDetailsApi = defineApi('BankDetailsApi', 'tiro_api_zud', {
  v1BanksIfscCodeIfscGet: get('/v1/banks/{ifscCode}/ifsc', { reply: BankDetailsDto }),
  v1ListsBanksGet: get('/v1/lists/banks', { query: { eMandate: boolean }, reply: listOf(BankListItem) }),
  v1ListsBanksBankCodeStatesGet: get('/v1/lists/banks/{bankCode}/states', {
    reply: listOf(BankStatesListItem),
  }),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsGet: get(
    '/v1/lists/banks/{bankCode}/states/{bankStateCode}/districts',
    { reply: listOf(BankDistrictsListItem) },
  ),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsBankDistrictCodeBranchesGet: get(
    '/v1/lists/banks/{bankCode}/states/{bankStateCode}/districts/{bankDistrictCode}/branches',
    { reply: listOf(BankDetailsDto) },
  ),
});
export type BankDetailsApi = ApiClient<typeof BankDetailsApi>;
