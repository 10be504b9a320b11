import { Decimal } from 'decimal.js';
import { useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { ProductChangesToken } from 'tiro_domain';
import { L10nTiroSelfService as texts } from '../../../l10n/L10nTiroSelfService.ts';
import { formatMoney } from '../../../page/formatFact.ts';
import type { BnplFerInstallmentPlan } from '../BnplAccount.ts';
import { bnplRepository } from '../bnplRepository.ts';

/** Which of the plans are to be ordered now, and what is then to be paid, with those that were ordered before. */
export function choiceOf(plans: readonly BnplFerInstallmentPlan[], ticked: readonly string[]) {
  const due = plans.filter(({ id = '', ferEnabled }) => ferEnabled || ticked.includes(id));
  return {
    planIds: ticked.filter((planId) => due.some(({ id, ferEnabled }) => id === planId && !ferEnabled)),
    total: due.reduce((sum, { repaymentAmount = 0 }) => sum.plus(repaymentAmount), new Decimal(0)),
  };
}

/** Has plans of an account repaid before their time, each of them once. */
export function useEarlyRepayment(accountNumber: string) {
  const { di } = useSarvoCore();
  const repository = bnplRepository(di);
  return useOrder({
    kind: 'earlyRepayment',
    subject: accountNumber,
    parts: ({ planIds }: ReturnType<typeof choiceOf>) => planIds,
    name: ({ total }) => `${texts.earlyRepayment}: ${formatMoney(total)}`,
    send: ({ planIds }) => repository.repayEarly(accountNumber, planIds),
    onEnd({ is }) {
      if (is !== 'refused') di.get(ProductChangesToken).done.next();
    },
  });
}
