import type { ScreenType } from 'sarvo_core';
import type { SelfServiceText } from '../cards/CardLook.ts';
import type { PlanInstallmentRouteArgs } from '../domain/screens.ts';
import { type StatusLook, statusLooks } from '../page/statusLooks.ts';
import type { Product } from '../products/FinancialCardState.ts';
import type { PlanInstallment, PlanInstallmentStatus } from '../products/InstallmentPlan.ts';
import type { ProductEvent } from '../tracking/productEvents.ts';

/** How a product speaks of its instalment plans. */
export interface PlanRules {
  readonly product: Product;
  readonly name: (installment: PlanInstallment) => string;
  /** When it is to be paid, or what became of it. */
  readonly caption: (installment: PlanInstallment, installmentsCount: number) => string | undefined;
  readonly look: (installment: PlanInstallment) => StatusLook | undefined;
  readonly fee: SelfServiceText;
  /** Those without a text stay unsaid. */
  readonly statuses: Partial<Record<PlanInstallmentStatus, SelfServiceText>>;
  readonly noneUnpaid: SelfServiceText;
  readonly nonePaid: SelfServiceText;
  /** The screen of one instalment. */
  readonly detail: ScreenType<PlanInstallmentRouteArgs, void>;
  /** What analytics hear of both screens, and of the tap that leads from one to the other. */
  readonly events: {
    readonly schedule: ProductEvent;
    readonly tap: ProductEvent;
    readonly detail?: ProductEvent;
  };
}

/** Whether it is due, or past due. */
export function dueLook({ isOverdue, isUpcoming }: PlanInstallment): StatusLook | undefined {
  if (isOverdue) return statusLooks.overdue;
  return isUpcoming ? statusLooks.upcoming : undefined;
}
