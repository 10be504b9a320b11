import { Result } from 'neverthrow';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { askForCode } from 'sarvo_otp';
import { once } from 'sarvo_shared/once';
import { LegalLogTrackingBlocToken, LegalLogTrackingEvent } from 'tiro_config';
import { type LumarDrawdownData, ProductChangesToken } from 'tiro_domain';
import { useOrder } from '../../useOrder.ts';
import { lumarRepository } from '../lumarRepository.ts';

/** More than anybody draws between two looks. */
const longList = 100;

/** Draws money: with a one-time code, and once. */
export function useDrawdown(data: LumarDrawdownData) {
  const { di } = useSarvoCore();
  const order = useOrder((core) => {
    const drawOnce = drawdown(core, data.contractNumber);
    return async () => {
      const proof = await askForCode(core, 'lumarWithdrawal');
      recordConsent(core, data);
      return proof && drawOnce(data, proof.signedToken);
    };
  });
  return {
    isSending: order.isSending,
    submit: async () => {
      const reply = await order.submit();
      // The limit that the customer was shown is out of date.
      if (reply?.isErr() && reply.error.case === 'insufficientBalance')
        di.get(ProductChangesToken).done.next();
      return reply;
    },
  };
}

function drawdown(core: SarvoCore, accountNumber: string) {
  const repository = lumarRepository(core.di);
  return once(core, `drawdown ${accountNumber}`, {
    send: repository.draw,
    list: async () => {
      const newest = { pageSize: longList };
      const histories = await Promise.all([
        repository.getAuthorizations(accountNumber, newest),
        repository.getTransactions(accountNumber, newest),
      ]);
      return Result.combine(histories)
        .map((found) => found.flatMap(({ items }) => items.map(({ id }) => id)))
        .unwrapOr(undefined);
    },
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
