import { Hono } from 'hono';
import {
  BankValidationApi,
  GetListOfBanksApi,
  ValidateBankAccountApi,
  ValidateCardAccountApi,
} from 'selfcareapi';
import { fullNameOf } from '../../customers/Customer.ts';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Caller, customer } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import banks from './banks.json' with { type: 'json' };
import { branchRoutes } from './branchRoutes.ts';
import { mandateRoutes } from './mandates.ts';

/** As banks print names: capitals without accents. */
function holderName(caller: Caller): string {
  const name = fullNameOf(customer(caller)).toUpperCase().replaceAll('Đ', 'D');
  return name.normalize('NFD').replace(/\p{M}/gu, '');
}

/** Numbers that begin with 0 belong to nobody, and those with 9 to a bank that does not answer. */
function assertAccount(number = '', bankCode = ''): void {
  const isKnown = banks.some((it) => it.bankCode === bankCode);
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
  .route('/', serveApi(BankValidationApi, { bankAccountAccountsGet: () => ({ bankAccountInfoDtos: [] }) }))
  .route('/', branchRoutes)
  .route('/', mandateRoutes);
