/*
 * Checks how the back-end's contract reply becomes the flat info list and the overview. One JSON
 * reply serves the first three tests: it has full entries beside sparse ones, so the same data
 * shows the fallbacks and both ways of finding what is due. The last test reads an empty object.
 */
import { parseJson } from 'sarvo_http';
import { ContractsOverviewDetailsResponse } from 'selfcareapi/contracts';
import { accountNumberOf } from 'tiro_domain';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { toInfoList, toOverview } from './contractReplies.ts';

// Due dates are checked by their local day, so the zone is pinned at UTC+7: 2024-05-31T17:00:00Z
// is midnight of June 1 there, and 2024-06-10T18:30:00Z is 01:30 on June 11.
beforeEach(() => vi.stubEnv('TZ', 'Asia/Ho_Chi_Minh'));
afterEach(() => vi.unstubAllEnvs());

/**
 * The account number 9007199254740993 is one above 2^53, and a plain JSON.parse would round it to
 * 9007199254740992. The first test expects every digit back.
 */
const read = (text: string) => ContractsOverviewDetailsResponse.fromJson(parseJson(text));

const reply = read(`{
  "revolvingContracts": [
    {"accountNumber": 9007199254740993, "accountStatus": "active", "contractStatus": "active",
     "contractType": "creditCard", "currency": "VND", "dueAmount": 900000, "isOverdue": false,
     "creditCardData": {"pcid": 77, "cardStatus": "blocked", "latestPlasticStatus": "used"},
     "repaymentData": {"dueAmount": 450000.5, "dueDate": "2024-05-31T17:00:00Z", "isOverdue": true,
                       "repaymentEligible": true, "dpd": 3}},
    {"contractType": "bnpl", "dueAmount": 1}
  ],
  "loanContracts": [
    {"contractNumber": "3800001234", "loanType": "cash", "currency": "VND", "dueAmount": 1200000,
     "dueDate": "2024-06-10T18:30:00Z", "paidInstalmentsCount": 3, "totalInstalmentsCount": 12},
    {"contractNumber": "PENDING-7"},
    {}
  ]
}`);

// A loan without a number and one numbered 'PENDING-7' both give '-1', so this number can't tell
// such loans apart.
test('contracts are looked up in one list, loans first', () => {
  const contracts = toInfoList(reply);
  expect(contracts.map((contract) => [contract.contractType, accountNumberOf(contract)])).toEqual([
    ['cash', '3800001234'],
    ['unknown', '-1'],
    ['unknown', '-1'],
    ['creditCard', '9007199254740993'],
    ['bnpl', '-1'],
  ]);
  expect(contracts[4]).toMatchObject({ accountStatus: 'unknown', currency: '', isBlocked: false });
});

// The second account has a dueAmount of 1 but no repayment data, so its amount must come out
// undefined, not 1.
test('with split payments, what is due comes from the repayment data alone', () => {
  const { revolvingContracts, loanContracts } = toOverview(reply, true);
  const [card, bnpl] = revolvingContracts;
  expect([String(card?.dueAmount), card?.isOverdue, card?.repaymentEligible]).toEqual([
    '450000.5',
    true,
    true,
  ]);
  expect(card?.dueDate?.day).toBe(1);
  expect(card?.creditCardData).toMatchObject({ pcid: '77', cardStatus: 'blocked' });
  expect(bnpl?.dueAmount).toBeUndefined();
  expect(String(loanContracts[0]?.dueAmount)).toBe('MoneyAmount(value: undefined, currency: VND)');
});

test('without split payments, what is due stands beside the product; odd numbers hide no loan', () => {
  const { revolvingContracts, loanContracts } = toOverview(reply, false);
  const [card] = revolvingContracts;
  expect([String(card?.dueAmount), card?.isOverdue, card?.repaymentEligible]).toEqual([
    '900000',
    false,
    undefined,
  ]);
  // contractId falls back to '-1', while contractNumber keeps what the back-end sent, or is empty
  // where it sent nothing.
  expect(loanContracts.map((loan) => [loan.contractId, loan.contractNumber])).toEqual([
    ['3800001234', '3800001234'],
    ['-1', 'PENDING-7'],
    ['-1', ''],
  ]);
  const [cash] = loanContracts;
  expect(cash?.dueDate?.day).toBe(11);
});

test('a customer without contracts has two empty lists', () => {
  expect(toOverview(read('{}'), false)).toEqual({
    revolvingContracts: [],
    loanContracts: [],
  });
});
