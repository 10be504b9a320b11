/*
 * Lets a client walk down from banks to states, districts and branches, or look up one branch by
 * IFSC. Every list is derived from the same flat directory of branches: branchesIn narrows it to a
 * place, and areasOf reduces the hits to distinct areas.
 */
import { BankDetailsApi, type BankDetailsDto } from 'selfcareapi/bankDetails';
import { refusal } from '../../replies.ts';
import { serveApi } from '../serveApi.ts';
import { branches } from './indianBanks.ts';

interface Place {
  readonly bankCode: string | number;
  readonly bankStateCode?: string | number;
  readonly bankDistrictCode?: string | number;
}

/**
 * Bank, state and district must match strictly, so the number 1 does not equal the text "1". State
 * and district are skipped when absent, which lets all three levels share this filter.
 */
const branchesIn = ({ bankCode, bankStateCode, bankDistrictCode }: Place) =>
  branches.filter(
    ({ bank }) =>
      bank?.bankDetails?.code === bankCode &&
      (!bankStateCode || bank.state?.addressValue === bankStateCode) &&
      (!bankDistrictCode || bank.district?.addressValue === bankDistrictCode),
  );

type Bank = NonNullable<BankDetailsDto['bank']>;

/** What the branches lie in, each once. */
function areasOf(found: readonly BankDetailsDto[], areaOf: (bank: Bank) => readonly (string | undefined)[]) {
  const areas = found.map(({ bank = {} }) => areaOf(bank));
  // The map keeps one entry per code, in order of first appearance; with differing names the last
  // would win. Five branches in Karnataka give one KA.
  return [...new Map(areas.map(([code, name]) => [code, { code, name }])).values()];
}

/** The directory of Indian banks and their branches. */
export const branchRoutes = serveApi(BankDetailsApi, {
  v1BanksIfscCodeIfscGet({ ifscCode }) {
    const branch = branches.find(({ ifsc }) => ifsc === ifscCode);
    if (!branch) throw refusal(404);
    return branch;
  },
  v1ListsBanksGet: ({ eMandate }) =>
    areasOf(
      branches.filter(({ standingInstruction }) => !eMandate || standingInstruction?.eSign),
      ({ bankDetails }) => [bankDetails?.code, bankDetails?.name],
    ),
  v1ListsBanksBankCodeStatesGet: (place) =>
    areasOf(branchesIn(place), ({ state }) => [state?.addressValue, state?.displayName]),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsGet: (place) =>
    areasOf(branchesIn(place), ({ district }) => [district?.addressValue, district?.displayName]),
  v1ListsBanksBankCodeStatesBankStateCodeDistrictsBankDistrictCodeBranchesGet: branchesIn,
});
