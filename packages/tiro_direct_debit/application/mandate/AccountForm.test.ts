/*
 * Checks that the account form yields an account only when name, number and branch belong
 * together. A fake bank directory keeps each lookup pending until the test answers it, so the
 * tests decide in which order answers arrive.
 */
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import type { BankDetailsModel } from '../../domain/finder/BankDetailsModel.ts';
import { AccountForm, accountOf } from './AccountForm.ts';

/**
 * The bank code is the first four characters, so TARB0000001 belongs to TARB. The second argument
 * switches all ways of giving a mandate on or off at once.
 */
const branch = (ifsc: string, ways = true): BankDetailsModel => ({
  ifsc,
  micr: '400',
  bankCode: ifsc.slice(0, 4),
  bankName: 'Bank',
  syncCode: undefined,
  branchName: 'Dadar',
  branchCode: '1',
  stateName: undefined,
  districtName: undefined,
  emandate: ways,
  standingInstruction: { netBanking: ways, debitCard: ways, eSign: ways },
});

const first = branch('TARB0000001');
const second = branch('TARB0000002');
const account = { holderName: 'Asha Rao', accountNumber: '501', branch: first };

function open(given?: typeof account) {
  // One resolver for each code asked for. Calling it answers that lookup, and undefined stands for
  // a code that the directory doesn't know.
  const waiting = new Map<string, (found: BankDetailsModel | undefined) => void>();
  const form = new AccountForm(
    {
      getIfscDetails: (ifsc) =>
        new Promise((resolve) => {
          waiting.set(ifsc, (found) => resolve(found ? ok(found) : err(Failure('unexpected'))));
        }),
    },
    given,
  );
  // Enters a code and answers it at once. The form asks the directory before its first wait, so
  // the resolver is already there; this holds only for codes of the full 11 characters.
  const look = async (ifsc: string, found: BankDetailsModel | undefined) => {
    const entered = form.enterIfsc(ifsc);
    waiting.get(ifsc)?.(found);
    await entered;
  };
  return { form, look, waiting };
}

test('a code pasted over another brings its own branch, and none until that is known', async () => {
  const { form, waiting } = open(account);
  expect(accountOf(form.state)).toEqual(account);
  const entered = form.enterIfsc(second.ifsc);
  // The old branch must be gone while the lookup is still pending, or the new code would go with
  // the wrong branch.
  expect(accountOf(form.state)).toBeUndefined();
  waiting.get(second.ifsc)?.(second);
  await entered;
  expect(accountOf(form.state)).toEqual({ ...account, branch: second });
});

test('a late answer belongs to no other code', async () => {
  const { form, look, waiting } = open(account);
  // Left unanswered while a second code is entered and fails. Its own answer then comes last and
  // must change nothing, though it was found.
  const early = form.enterIfsc(second.ifsc);
  await look('TARB0000003', undefined);
  waiting.get(second.ifsc)?.(second);
  await early;
  expect(form.state).toMatchObject({ branch: undefined, problem: 'unknownCode', isLookingUp: false });
});

// The form starts with bank TARB: the first code belongs to ARVB, the second to a branch without
// any way to give a mandate, and the third isn't found.
test.each([
  [branch('ARVB0000001'), 'otherBank'],
  [branch('TARB0000009', false), 'noMandates'],
  [undefined, 'unknownCode'],
])('the form says what is wrong with a code (%#)', async (found, problem) => {
  const { form, look } = open(account);
  await look(found?.ifsc ?? 'TARB0000404', found);
  expect(form.state.problem).toBe(problem);
  expect(accountOf(form.state)).toBeUndefined();
});

// Choosing TARB again changes nothing, while ARVB empties name, number and branch.
test('another bank is another account; the same one keeps it', () => {
  const { form } = open(account);
  form.chooseBank({ code: 'TARB', name: 'Bank' });
  expect(accountOf(form.state)).toEqual(account);
  form.chooseBank({ code: 'ARVB', name: 'Aravali' });
  expect(form.state).toMatchObject({ holderName: '', accountNumber: '', ifsc: '', branch: undefined });
});

// The form opens with 501 in both number fields, so changing one to 502 makes them differ until
// the other follows.
test('an account number has to be typed twice', () => {
  const { form } = open(account);
  form.enter({ accountNumber: '502' });
  expect(accountOf(form.state)).toBeUndefined();
  form.enter({ repeatedNumber: '502' });
  expect(accountOf(form.state)?.accountNumber).toBe('502');
});
