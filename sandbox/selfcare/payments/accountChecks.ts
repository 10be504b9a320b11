/*
 * Shows customers' bank accounts and plays the firms that analyse account statements. A POST opens
 * an analysis under the application code and answers with the page to visit; a GET then polls its
 * status. Both share the analyses in the caller's world, and entries can change between the calls.
 * Account details come from the branch directory, joined with the customer's name.
 */
import {
  type BankAnalysisDto,
  type BankAnalysisRequest,
  BankValidationApi,
} from 'selfcareapi/accountValidation';
import { fullNameOf } from '../../customers/Customer.ts';
import { now } from '../../World.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { branches } from './indianBanks.ts';

/** Another firm looks at the statements of an account that a loan is to be paid out to. */
export interface BankAnalysis extends BankAnalysisRequest {
  /** Who can't read them leaves them to the second. */
  readonly provider: 'perfios' | 'yodlee';
  /**
   * Writable because an analysis moves on after it was opened; nextProvider makes the next POST
   * choose the other firm.
   */
  status: BankAnalysisDto['status'];
  /** Until then, the firm is busy. */
  readyAt: number;
}

/** As banks print names: capitals without accents. */
export function holderName(caller: Caller): string {
  // Đ is a letter of its own that NFD does not split into D and a mark, so it is replaced by hand.
  // Capitals come first, which lets one replacement cover đ too: "Đặng" becomes "DANG".
  const name = fullNameOf(customer(caller)).toUpperCase().replaceAll('Đ', 'D');
  return name.normalize('NFD').replace(/\p{M}/gu, '');
}

function accountAt(caller: Caller, { ifsc, number }: { readonly ifsc: string; readonly number: string }) {
  // An unknown IFSC does not fail: the bank's fields stay undefined, while holder and number are
  // still filled in.
  const { micr, bank } = branches.find((it) => it.ifsc === ifsc) ?? {};
  return {
    bankCode: bank?.bankDetails?.code,
    bankName: bank?.bankDetails?.name,
    bankBranchCode: ifsc,
    bankBranchSynchronizationCode: bank?.syncCode,
    district: bank?.district?.displayName,
    region: bank?.state?.displayName,
    micr,
    accountHolderName: holderName(caller),
    accountNumber: number,
    accountType: 'Savings',
  };
}

export const accountCheckRoutes = serveApi(BankValidationApi, {
  bankAccountAccountsGet: (_, caller) => ({
    bankAccountInfoDtos: (customer(caller).bankAccounts ?? []).map((it) => accountAt(caller, it)),
  }),
  bankAccountAnalysisApplicationCodePost({ applicationCode, body }, { world, origin }) {
    const { analyses } = world.selfcare;
    const code = String(applicationCode);
    // Must be read before the entry is replaced below. Any status but nextProvider, or no entry at
    // all, starts again with perfios.
    const provider = analyses.get(code)?.status === 'nextProvider' ? 'yodlee' : 'perfios';
    analyses.set(code, { ...body, provider, status: 'open', readyAt: 0 });
    const page = `${origin}/statements/${encodeURIComponent(code)}`;
    return provider === 'perfios'
      ? { isPerfios: true, perfiosUrl: page, bankHosts: ['netbanking.tarang.example'] }
      : { isPerfios: false, yodleeUrl: page, yodleeParam: 'locale=vi&session=62' };
  },
  bankAccountAnalysisApplicationCodeGet({ applicationCode }, caller) {
    const { status = 'none', readyAt = 0 } =
      caller.world.selfcare.analyses.get(String(applicationCode)) ?? {};
    // The stored status stays hidden until readyAt has passed. With no entry, readyAt is 0 and the
    // answer is none.
    if (readyAt > now(caller.world)) return { status: 'running' };
    const account = { ifsc: 'TARB0000001', number: '50100220062' };
    return { status, ...(status === 'verified' && { account: accountAt(caller, account) }) };
  },
});
