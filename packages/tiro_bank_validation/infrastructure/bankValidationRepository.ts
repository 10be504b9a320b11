/*
 * Lists banks and has a bank account or a card validated by the back end. The three methods share
 * ask, which gives HTTP errors to failureOf and has the unexpected failure for the rest. The API
 * objects are taken from the locator when a method is called, not when the repository is made.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError, isNetworkError } from 'sarvo_http';
import { compareTexts, Logger } from 'sarvo_shared_core';
import {
  BankAccountValidateErrorResponseV1,
  type BankInfoDto,
  GetListOfBanksApi,
  ValidateBankAccountApi,
  ValidateCardAccountApi,
} from 'selfcareapi/accountValidation';
import {
  type BankAccountValidateRequest,
  BankValidationFailure,
  type CardAccountValidateRequest,
  type DisbursementErrorType,
} from '../domain/accountValidation.ts';
import type { BankInfoModel, BankType } from '../domain/Bank.ts';

/**
 * The keys must be in upper case, because failureOf raises the code of the reply before it looks
 * here.
 */
const errorTypes: Readonly<Record<string, DisbursementErrorType>> = {
  ERROR01: 'invalidDisbursementInformation',
  ERROR02: 'connectionFailed',
  ERROR03: 'invalidContractData',
};

/**
 * The body is read only for a 422, the one status whose reply is taken to say why the account was
 * refused.
 */
function failureOf(error: HttpError): BankValidationFailure {
  if (isNetworkError(error)) return BankValidationFailure.networkIssue();
  if (error.status !== 422) return BankValidationFailure.unexpected();
  const { errorCode = '' } = BankAccountValidateErrorResponseV1.fromJson(errorBody(error));
  // 'error02' becomes 'ERROR02' and so 'connectionFailed'. A missing or unknown code finds no
  // entry and ends as 'unexpected'.
  return BankValidationFailure.disbursementError(errorTypes[errorCode.toUpperCase()] ?? 'unexpected');
}

/** Without name or code, a bank can be neither found nor asked. */
const toBank = ({ bankName, bankCode, bankBranchSyncCode }: BankInfoDto): readonly BankInfoModel[] =>
  bankName && bankCode ? [{ bankName, bankCode, bankBranchSyncCode }] : [];

export function bankValidationRepository(di: ServiceLocator) {
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: BankValidationFailure.unexpected(),
      onHttpError: failureOf,
      logger: di.get(Logger),
      message: 'Unexpected error in bank validation repository',
    });
  return {
    /** Those to which the lender pays out, by name. */
    getListOfBanks: (bankType: BankType) =>
      ask(async () => {
        const banks = await di.get(GetListOfBanksApi).vnAccountValidationBankListGet({ bankType });
        // flatMap drops the banks that toBank leaves out and makes a new array, so sorting in
        // place does not touch the reply. BankList counts on this order by name.
        return banks.flatMap(toBank).sort((a, b) => compareTexts(a.bankName, b.bankName));
      }),

    validateBankAccount: (body: BankAccountValidateRequest) =>
      ask(async () => {
        const api = di.get(ValidateBankAccountApi);
        // A reply without a holder name still counts as a success, and the caller gets an empty
        // text.
        const { accountHolderName = '' } = await api.vnAccountValidationValidateBankAccountPost({ body });
        return { holderName: accountHolderName };
      }),

    validateCardAccount: (body: CardAccountValidateRequest) =>
      ask(async () => {
        const api = di.get(ValidateCardAccountApi);
        // Only the holder name is taken out to be renamed; the other fields of the reply go on to
        // the caller as they are.
        const { accountHolderName = '', ...card } = await api.vnAccountValidationValidateCardAccountPost({
          body,
        });
        return { ...card, holderName: accountHolderName };
      }),
  };
}
/**
 * Derived from the function, so a method added or changed above changes this type with it.
 */
export type BankValidationRepository = ReturnType<typeof bankValidationRepository>;
