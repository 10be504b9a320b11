import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GrowingList, ListDivider, Tabs } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import type { PlanScheduleRouteArgs } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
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
  const navigator = useNavigator();
  const { track } = useProductTracking(rules.product, accountNumber);
  useOnOpened(() => track(rules.events.schedule));
  const { unpaidInstallments, paidInstallments, currency } = plan;
  const tabs = [
    { title: l10n.unpaid, installments: unpaidInstallments, none: rules.noneUnpaid },
    { title: l10n.paid, installments: paidInstallments, none: rules.nonePaid },
  ];
  const [index, setIndex] = useState(unpaidInstallments.length > 0 ? 0 : 1);
  const { installments = [], none = rules.noneUnpaid } = tabs[index] ?? {};
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.installmentSchedule} />}
      body={
        <>
          <Tabs tabs={tabs} selectedIndex={index} onChanged={setIndex} />
          <ScrollView key={index} tabIndex={0}>
            {installments.length === 0 && (
              <NothingYet title={l10n.nothingToSeeHereYet} subtitle={l10n[none]} />
            )}
            <GrowingList
              items={installments}
              keyOf={({ installmentNumber }) => String(installmentNumber)}
              renderItem={(installment) => (
                <>
                  <ListDivider />
                  <PlanInstallmentRow
                    {...{ installment, plan, rules }}
                    onTap={() => {
                      track(rules.events.tap);
                      void navigator.pushTyped(rules.detail, {
                        arguments: { accountNumber, installment, currency },
                      });
                    }}
                  />
                </>
              )}
            />
          </ScrollView>
        </>
      }
    />
  );
}
