/*
 * Fetches bank accounts, the page of the firm that analyses statements, and the result of that
 * analysis. Each method runs through ask, so an error thrown on the way ends as a failed result
 * and not as a rejected promise. What counts as a usable account is decided in toAccount alone,
 * for the list as well as for a verified analysis.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { type BankAccountInfoDTO, BankValidationApi } from 'selfcareapi/accountValidation';
import { bankIfscRepository } from 'tiro_direct_debit/finder';
import type { CheckedAccount, KnownAccount } from '../domain/AccountCheck.ts';
import type { BankAnalysis } from '../domain/BankAnalysis.ts';
import type { StatementsArguments } from '../domain/screens.ts';

/** Without all of this, nothing can be paid to it. */
function toAccount(dto: BankAccountInfoDTO = {}): CheckedAccount | undefined {
  // A missing holder name becomes an empty text and does not rule the account out, unlike the
  // three values tested below.
  const { bankCode, bankName, accountNumber, accountHolderName: holderName = '' } = dto;
  if (!bankCode || !bankName || !accountNumber) return undefined;
  const bank = { bankCode, bankName, bankBranchSyncCode: dto.bankBranchSynchronizationCode };
  return { bank, accountNumber, holderName };
}

/** The accounts that the lender knows of, and the firms that look at others for him. */
export function accountCheckRepository(di: ServiceLocator) {
  const api = di.get(BankValidationApi);
  const { getIfscDetails } = bankIfscRepository(di);
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error in the check of a bank account',
    });
  // Gives a list of one or none, so that flat() in getAccounts drops the unusable accounts.
  const toKnownAccount = async (dto: BankAccountInfoDTO): Promise<readonly KnownAccount[]> => {
    const account = toAccount(dto);
    if (!account) return [];
    const branch = dto.bankBranchCode ? await getIfscDetails(dto.bankBranchCode) : undefined;
    // A failed branch lookup leaves branchName undefined and keeps the account in the list.
    return [{ ...account, branchName: branch?.unwrapOr(undefined)?.branchName }];
  };
  return {
    getAccounts: () =>
      ask(async () => {
        const { bankAccountInfoDtos = [] } = await api.bankAccountAccountsGet();
        // The branches are looked up side by side, and Promise.all keeps the order of the reply.
        return (await Promise.all(bankAccountInfoDtos.map(toKnownAccount))).flat();
      }),

    /** The page of the firm whose turn it is, whose pages belong to it, and its name for analytics. */
    initWebView: (
      { applicationCode, validationMode: mode, consentVersion }: StatementsArguments,
      returnUrl: string,
    ) =>
      ask(async () => {
        const {
          isPerfios,
          perfiosUrl,
          yodleeUrl,
          yodleeParam,
          bankHosts = [],
        } = await api.bankAccountAnalysisApplicationCodePost({
          applicationCode,
          body: { mode, consentVersion, returnUrl },
        });
        // An address that the reply lacks makes new URL throw, which ask turns into a failure.
        const page = new URL((isPerfios ? perfiosUrl : yodleeUrl) ?? '');
        // new URL takes other schemes too: 'javascript:alert(1)' parses, with 'javascript:' as its
        // protocol, and is stopped here.
        if (!/^https?:$/.test(page.protocol)) throw new Error('The page of the firm is no web page');
        if (!isPerfios && yodleeParam) page.search = yodleeParam;
        const partner = isPerfios ? 'PERFIOS' : 'yodlee';
        return { url: page.href, ownHosts: [page.hostname, ...bankHosts], partner };
      }),

    getAnalysis: (applicationCode: string) =>
      ask(async (): Promise<BankAnalysis> => {
        const { status, account: dto } = await api.bankAccountAnalysisApplicationCodeGet({ applicationCode });
        if (status !== 'verified') return { status };
        const account = toAccount(dto);
        // A verified account without bank code, bank name or number is reported as dataMissing,
        // upon which BankAnalysisScreen lets the customer enter it by hand.
        return account ? { status, account } : { status: 'dataMissing' };
      }),
  };
}
