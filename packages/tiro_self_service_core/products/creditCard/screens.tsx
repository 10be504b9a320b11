// What loads with the first screen about a credit-card account.
import type { PlanInstallmentRouteArgs, PlanScheduleRouteArgs } from '../../domain/screens.ts';
import { PlanInstallmentScreen } from '../../plans/PlanInstallmentScreen.tsx';
import { PlanScheduleScreen } from '../../plans/PlanScheduleScreen.tsx';
import { cardPlanRules } from './plan/cardPlanRules.ts';

export const scheduleScreen = (shown: PlanScheduleRouteArgs) => (
  <PlanScheduleScreen {...shown} rules={cardPlanRules} />
);
export const installmentScreen = (shown: PlanInstallmentRouteArgs) => (
  <PlanInstallmentScreen {...shown} rules={cardPlanRules} />
);
