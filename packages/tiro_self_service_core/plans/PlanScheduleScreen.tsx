/*
 * Shows a plan's instalments in two tabs, unpaid and paid, both built by the same local function.
 * The plan arrives with the route already split into the two lists, so nothing is loaded or sorted
 * here. Each row gets the plan and its rules along with the instalment, as it needs them to
 * describe itself and to open the next page.
 */
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GrowingList, ListDivider } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow, TabbedPages } from 'sarvo_ui_components';
import type { SelfServiceText } from '../cards/CardLook.ts';
import type { PlanScheduleRouteArgs } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { PlanInstallment } from '../products/InstallmentPlan.ts';
import { NothingYet } from '../statements/NothingYet.tsx';
import { useProductTracking } from '../tracking/productTracking.ts';
import { PlanInstallmentRow } from './PlanInstallmentRow.tsx';
import type { PlanRules } from './PlanRules.ts';

interface PlanScheduleScreenProps extends PlanScheduleRouteArgs {
  readonly rules: PlanRules;
}

/** All instalments of a plan: what is left to pay, and what is paid. */
export function PlanScheduleScreen({ accountNumber, plan, rules }: PlanScheduleScreenProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(rules.product, accountNumber);
  useOnOpened(() => track(rules.events.schedule));
  const { unpaidInstallments, paidInstallments } = plan;
  // Rows are keyed by instalment number, which must therefore be unique within a list. An empty
  // list shows the product's own words for that tab, with no rows below them.
  const page = (installments: readonly PlanInstallment[], none: SelfServiceText) => (
    <StickyFooterShadow
      content={
        <>
          {installments.length === 0 && <NothingYet title={l10n.nothingToSeeHereYet} subtitle={l10n[none]} />}
          <GrowingList
            items={installments}
            keyOf={({ installmentNumber }) => String(installmentNumber)}
            renderItem={(installment) => (
              <>
                <ListDivider />
                <PlanInstallmentRow {...{ accountNumber, installment, plan, rules }} />
              </>
            )}
          />
        </>
      }
    />
  );
  // Opens on the unpaid tab, 0, while anything is left to pay, and otherwise on the paid one, 1.
  // With 0 unpaid and 12 paid it starts at 1, and so does a plan with no instalments at all.
  return (
    <SarvoScaffold
      testID={`__${rules.product}InstallmentScheduleScreen__`}
      appBar={<SarvoAppBar title={l10n.installmentSchedule} />}
      body={
        <TabbedPages
          first={unpaidInstallments.length > 0 ? 0 : 1}
          pages={[
            { title: l10n.unpaid, content: page(unpaidInstallments, rules.noneUnpaid) },
            { title: l10n.paid, content: page(paidInstallments, rules.nonePaid) },
          ]}
        />
      }
    />
  );
}
