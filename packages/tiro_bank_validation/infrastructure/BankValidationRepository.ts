/*
 * Asks the back-end for the banks to choose from, and whether an account or card is known there.
 * Each public method hands its API call to `#attempt`, which turns whatever goes wrong into a
 * BankValidationFailure. Callers thus deal with the domain's types and failures, not with HTTP
 * errors. `bankValidation` puts the repository together from the service locator.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError, isNetworkError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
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

interface Services {
  readonly banks: GetListOfBanksApi;
  readonly accounts: ValidateBankAccountApi;
  readonly cards: ValidateCardAccountApi;
  readonly logger: Logger;
}

/**
 * Keys are in capitals, because `failureOf` raises the code to capitals before it looks here.
 */
const errorTypes: Readonly<Record<string, DisbursementErrorType>> = {
  ERROR01: 'invalidDisbursementInformation',
  ERROR02: 'connectionFailed',
  ERROR03: 'invalidContractData',
};

function failureOf(error: HttpError): BankValidationFailure {
  if (isNetworkError(error)) return BankValidationFailure.networkIssue();
  // Only a 422 is read for an error code. Other statuses become the plain `unexpected` case.
  if (error.status !== 422) return BankValidationFailure.unexpected();
  const { errorCode = '' } = BankAccountValidateErrorResponseV1.fromJson(errorBody(error));
  // `error01` is found as ERROR01 and gives `invalidDisbursementInformation`, the type that
  // `isNotKnown` looks for. A missing or unlisted code still gives a `disbursementError`, with the
  // type `unexpected`.
  return BankValidationFailure.disbursementError(errorTypes[errorCode.toUpperCase()] ?? 'unexpected');
}

/** Without name or code, a bank can be neither found nor asked. */
const toBank = ({ bankName, bankCode, bankBranchSyncCode }: BankInfoDto): readonly BankInfoModel[] =>
  bankName && bankCode ? [{ bankName, bankCode, bankBranchSyncCode }] : [];

export class BankValidationRepository {
  readonly #services: Services;

  constructor(services: Services) {
    this.#services = services;
  }

  /** Those to which the lender pays out, by name. */
  getListOfBanks(bankType: BankType) {
    return this.#attempt(async () => {
      const banks = await this.#services.banks.vnAccountValidationBankListGet({ bankType });
      // `flatMap` drops incomplete banks and makes a new array, so sorting leaves the reply as it
      // was.
      return banks.flatMap(toBank).sort((a, b) => a.bankName.localeCompare(b.bankName));
    });
  }

  validateBankAccount(body: BankAccountValidateRequest) {
    return this.#attempt(async () => {
      const { accounts } = this.#services;
      // A reply without a holder's name still counts as a success, with an empty name.
      const { accountHolderName = '' } = await accounts.vnAccountValidationValidateBankAccountPost({ body });
      return { holderName: accountHolderName };
    });
  }

  validateCardAccount(body: CardAccountValidateRequest) {
    return this.#attempt(async () => {
      const { cards } = this.#services;
      const { accountHolderName = '', ...card } = await cards.vnAccountValidationValidateCardAccountPost({
        body,
      });
      // Passes on the card's other fields under their own names. Only the holder's name is
      // renamed.
      return { ...card, holderName: accountHolderName };
    });
  }

  #attempt<T>(call: () => Promise<T>) {
    return attempt(call, {
      unexpected: BankValidationFailure.unexpected(),
      onHttpError: failureOf,
      logger: this.#services.logger,
      message: 'Unexpected error in bank validation repository',
    });
  }
}

/**
 * Makes a new repository at each call, which costs little as it keeps nothing but its services.
 */
export const bankValidation = (di: ServiceLocator) =>
  new BankValidationRepository({
    banks: di.get(GetListOfBanksApi),
    accounts: di.get(ValidateBankAccountApi),
    cards: di.get(ValidateCardAccountApi),
    logger: di.get(Logger),
  });
