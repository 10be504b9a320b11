import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { useOrder } from 'sarvo_shared/once';
import { ProductChangesToken } from 'tiro_domain';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent } from 'tiro_tracking';
import { L10nTiroSelfService as texts } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import type { LumarDrawdownData } from '../LumarDrawdown.ts';
import { lumarRepository } from '../lumarRepository.ts';

/** Draws money: with a one-time code, and once. */
export function useDrawdown({ contractNumber }: LumarDrawdownData) {
  const core = useSarvoCore();
  const repository = lumarRepository(core.di);
  return useOrder({
    kind: 'drawdown',
    subject: contractNumber,
    name: ({ drawdown, detail }: LumarDrawdownData) =>
      `${texts.withdrawal}: ${formatMoney(drawdown, detail.currency)}`,
    async prove(data) {
      const proof = await askForCode(core, 'lumarWithdrawal');
      // Also of who turns back at the code: they had agreed by then.
      recordConsent(core, data);
      return proof;
    },
    send: (data, { signedToken }) => repository.draw(data, signedToken),
    amount: ({ drawdown }) => drawdown,
    // Whatever the lender says of it, what the customer was shown of the account may be out of date.
    onEnd: () => core.di.get(ProductChangesToken).done.next(),
  });
}

/** The customer has read where the money goes, and the terms of it. */
function recordConsent({ di }: SarvoCore, { detail, submissionDate }: LumarDrawdownData): void {
  const { bankName, accountNumber } = detail;
  di.get(LegalLogTrackingBlocToken).add(
    LegalLogTrackingEvent.trackLumarBankConfirmation({
      submissionDate: submissionDate.toString({ fractionalSecondDigits: 3 }).replace('T', ' '),
      bankName,
      accountNumber,
    }),
  );
}
