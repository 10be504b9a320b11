// @vitest-environment happy-dom
import type { JsonValue } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { mandateRepository } from './mandateRepository.ts';

async function read(body: JsonValue, status = 200) {
  const headers = { 'content-type': 'application/json' };
  const { di, logger } = testServices(() => ({ status, body, headers }));
  // A failure and a contract without direct debit both end as undefined here, so isError tells
  // them apart.
  const result = await mandateRepository(di).getMandate('65');
  return { mandate: result.unwrapOr(undefined), isError: result.isErr(), logs: logger.lines.length };
}

const loan = { loanType: 'EMI_LOAN', emiAmount: '5000.50' };

test('a mandate starts on the day that it names, wherever the customer is', async () => {
  const { mandate } = await read({ ddmDetails: [{ setupStartDate: '2023-04-05', ddmContract: loan }] });
  // The answer has no setupEndDate, so the fixed last day steps in, full stop included. Likewise,
  // a missing maxAmount becomes 0 below.
  expect(mandate).toMatchObject({ startDate: '05/04/2023', endDate: '31/12/2099.' });
  expect(mandate?.loan?.instalment.toString()).toBe('5000.5');
  expect(mandate?.loan?.maxAmount.toString()).toBe('0');
});

// An empty or null list is a good answer without a mandate. Status 500 is a failure that is not
// logged, while a loan type, amount or day that can't be read fails the whole mandate and is
// logged once.
test.each([
  [{ ddmDetails: [] }, 200, false, 0],
  [{ ddmDetails: null }, 200, false, 0],
  [{}, 500, true, 0],
  [{ ddmDetails: [{ ddmContract: { loanType: 'emi_loan' } }] }, 200, true, 1],
  [{ ddmDetails: [{ ddmContract: { ...loan, emiAmount: 'much' } }] }, 200, true, 1],
  [{ ddmDetails: [{ setupEndDate: 'soon' }] }, 200, true, 1],
])('%j with status %i is no mandate', async (body, status, isError, logs) =>
  expect(await read(body, status)).toEqual({ mandate: undefined, isError, logs }),
);
