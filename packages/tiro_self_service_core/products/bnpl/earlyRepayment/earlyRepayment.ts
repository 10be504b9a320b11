import { Decimal } from 'decimal.js';
import type { SarvoCore } from 'sarvo_core';
import { once } from 'sarvo_shared/once';
import type { BnplFerInstallmentPlan } from 'tiro_domain';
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
export function earlyRepayment(core: SarvoCore, accountNumber: string) {
  const repository = bnplRepository(core.di);
  const isOrdered = async (planIds: readonly string[]) => {
    const plans = (await repository.getEarlyRepayments(accountNumber)).unwrapOr([]);
    return planIds.every((planId) => plans.some(({ id, ferEnabled }) => id === planId && ferEnabled));
  };
  return once(core, `early repayment ${accountNumber}`, {
    parts: (planIds: readonly string[]) => planIds,
    send: (planIds) => repository.repayEarly(accountNumber, planIds),
    ask: async ({ parts = [] }) => ((await isOrdered(parts)) ? 'done' : undefined),
  });
}
