/*
 * Checks which failure comes of a refused validation and which banks are listed in what order.
 * withBackEnd gives the same reply to every request, so each case needs only a status and a body.
 */
import { HttpError, type JsonValue } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { BankValidationFailure } from '../domain/accountValidation.ts';
import { bankValidationRepository } from './bankValidationRepository.ts';

/**
 * Status 0 stands for a connection that never came about: it throws and sends no reply.
 */
function withBackEnd(status: number, body: JsonValue) {
  const { di } = testServices((request) => {
    if (status === 0) throw new HttpError('connectTimeout', request);
    return { status, body };
  });
  return bankValidationRepository(di);
}

// A 422 with an object but no code is still a disbursement error, while a list as body gives the
// general failure. The code 'error02' shows that case does not matter.
test.each([
  [0, '', BankValidationFailure.networkIssue()],
  [500, '', BankValidationFailure.unexpected()],
  [422, [], BankValidationFailure.unexpected()],
  [422, {}, BankValidationFailure.disbursementError('unexpected')],
  [422, { errorCode: 'error02' }, BankValidationFailure.disbursementError('connectionFailed')],
])('an account that is refused with %i %j', async (status, body, failure) => {
  const request = { contractCode: 'C', bankCode: 'B', accountNumber: '1' };
  const reply = await withBackEnd(status, body).validateBankAccount(request);
  expect(String(reply._unsafeUnwrapErr())).toBe(String(failure));
});

test('banks stand in the order of their names, without those that nobody could choose', async () => {
  const bank = (bankName: string | null, bankCode: string | null = 'X') => ({ bankName, bankCode });
  // By plain character codes 'Sông Hồng' would come first and 'Đại Lộc' last.
  const banks = [bank('Sông Hồng'), bank(null), bank('an Bình'), bank('Ba Vì', null), bank('Đại Lộc')];
  const found = await withBackEnd(200, banks).getListOfBanks('card');
  expect(found._unsafeUnwrap().map(({ bankName }) => bankName)).toEqual(['an Bình', 'Đại Lộc', 'Sông Hồng']);
});
