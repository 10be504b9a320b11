/*
 * Plays the signing of a contract against a small model of the lender, with time and replies under
 * the test's control. openSigning builds a cubit on shared flags, a message stream and a list of
 * open codes, and returns deeds that change the model or call the cubit. Restarting replaces the
 * cubit but keeps the model and the counters, so a test can tell whether a signature or an answer
 * was given twice. A cubit starts work in its constructor, so tests that change the lender's
 * replies restart it to begin under the new conditions.
 */
import { err, ok, type Result } from 'neverthrow';
import { Subject } from 'rxjs';
import type { PushMessage } from 'sarvo_shared';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ContractDocument, ContractDocumentFailure } from '../domain/signing/ContractDocument.ts';
import { SigningCubit } from './SigningCubit.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const contract: ContractDocument = { documentType: 'document', id: 'contract' };

/** A lender who has one contract to be signed, and a phone that the customer signs it on. */
function openSigning({ isContract = true } = {}) {
  const messages = new Subject<PushMessage>();
  // hasNoticed makes the step check say that the step was left, while isSigned makes the documents
  // unavailable. They are apart because the lender may have the signature before it moves on.
  const lender = { hasNoticed: false, isSigned: false, hasOtherNames: false };
  const codes: ((isTyped: boolean) => void)[] = [];
  const reader = { open: vi.fn() };
  const getDocuments = vi.fn(
    async (): Promise<Result<readonly ContractDocument[], ContractDocumentFailure>> =>
      lender.isSigned ? err(ContractDocumentFailure.alreadySigned()) : ok([contract]),
  );
  let answers = 0;
  const start = () => {
    const cubit = new SigningCubit({
      workflow: { getCheck: async () => lender.hasNoticed || lender.hasOtherNames, unblockNotification() {} },
      pushMessages: { received: messages },
      stepId: 'sign',
      isContract,
      reader,
      getDocuments,
      // Each request for a code stays open until a deed resolves it with whether the code was
      // typed; the length of the list is the number of signatures asked for.
      sign: () => new Promise((resolve) => codes.push(resolve)),
    });
    cubit.transitions.subscribe(({ next }) => {
      // Entering 'over' is what counts as an answer. The counter lives outside start, so it runs
      // on across restarts.
      if (next === 'over') answers++;
    });
    return cubit;
  };
  let cubit = start();
  const settle = () => vi.advanceTimersByTimeAsync(0);
  return {
    reader,
    getDocuments,
    progress: () => cubit.state,
    counts: () => ({ codes: codes.length, answers }),
    tap: async () => {
      void cubit.sign();
      await settle();
    },
    doubleTap: async () => {
      void cubit.sign();
      // The first call has set 'signing' before it awaits anything, so this one finds the state
      // changed and returns.
      void cubit.sign();
      await settle();
    },
    type: async () => {
      lender.isSigned = true;
      codes.at(-1)?.(true);
      await settle();
    },
    /** The code is typed, and never reaches the lender. */
    loseCode: async () => {
      codes.at(-1)?.(true);
      await settle();
    },
    leaveCode: async () => {
      codes.at(-1)?.(false);
      await settle();
    },
    /** The lender has the signature, and the app does not hear so. */
    loseReply: async () => {
      lender.isSigned = true;
      lender.hasNoticed = true;
    },
    notice: async () => {
      lender.hasNoticed = true;
    },
    nameOtherwise: async () => {
      lender.hasOtherNames = true;
    },
    // One full interval of the step watch, and twice the 10 seconds between requests for
    // documents.
    wait: () => vi.advanceTimersByTimeAsync(20_000),
    push: async (flowStep = 'ApplicationSignatureCompletedNotificationMessage') => {
      const data = { notificationType: 'signatureDynamicFormNotification', payload: { flowStep } };
      messages.next({ id: '1', isDataMessage: true, data });
      await settle();
    },
    restart: async () => {
      cubit.close();
      cubit = start();
      await settle();
    },
    settle,
  };
}

type Deed = Exclude<keyof ReturnType<typeof openSigning>, 'reader' | 'getDocuments' | 'progress' | 'counts'>;

