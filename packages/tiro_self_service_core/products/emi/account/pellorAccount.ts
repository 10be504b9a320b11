/*
 * Fetches what the page of a Pellor card needs and works out what follows from it.
 * readPellorAccount joins three replies into one PellorAccount, which mayRepay takes whole, while
 * pellorAlerts needs just the account in it. Nothing is kept between calls, so a fresh reading
 * means fetching again.
 */
import { Result } from 'neverthrow';
import type { ServiceLocator } from 'sarvo_core';
import type { BannerType } from 'sarvo_ui';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { latestCount } from '../../../transactions/newestOf.ts';
import type { EmiCardOverviewDetail, EmiHistoryItem } from '../EmiAccount.ts';
import { emiRepository } from '../emiRepository.ts';

/** What the page of a Pellor card shows. */
export interface PellorAccount {
  readonly account: EmiCardOverviewDetail;
  readonly latest: readonly EmiHistoryItem[];
  /** Something was bought, though perhaps not booked yet. */
  readonly isUsed: boolean;
}

export async function readPellorAccount(
  di: ServiceLocator,
  accountNumber: string,
): Promise<Result<PellorAccount, unknown>> {
  const repository = emiRepository(di);
  // None of the three requests needs another's answer, so they run side by side.
  const found = await Promise.all([
    repository.getAccount(accountNumber),
    repository.getTransactions(accountNumber),
    repository.getAuthorizations(accountNumber),
  ]);
  // One failed reply makes the whole result an error, so no PellorAccount is built from partial
  // data. With nothing booked and one authorization pending, latest is empty and isUsed is still
  // true.
  return Result.combine(found).map(([account, booked, pending]) => ({
    account,
    latest: booked.items.slice(0, latestCount),
    isUsed: booked.items.length > 0 || pending.items.length > 0,
  }));
}

/** Whether there can be anything to pay. */
export const mayRepay = ({ account: { contractStatus }, isUsed }: PellorAccount): boolean =>
  isUsed && contractStatus !== 'signed';

interface PellorAlert {
  readonly type: BannerType;
  readonly text: SelfServiceText;
}

/**
 * Several alerts can hold at once, and they keep the order of this list. The filter drops false
 * but would let undefined through, so it relies on toAccount turning missing flags into false.
 */
export const pellorAlerts = (account: EmiCardOverviewDetail): readonly PellorAlert[] =>
  [
    account.contractStatus === 'signed' && ({ type: 'info', text: 'pellorCardActivationPending' } as const),
    account.isBlocked && ({ type: 'error', text: 'pellorBlockedText' } as const),
    account.isTerminated && ({ type: 'error', text: 'pellorTerminatedText' } as const),
    account.overduePaymentAlert && ({ type: 'error', text: 'pellorOverdueText' } as const),
  ].filter((it) => it !== false);
