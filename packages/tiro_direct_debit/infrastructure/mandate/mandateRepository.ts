import { Decimal } from 'decimal.js';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, byStatus } from 'sarvo_http';
import { Failure, formatDate, Logger, parseDateTime } from 'sarvo_shared_core';
import {
  type DdmDetails,
  DirectDebitApi,
  type GetDdmDetailsDdmConfigurations,
} from 'selfcareapi/directDebit';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { Mandate, MandateAccount } from '../../domain/mandate/Mandate.ts';

/** What the lender knows of direct debits, and what it asks of the customer's bank. */
export function mandateRepository(di: ServiceLocator) {
  const api = di.get(DirectDebitApi);
  const expectations = {
    unexpected: Failure('unexpected'),
    logger: di.get(Logger),
    message: 'Unexpected error in mandate repository',
  };
  const ask = <T>(call: () => Promise<T>) => attempt(call, expectations);
  return {
    /** Nothing where the contract can't be paid by direct debit. */
    getMandate: (contractCode: string) =>
      ask(async () => {
        const { ddmDetails, ddmConfigurations } = await api.directDebitContractsContractCodeDdmDetailsGet({
          contractCode,
        });
        const [first] = ddmDetails ?? [];
        return first && toMandate(first, ddmConfigurations);
      }),

    /** Nothing is agreed to by that: the customer answers at the bank's. */
    begin: (contractCode: string, { holderName, accountNumber, branch }: MandateAccount, mode: AuthMode) =>
      attempt(
        () =>
          api.directDebitContractsContractCodeEMandatePost({
            contractCode,
            body: {
              authenticationMode: mode,
              accountHolderName: holderName,
              accountNumber,
              accountType: 'SAVING',
              bankCode: branch.bankCode,
              bankBranchCode: branch.branchCode,
              ifsc: branch.ifsc,
              micr: branch.micr,
            },
          }),
        { ...expectations, onHttpError: byStatus({ 409: Failure('isSetUp') }, expectations.unexpected) },
      ),

    /** What became of the latest. */
    getLatest: (contractCode: string) =>
      ask(() => api.directDebitContractsContractCodeEMandateGet({ contractCode })),
  };
}
export type MandateRepository = ReturnType<typeof mandateRepository>;

/** Days as they stand in the mandate, wherever the customer is. */
const toDay = (text: string | undefined) => text && formatDate(parseDateTime(text), 'dd/MM/yyyy');

/** For mandates without an end, as the lender writes it: on the page, it ends a sentence. */
const lastDay = '31/12/2099.';

function toMandate(details: DdmDetails, configuration: GetDdmDetailsDdmConfigurations = {}): Mandate {
  const { contractNumber = '', ddmStatus: status, ddmContract: loan } = details;
  const { accountHolderName = '', accountNumber = '', ifsc = '', bankBranchCode, micr } = details;
  const { frequency, purpose, corporateName = '', utiltiyNumber: utilityNumber } = configuration;
  return {
    contractNumber,
    status,
    loan: loan && {
      type: loan.loanType,
      instalment: new Decimal(loan.emiAmount ?? 0),
      maxAmount: new Decimal(loan.maxAmount ?? 0),
    },
    startDate: toDay(details.setupStartDate),
    endDate: toDay(details.setupEndDate) ?? lastDay,
    frequency,
    purpose,
    corporateName,
    utilityNumber,
    known: { holderName: accountHolderName, accountNumber, ifsc, branchCode: bankBranchCode, micr },
  };
}