// In the sixth case the customer leaves the code and is back at 'reading'. The second tap asks the
// lender first, hears that the step is over, and so requests no second code.
test.each<[what: string, deeds: readonly Deed[]]>([
  ['the customer taps twice', ['doubleTap', 'type', 'notice', 'wait']],
  ['the customer goes on tapping', ['tap', 'tap', 'type', 'tap', 'notice', 'wait', 'tap']],
  ['a message and the lender tell the same', ['tap', 'type', 'notice', 'push', 'wait', 'push']],
  ['the message comes before the reply to the code', ['tap', 'push', 'type', 'wait']],
  ['the reply to the code is lost', ['tap', 'loseReply', 'wait', 'leaveCode', 'tap']],
  ['the reply is lost, and the customer tries again', ['tap', 'loseReply', 'leaveCode', 'tap', 'wait']],
  ['the app is started anew meanwhile', ['tap', 'type', 'restart', 'tap', 'notice', 'wait']],
])('there is one signature and one answer when %s', async (_, deeds) => {
  const signing = openSigning();
  await signing.settle();
  for (const deed of deeds) await signing[deed]();
  expect({ ...signing.counts(), progress: signing.progress() }).toEqual({
    codes: 1,
    answers: 1,
    progress: 'over',
  });
});

test('documents that are long in the making are asked for until they come, and then no more', async () => {
  const signing = openSigning();
  signing.getDocuments.mockResolvedValue(err(ContractDocumentFailure.notReady()));
  await signing.restart();
  expect(signing.progress()).toBe('preparing');
  signing.getDocuments.mockResolvedValue(ok([contract]));
  // The first cubit may have opened the reader before the restart, and that call must not count.
  signing.reader.open.mockClear();
  await signing.push('DocumentPreparationSucceededNotificationMessage');
  expect(signing.progress()).toBe('reading');
  await signing.wait();
  await signing.push('DocumentPreparationSucceededNotificationMessage');
  expect(signing.reader.open).toHaveBeenCalledOnce();
});

test('a signature that never reached the lender can be given again', async () => {
  const signing = openSigning();
  await signing.settle();
  await signing.tap();
  await signing.loseCode();
  expect(signing.progress()).toBe('signed');
  // After 10 seconds the documents are there again and the step check still says no, so the cubit
  // goes back to 'reading'.
  await signing.wait();
  expect(signing.progress()).toBe('reading');
});

test('who waits for a signature that another tab has given is not told that it failed', async () => {
  const signing = openSigning();
  await signing.settle();
  await signing.tap();
  await signing.loseCode();
  await signing.notice();
  // This is short of the 20-second check: the documents that come back at 10 seconds make the
  // cubit ask about the step before it would return to 'reading'.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(signing.progress()).toBe('over');
});

test('a lender who comes to the consent a moment after its documents does not end it', async () => {
  const signing = openSigning({ isContract: false });
  await signing.notice();
  // For a consent the first step check comes after 20 seconds, so the lender's answer is not heard
  // yet.
  await signing.restart();
  expect(signing.progress()).toBe('reading');
  await signing.wait();
  expect(signing.progress()).toBe('over');
});

test('where there are no documents, the customer can ask again and signs nothing', async () => {
  const signing = openSigning();
  for (const nothing of [ok([]), err(ContractDocumentFailure.unexpected())]) {
    signing.getDocuments.mockResolvedValue(nothing);
    await signing.restart();
    await signing.tap();
    expect([signing.progress(), signing.counts().codes]).toEqual(['failed', 0]);
  }
});

test('a lender with another name for the step has it signed all the same, and goes on a while after that', async () => {
  const signing = openSigning();
  await signing.nameOtherwise();
  await signing.restart();
  await signing.wait();
  expect(signing.progress()).toBe('reading');
  await signing.tap();
  await signing.type();
  expect(signing.progress()).toBe('signed');
  // The first 'elsewhere' after signing is merely noted; the second, 20 seconds later, makes it
  // 'presumed'.
  await signing.wait();
  expect([signing.progress(), signing.counts().codes]).toEqual(['presumed', 1]);
});

test('where the lender went on before the contract opened, and has no documents any more, the customer goes on too', async () => {
  const signing = openSigning();
  signing.getDocuments.mockResolvedValue(err(ContractDocumentFailure.unexpected()));
  await signing.notice();
  await signing.restart();
  expect(signing.progress()).toBe('failed');
  // The check made at the start may come while the cubit is still 'preparing', which does not
  // count. Two waits leave room for the two that do.
  await signing.wait();
  await signing.wait();
  expect(signing.progress()).toBe('presumed');
});

test('a signature that the lender could not complete is not taken for one', async () => {
  const signing = openSigning();
  await signing.settle();
  await signing.tap();
  await signing.type();
  // This news ends the watch, so the lender's later move can't turn 'refused' into 'over'.
  await signing.push('SignFailedNotificationMessage');
  await signing.notice();
  await signing.wait();
  expect(signing.progress()).toBe('refused');
});
