import { err, ok, type Result } from 'neverthrow';
import type { Unanswered } from 'sarvo_http';
import type { MayOpen } from 'sarvo_shared/once';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { AuthMode } from '../../domain/mandate/authModes.ts';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import type { MandateRepository } from '../../infrastructure/mandate/mandateRepository.ts';

/** What the customer has on the screen, and agrees to. */
export interface MandateOrder {
  readonly account: MandateAccount;
  readonly authMode: AuthMode;
}

export interface BankVisit {
  readonly eMandateId: string;
  readonly authMode: AuthMode;
}

/**
 * Leads the customer to the bank. Gives whether they have agreed there, by their own account; nothing where they
 * turned back and the bank's page is still open.
 */
export type VisitBank<Core extends readonly unknown[] = []> = (
  ...values: [...Core, BankVisit]
) => Promise<boolean | undefined>;

/**
 * `refused` by the bank, or by the customer there. `isSetUp`: it was before, whoever did it. `notOpened`: a link led
 * away from the bank.
 */
type MandateFailure = Failure<'refused' | 'isSetUp' | 'notOpened' | 'unexpected'>;

interface Services {
  readonly repository: Pick<MandateRepository, 'begin' | 'getLatest'>;
  readonly visitBank: VisitBank;
  readonly mayOpen: MayOpen;
  readonly pause: () => Promise<unknown>;
  readonly logger: Pick<Logger, 'wtf'>;
}

/** The bank may take a moment to tell the lender. */
const mostQuestions = 4;

/** The customer agrees at the bank's. Only what the lender has heard from there counts. Gives who led them there. */
export async function setUpMandate(
  { repository, visitBank, mayOpen, pause, logger }: Services,
  contractNumber: string,
  { account, authMode }: MandateOrder,
): Promise<Result<string | undefined, MandateFailure | Unanswered>> {
  const begun = await repository.begin(contractNumber, account, authMode);
  if (begun.isErr()) return err(begun.error);
  const { eMandateId, vendor } = begun.value;
  // It would cover what was opened meanwhile.
  if (!(await mayOpen())) return err(Failure('notOpened'));
  const saysYes = await visitBank({ eMandateId, authMode }).catch((error: unknown) => {
    logger.wtf('The customer could not be led to the bank', error);
    return false;
  });
  for (let question = 1; question <= mostQuestions; question++) {
    const latest = await repository.getLatest(contractNumber);
    const status = latest.isOk() && latest.value.eMandateId === eMandateId ? latest.value.status : undefined;
    if (status === 'submitted') return ok(vendor);
    if (status === 'refused' || (status === 'waiting' && saysYes === false)) return err(Failure('refused'));
    if (status === 'waiting' && saysYes === undefined) break;
    if (question < mostQuestions) await pause();
  }
  return err(Failure('unanswered'));
}
