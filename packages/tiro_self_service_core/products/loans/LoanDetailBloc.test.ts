import { err, ok } from 'neverthrow';
import { parseDateTime } from 'sarvo_shared_core';
import { type LoanDetail, ResponseFailure } from 'tiro_domain';
import { expect, test, vi } from 'vitest';
import { LoanDetailBloc, LoanDetailEvent } from './LoanDetailBloc.ts';

const due = (day: string) => ({ date: parseDateTime(day), installmentItems: [] });

/** A customer opens the loan's screen, reads what it says once, and opens it again. */
async function openTwice(giftPaymentBanner: LoanDetail['giftPaymentBanner'], isOn: boolean) {
  // Lives outside `open`, so the second bloc finds what the first one marked as read.
  const read = new Set<string>();
  const loan: LoanDetail = {
    contractStatus: 'active',
    giftPaymentBanner,
    installments: [due('2024-03-15'), due('2024-05-15'), due('2024-04-15')],
  };
  const open = async () => {
    const bloc = new LoanDetailBloc({
      loans: { getLoanDetail: async () => ok(loan) },
      flags: { isEnabledCached: () => isOn },
      seen: {
        canSkipInfo: async (type, number) => read.has(type + number),
        setSkipShowInfo: async (type, number) => void read.add(type + number),
      },
      contractNumber: '42',
    });
    bloc.add(LoanDetailEvent.loadLoanData());
    // Can't pass too early, because a new bloc starts out as loading.
    await vi.waitUntil(() => !bloc.state.loading);
    return bloc;
  };
  const first = await open();
  // Taken before the two events below change what is shown.
  const before = first.state;
  first.add(LoanDetailEvent.setGiftPaymentOverlayDone());
  first.add(LoanDetailEvent.setGiftPaymentBrokenBannerDone());
  // The state changes before the mark is stored, so waiting for the state wouldn't be enough. Both
  // marks must be there before the loan is opened again.
  await vi.waitUntil(() => read.size === 2);
  return [before, (await open()).state] as const;
}

test('the offer of a free instalment is made once', async () => {
  const [first, second] = await openTwice('waitingForFulfillment', true);
  expect([first.showGiftPaymentOverlay, second.showGiftPaymentOverlay]).toEqual([true, false]);
  // March, May and April come out as May, April and March.
  expect(first.data?.installments?.map(({ date }) => date?.month)).toEqual([5, 4, 3]);
  // With the flag off the offer isn't made, even on the first visit.
  expect((await openTwice('waitingForFulfillment', false))[0].showGiftPaymentOverlay).toBe(false);
});

test('a lost free instalment stays mentioned until the customer closes that', async () => {
  const [first, second] = await openTwice('conditionsBroken', true);
  expect([first.giftPaymentBrokenBannerClosed, second.giftPaymentBrokenBannerClosed]).toEqual([false, true]);
});

test('what was loaded stays when it fails to load anew', async () => {
  const getLoanDetail = vi
    .fn()
    .mockResolvedValueOnce(ok({ contractStatus: 'active' }))
    .mockResolvedValueOnce(err(ResponseFailure.unexpected()));
  const bloc = new LoanDetailBloc({
    loans: { getLoanDetail },
    flags: { isEnabledCached: () => false },
    seen: { canSkipInfo: async () => false, setSkipShowInfo: async () => {} },
    contractNumber: '42',
  });
  bloc.add(LoanDetailEvent.loadLoanData());
  // Sent while the first load is still running, so it must not lead to a second request.
  bloc.add(LoanDetailEvent.loadLoanData());
  await vi.waitUntil(() => !bloc.state.loading);
  expect(getLoanDetail).toHaveBeenCalledTimes(1);
  bloc.add(LoanDetailEvent.loadLoanData());
  await vi.waitUntil(() => bloc.state.error);
  // The bloc also sets `installments` to undefined on this loan; `toEqual` ignores such a key.
  expect(bloc.state.data).toEqual({ contractStatus: 'active' });
});
