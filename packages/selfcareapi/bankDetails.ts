/*
 * Describes how a bank branch is found, either directly by its IFSC or step by step through lists.
 * The lists share one plain pair of code and name, whereas both ways end in the full
 * BankDetailsDto.
 */
import { type ApiClient, boolean, defineApi, get, listOf, model, type TypeOf, text } from 'sarvo_api';

const AddressValue = model({ addressValue: text, displayName: text });

/** A bank, or a place where banks have branches. */
export const BankListItem = model({ code: text, name: text });
export type BankListItem = TypeOf<typeof BankListItem>;

const BankDetailsDtoStandingInstruction = model({
  netBanking: boolean,
  debitCard: boolean,
  eSign: boolean,
});

/**
 * Two shapes of named value meet here: district and state have addressValue and displayName, while
 * the branch and the bank have code and name.
 */
const BankDetailsDtoBank = model({
  syncCode: text,
  district: AddressValue,
  state: AddressValue,
  branchDetail: BankListItem,
  bankDetails: BankListItem,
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

/**
 * Each list's code fills the next path: a bank's code leads to its states, a state's to districts,
 * a district's to branches. The earlier codes stay in the path, so a caller has to keep them all.
 * The query is spelt eMandate, but the field of the details emandate.
 */
export const BankDetailsApi = defineApi('BankDetailsApi', 'tiro_api_zud', {
  v1BanksIfscCodeIfscGet: get('/v1/banks/{ifscCode}/ifsc', { reply: BankDetailsDto }),
  v1ListsBanksGet: get('/v1/lists/banks', { query: { eMandate: boolean }, reply: listOf(BankListItem) }),
  v1ListsBanksBankCodeStatesGet: get('/v1/lists/banks/{bankCode}/states', {
    reply: listOf(BankListItem),
  }),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsGet: get(
    '/v1/lists/banks/{bankCode}/states/{bankStateCode}/districts',
    { reply: listOf(BankListItem) },
  ),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsBankDistrictCodeBranchesGet: get(
    '/v1/lists/banks/{bankCode}/states/{bankStateCode}/districts/{bankDistrictCode}/branches',
    { reply: listOf(BankDetailsDto) },
  ),
});
export type BankDetailsApi = ApiClient<typeof BankDetailsApi>;
