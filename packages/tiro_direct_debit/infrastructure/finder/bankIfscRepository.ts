/*
 * Reads the directory of banks from the back-end and turns its answers into entries and branches.
 * A caller goes down one level at a time by adding the code of the entry chosen to the list it
 * asks with, and gets whole branches at the last level. A known IFSC leads straight to its branch.
 * Either way, failures come back as results.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { compareTexts, Failure, Logger } from 'sarvo_shared_core';
import { BankDetailsApi, type BankDetailsDto, type BankListItem } from 'selfcareapi/bankDetails';
import type { BankDetailsModel } from '../../domain/finder/BankDetailsModel.ts';
import type { DirectoryEntry } from '../../domain/finder/directory.ts';

/**
 * The IFSC is passed apart from the answer: a lookup by code keeps the code that was asked for.
 * Ways of proving a mandate that the answer leaves out count as not offered.
 */
const toBranch = (
  { micr, bank, emandate = false, standingInstruction = {}, ...dto }: BankDetailsDto,
  ifsc: string,
): BankDetailsModel => {
  const { netBanking = false, debitCard = false, eSign = false } = standingInstruction;
  return {
    ifsc,
    micr,
    bankName: bank?.bankDetails?.name,
    bankCode: bank?.bankDetails?.code,
    syncCode: bank?.syncCode,
    branchName: bank?.branchDetail?.name,
    branchCode: bank?.branchDetail?.code,
    stateName: bank?.state?.displayName,
    districtName: bank?.district?.displayName ?? dto.bankDisctrictDisplayName,
    emandate,
    standingInstruction: { netBanking, debitCard, eSign },
  };
};

/** What has no code leads nowhere. */
const toEntry = ({ code, name = code }: BankListItem): readonly DirectoryEntry[] =>
  code && name ? [{ code, name }] : [];

const toBranchEntry = (dto: BankDetailsDto): readonly DirectoryEntry[] => {
  if (!dto.ifsc) return [];
  const branch = toBranch(dto, dto.ifsc);
  return [{ code: branch.ifsc, name: branch.branchName ?? branch.ifsc, branch }];
};

/** The lender's directory of Indian banks and their branches. */
export function bankIfscRepository(di: ServiceLocator) {
  const api = di.get(BankDetailsApi);
  // Mapping and sorting happen inside the call too, so an error there becomes a failure like one
  // of the request.
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error in the directory of banks',
    });
  // The first code that is missing or empty decides what is listed: [] gives banks, ['BANK'] its
  // states, ['BANK', 'MH'] the districts there, and a third code the branches. Only the list of
  // banks heeds eMandate.
  const list = async (
    [bankCode, bankStateCode, bankDistrictCode]: readonly string[],
    eMandate: boolean,
  ): Promise<readonly DirectoryEntry[]> => {
    if (!bankCode) return (await api.v1ListsBanksGet({ eMandate })).flatMap(toEntry);
    if (!bankStateCode) return (await api.v1ListsBanksBankCodeStatesGet({ bankCode })).flatMap(toEntry);
    const state = { bankCode, bankStateCode };
    if (!bankDistrictCode) {
      return (await api.v1ListsBanksBankCodeStatesBankStateCodeDistrictsGet(state)).flatMap(toEntry);
    }
    const branches = await api.v1ListsBanksBankCodeStatesBankStateCodeDistrictsBankDistrictCodeBranchesGet({
      ...state,
      bankDistrictCode,
    });
    return branches.flatMap(toBranchEntry);
  };
  return {
    getIfscDetails: (ifscCode: string) =>
      ask(async () => toBranch(await api.v1BanksIfscCodeIfscGet({ ifscCode }), ifscCode)),
    /** What lies in the part of the directory that these codes lead to, by name. */
    getEntries: (codes: readonly string[], eMandate = false) =>
      ask(async () => (await list(codes, eMandate)).toSorted((a, b) => compareTexts(a.name, b.name))),
  };
}
