import { type ApiClient, boolean, defineApi, get, listOf, model, type TypeOf, text } from 'sarvo_api';

const addressValue = { addressValue: text, displayName: text };
const codeAndName = { code: text, name: text };

const StateDetailsDto = model(addressValue);

const DistrictDetailsDto = model(addressValue);

const BranchDetailsDto = model(codeAndName);

const BankBranchDetailsDto = model(codeAndName);

const BankDetailsDtoStandingInstruction = model({
  netBanking: boolean,
  debitCard: boolean,
  eSign: boolean,
});

const BankDetailsDtoBank = model({
  syncCode: text,
  district: DistrictDetailsDto,
  state: StateDetailsDto,
  branchDetail: BranchDetailsDto,
  bankDetails: BankBranchDetailsDto,
});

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

const BankStatesListItem = model(codeAndName);

const BankDistrictsListItem = model(codeAndName);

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
