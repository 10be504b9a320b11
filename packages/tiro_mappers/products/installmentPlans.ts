/*
 * Holds the rules for installments and the fields that plans share. The paid and unpaid lists go
 * through the same mapper, in which paidAmount and paidDate are the two fields without a required
 * rule. planFields is a plain object of rules, not a mapper.
 */
import type { BNPLInstallmentOverviewDto } from 'selfcareapi/bnpl';
import type { PlanInstallment } from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, local, required, requiredEach, requiredLocal } from '../mapping/rules.ts';

export const requiredInstallments = requiredEach(
  mapper<BNPLInstallmentOverviewDto, PlanInstallment>({
    amount: required,
    dueDate: requiredLocal,
    installmentNumber: required,
    isOverdue: required,
    isUpcoming: required,
    principal: required,
    interest: required,
    fee: required,
    status: required,
    paidAmount: copy,
    paidDate: local,
  }),
);

/** What the plans of all accounts have. */
export const planFields = {
  currency: required,
  paidInstallments: requiredInstallments,
  paidInstalmentsCount: required,
  totalInstalmentsCount: required,
  unpaidInstallments: requiredInstallments,
};
