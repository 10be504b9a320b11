/*
 * Shows the parts of one instalment, its total and how it stands, from the route's arguments
 * alone, without loading anything. The product's `PlanRules` supply the name, the label of the
 * fee, the status texts and the analytics event. Amounts go through `formatMoney`, so one that is
 * missing shows as a dash, while a zero is an amount like any other.
 */
import { useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  ExtendedInfoListItem,
  ListDivider,
  Section,
  SectionDivider,
  SectionHeading,
  SimpleChip,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { PlanInstallmentRouteArgs } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney } from '../page/formatFact.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { dueLook, type PlanRules } from './PlanRules.ts';

interface PlanInstallmentScreenProps extends PlanInstallmentRouteArgs {
  readonly rules: PlanRules;
}

/** One instalment of a plan: what it is made of, and how it stands. */
export function PlanInstallmentScreen({
  accountNumber,
  installment,
  currency,
  rules,
}: PlanInstallmentScreenProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking(rules.product, accountNumber);
  // The event is optional in the rules, and a product without one tracks nothing here.
  useOnOpened(() => rules.events.detail && track(rules.events.detail));
  const { principal, interest, fee, amount, status, dueDate, paidAmount } = installment;
  // Doesn't ask `rules.look` as the row in the schedule does: the chip here tells only of overdue
  // or upcoming, and overdue wins if both are set.
  const look = dueLook(installment);
  // Undefined for a status that the product leaves unsaid, which then shows as a hyphen.
  const statusText = rules.statuses[status];
  const money = (value: typeof amount) => formatMoney(value, currency);
  // An `unprescribed` instalment gets neither due date nor paid amount. For the others a missing
  // due date shows as a dash, whereas the row of the paid amount is left out when there is none.
  return (
    <SarvoScaffold
      testID={`__${rules.product}InstallmentScheduleDetailScreen__`}
      appBar={<SarvoAppBar title={rules.name(installment)} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <Section
                heading={
                  <SectionHeading
                    title={l10n.installmentDetails}
                    chip={look && <SimpleChip theme={look.theme} label={l10n[look.text]} />}
                  />
                }
              >
                <ExtendedInfoListItem title={l10n.principal} value={money(principal)} />
                <ExtendedInfoListItem title={l10n.interestPart} value={money(interest)} />
                <ExtendedInfoListItem title={l10n[rules.fee]} value={money(fee)} />
                <ExtendedInfoListItem title={l10n.monthlyInstallment} value={money(amount)} boldValue />
              </Section>
              <SectionDivider />
              <ExtendedInfoListItem
                title={l10n.installmentStatus}
                value={statusText ? l10n[statusText] : '-'}
              />
              {status !== 'unprescribed' && (
                <>
                  <ListDivider />
                  <ExtendedInfoListItem title={l10n.dueDate} value={formatDay(dueDate)} />
                  <ListDivider />
                  {paidAmount && <ExtendedInfoListItem title={l10n.paidAmount} value={money(paidAmount)} />}
                </>
              )}
            </>
          }
        />
      }
    />
  );
}
