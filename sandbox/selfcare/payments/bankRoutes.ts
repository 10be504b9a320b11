/*
 * Validates bank accounts and cards for payments, and joins the routes for account checks,
 * branches and mandates into one router. Both validations go through assertAccount, which throws
 * on a bad number, and then answer with the name of the calling customer as the holder.
 */
import { Hono } from 'hono';
import { GetListOfBanksApi, ValidateBankAccountApi, ValidateCardAccountApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi } from '../serveApi.ts';
import { accountCheckRoutes, holderName } from './accountChecks.ts';
import banks from './banks.json' with { type: 'json' };
import { branchRoutes } from './branchRoutes.ts';
import { branches } from './indianBanks.ts';
import { mandateRoutes } from './mandates.ts';

/** Numbers that begin with 0 belong to nobody, and those with 9 to a bank that does not answer. */
function assertAccount(number = '', bankCode = ''): void {
  // A code may come from either list: the banks in the JSON file or those of the Indian branches.
  const isKnown =
    banks.some((it) => it.bankCode === bankCode) ||
    branches.some(({ bank }) => bank?.bankDetails?.code === bankCode);
  // Tested before the bank, so a number starting with 9 gives ERROR02 even with an unknown bank
  // code. What remains must have 6 to 19 digits and no leading 0.
  if (number.startsWith('9')) throw refusal(422, { errorCode: 'ERROR02' });
  if (!isKnown || !/^[1-9]\d{5,18}$/.test(number)) throw refusal(422, { errorCode: 'ERROR01' });
}

export const bankRoutes = new Hono<SandboxEnv>()
  .route('/', serveApi(GetListOfBanksApi, { vnAccountValidationBankListGet: () => banks }))
  .route(
    '/',
    serveApi(ValidateBankAccountApi, {
      vnAccountValidationValidateBankAccountPost({ body: { accountNumber, bankCode } }, caller) {
        assertAccount(accountNumber, bankCode);
        return { accountHolderName: holderName(caller) };
      },
    }),
  )
  .route(
    '/',
    serveApi(ValidateCardAccountApi, {
      vnAccountValidationValidateCardAccountPost({ body: { cardNumber = '', bankCode } }, caller) {
        assertAccount(cardNumber, bankCode);
        return {
          cardIssuerName: banks.find((it) => it.bankCode === bankCode)?.bankName,
          cardReferenceNumber: `R${cardNumber.slice(-8)}`,
          truncatedPan: `${cardNumber.slice(0, 6)}******${cardNumber.slice(-4)}`,
          accountHolderName: holderName(caller),
        };
      },
    }),
  )
  .route('/', accountCheckRoutes)
  .route('/', branchRoutes)
  .route('/', mandateRoutes);
