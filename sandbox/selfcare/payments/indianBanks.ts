/*
 * Builds a directory of invented branches by giving each bank a branch in every listed
 * neighbourhood. Codes are computed from positions in the two tables, so the result is the same at
 * each start. requireBranch checks mandate requests against this directory.
 */
import type { BankDetailsDto } from 'selfcareapi/bankDetails';
import type { BankDetailsRequest } from 'selfcareapi/directDebit';
import { refusal } from '../../replies.ts';

/** What a bank's customers can prove a mandate with: net banking, a debit card, an electronic signature. */
type Ways = readonly ('netBanking' | 'debitCard' | 'eSign')[];

/**
 * The order counts: a bank's position goes into its MICR codes, so add new banks at the end. An
 * empty list of ways makes emandate false for the bank's branches.
 */
const banks: Readonly<Record<string, readonly [name: string, ways: Ways]>> = {
  TARB: ['Tarang Bank', ['netBanking', 'debitCard', 'eSign']],
  ARVB: ['Aravali Bank', ['netBanking', 'debitCard']],
  BNYB: ['Banyan Bank', ['eSign']],
  CHMB: ['Chambal Cooperative Bank', []],
  GODB: ['Godavari Bank', ['debitCard', 'eSign']],
  KAVB: ['Kaveri Gramin Bank', ['eSign']],
  MALB: ['Malabar Coast Bank', ['netBanking', 'debitCard', 'eSign']],
  SAHB: ['Sahyadri Bank', ['netBanking']],
};

/**
 * Branches are numbered in this order across cities. Inserting a neighbourhood in the middle
 * renumbers those after it, and with them their IFSC and MICR codes.
 */
const cities = [
  ['KA', 'Karnataka', 'BLR', 'Bengaluru', ['Indiranagar', 'Jayanagar', 'Malleshwaram']],
  ['KA', 'Karnataka', 'MYS', 'Mysuru', ['Gokulam', 'Saraswathipuram']],
  ['KL', 'Kerala', 'KOC', 'Kochi', ['Fort Kochi', 'Kakkanad']],
  ['MH', 'Maharashtra', 'MUM', 'Mumbai', ['Andheri West', 'Bandra', 'Dadar', 'Powai']],
  ['MH', 'Maharashtra', 'PUN', 'Pune', ['Baner', 'Kothrud', 'Shivajinagar']],
  ['TN', 'Tamil Nadu', 'CHE', 'Chennai', ['Adyar', 'Mylapore']],
] as const;

export const branches: readonly BankDetailsDto[] = Object.entries(banks).flatMap(
  ([bankCode, [bankName, ways]], bankIndex) => {
    const places = cities.flatMap(([state, stateName, city, cityName, names]) =>
      names.map((name) => ({ state, stateName, city, cityName, name })),
    );
    return places.map(({ state, stateName, city, cityName, name }, index) => {
      // Counts from 1 and through all cities of a bank. Gokulam comes fourth, so at Aravali Bank,
      // the second bank, it has IFSC ARVB0000004, MICR 401000004 and the unpadded branch code 4.
      const number = String(index + 1);
      return {
        micr: `${400 + bankIndex}${number.padStart(6, '0')}`,
        ifsc: `${bankCode}0${number.padStart(6, '0')}`,
        emandate: ways.length > 0,
        ptEnable: true,
        bankDisctrictDisplayName: cityName,
        standingInstruction: {
          netBanking: ways.includes('netBanking'),
          debitCard: ways.includes('debitCard'),
          eSign: ways.includes('eSign'),
        },
        bank: {
          syncCode: `${bankCode}${number}`,
          state: { addressValue: state, displayName: stateName },
          district: { addressValue: city, displayName: cityName },
          branchDetail: { code: number, name },
          bankDetails: { code: bankCode, name: bankName },
        },
      };
    });
  },
);

/** Banks refuse mandates for branches that there are none of. */
export function requireBranch({
  ifsc,
  micr,
  bankBranchCode,
}: Pick<BankDetailsRequest, 'ifsc' | 'micr' | 'bankBranchCode'>): void {
  // All three codes must belong to the same branch; a real IFSC with the MICR of another branch is
  // refused.
  const isBranch = branches.some(
    (it) => it.ifsc === ifsc && it.micr === micr && it.bank?.branchDetail?.code === bankBranchCode,
  );
  if (!isBranch) throw refusal(400);
}
