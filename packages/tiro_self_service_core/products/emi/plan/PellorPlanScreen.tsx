/*
 * Draws two screens for one purchase that is paid in instalments: a short one that leads to the
 * schedule, and one that lists the instalments. Both hand their route arguments to PlanPage, which
 * loads the plan, draws the header and the repay button, and calls its children with the plan or
 * undefined. The arguments also go to usePlanActions, which supplies the handlers for taps.
 * PlanHeader doubles as the placeholder until a plan is there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  asImage,
  type Color,
  ListDivider,
  MenuItemRow,
  SarvoProgressIndicator,
  SectionDivider,
  spacing,
} from 'sarvo_ui';
import type { EmiDetailRouteArguments } from '../../../domain/screens.ts';
import { hasGateway } from '../../../gateway/hasGateway.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { beltItem } from '../../../page/beltItem.ts';
import { FinProductHeader } from '../../../page/FinProductHeader.tsx';
import { formatDay, formatExactMoney, formatMoney } from '../../../page/formatFact.ts';
import { OpenedFacts } from '../../../page/OpenedFacts.tsx';
import { ProductBelt } from '../../../page/ProductBelt.tsx';
import { ProductPage } from '../../../page/ProductPage.tsx';
import { RepayButton } from '../../../page/RepayButton.tsx';
import { statusLooks } from '../../../page/statusLooks.ts';
import { InstallmentsByDay } from '../../../plans/InstallmentsByDay.tsx';
import { PlanHeading } from '../../../plans/PlanHeading.tsx';
import { packageName, productPicture } from '../../pictures.ts';
import type { EmiInstalmentDetail, EmiItem } from '../EmiAccount.ts';
import { emiRepository } from '../emiRepository.ts';
import { pellorBlue } from '../pellorBlue.ts';
import { usePlanActions } from './usePlanActions.ts';

/**
 * Both screens put this id on their way to the documents, so the same lookup works on either.
 */
const documentsButton = '__pellorInstalmentViewDetailsAndDocuments__';

/** A purchase by Pellor card: what is left to pay of it. */
export function PellorTransactionScreen(shown: EmiDetailRouteArguments) {
  const { detailsAndDocuments } = useL10n(L10nTiroSelfService);
  const { onDocuments, onSchedule } = usePlanActions(shown);
  // The children take neither the plan nor the loading state, since nothing in them depends on
  // these. They look the same before, during and after loading.
  return (
    <PlanPage shown={shown} screenName="emi_transaction_detail">
      {() => (
        <>
          <ListDivider />
          <ProductBelt
            items={[beltItem('documents_outline', detailsAndDocuments, onDocuments, documentsButton)]}
          />
          <SectionDivider />
          <PlanHeading
            onSchedule={onSchedule}
            testID="__pellorTransactionDetailViewInstallmentPlanButton__"
          />
        </>
      )}
    </PlanPage>
  );
}

/** The same with all its instalments. */
export function PellorInstalmentsScreen(shown: EmiDetailRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  const { onDocuments, onToggle } = usePlanActions(shown);
  // The instalments need a plan. Without one the progress indicator stands in while loading, and
  // after a failed load neither is drawn, though the row for the documents stays.
  return (
    <PlanPage shown={shown} screenName="emi_instalment_detail" barColor={pellorBlue}>
      {(plan, isLoading) => (
        <>
          <ListDivider />
          <MenuItemRow label={l10n.viewDetailsAndDocuments} onTap={onDocuments} testID={documentsButton} />
          <SectionDivider />
          {plan && <Installments plan={plan} onToggle={onToggle} />}
          {!plan && isLoading && (
            <View style={{ alignItems: 'center', padding: spacing.l }}>
              <SarvoProgressIndicator />
            </View>
          )}
        </>
      )}
    </PlanPage>
  );
}

interface InstallmentsProps {
  /**
   * Comes from toPlan, so emis is a list, if perhaps an empty one, and the total is a number.
   */
  readonly plan: EmiInstalmentDetail;
  readonly onToggle: (isExpanded: boolean) => void;
}

function Installments({ plan, onToggle }: InstallmentsProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // A total of 0 means that the back-end didn't give one.
  const { emis, totalInstalmentsCount: total, currency } = plan;
  return (
    <InstallmentsByDay
      installments={emis}
      describe={(installment) => {
        // The subtitle needs both numbers: 3 of 12 gives installmentOf(3, 12), while a total of 0
        // or a missing number leaves it out. Unpaid instalments, which include those that came
        // without a state, get no status look.
        const { number, amount, state } = installment;
        return {
          title: l10n.monthlyInstalment,
          subtitle: number && total ? l10n.installmentOf(number, total) : undefined,
          value: formatMoney(amount, currency),
          look: state === 'unpaid' ? undefined : statusLooks[state],
          content: <InstallmentParts {...{ installment, currency }} />,
        };
      }}
      onToggle={onToggle}
    />
  );
}

interface PlanPageProps {
  /**
   * Says which plan to load, gives the title to fall back on, and is what the actions pass on to
   * the next screens.
   */
  readonly shown: EmiDetailRouteArguments;
  readonly screenName: string;
  /**
   * Reaches ProductPage together with screenName through the spread in PlanPage.
   */
  readonly barColor?: Color;
  /** Follows what both pages begin with, and is there when the plan can't be had. */
  readonly children: (plan: EmiInstalmentDetail | undefined, isLoading: boolean) => ReactNode;
}

/**
 * What stands under always doesn't need a plan: the placeholder header, the children and the repay
 * button. That is why a purchase can still be paid when its instalments fail to load. The function
 * given as the page's own child draws the header once there is a plan.
 */
function PlanPage({ shown, children, ...page }: PlanPageProps) {
  const { accountNumber, installmentPlanId, title } = shown;
  const { di } = useSarvoCore();
  // The hook is called here as well as in the screens because the repay button belongs to both of
  // them.
  const { onRepay } = usePlanActions(shown);
  // The title from the route serves until the plan brings a product name, and for good if it has
  // none. Where hasGateway is false, the footer is false too and no repay button is drawn.
  return (
    <ProductPage
      title={(plan) => plan?.productName ?? title}
      load={() => emiRepository(di).getInstalmentPlan(accountNumber, installmentPlanId)}
      {...page}
      testID="__pellorInstalmentDetailScreen__"
      always={{
        placeholder: <PlanHeader />,
        content: children,
        footer: hasGateway && (
          <RepayButton onPressed={onRepay} testID="__pellorInstalmentDetailScreenRepayNow__" />
        ),
      }}
    >
      {(plan) => <PlanHeader plan={plan} />}
    </ProductPage>
  );
}

/**
 * Stands for a plan that isn't there yet, and PlanHeader recognises it by identity. The total is
 * 1, not 0, because a total of 0 would drop the progress part and the header would change its
 * shape when the plan came.
 */
const onItsWay: EmiInstalmentDetail = { paidInstalmentsCount: 0, totalInstalmentsCount: 1, emis: [] };

/** Without a plan, the shape that it will have. */
function PlanHeader({ plan = onItsWay }: { readonly plan?: EmiInstalmentDetail }) {
  const l10n = useL10n(L10nTiroSelfService);
  // Compares the object, not its values, so a real plan with the same numbers isn't taken for the
  // placeholder. This works because the default is one shared constant; a literal written in the
  // parameter list would be a new object on each call.
  const isLoading = plan === onItsWay;
  const { currency, paidInstalmentsCount: paid, totalInstalmentsCount: total } = plan;
  // Amounts may be undefined, as they all are in the placeholder, and go to formatMoney as they
  // are.
  const money = (value: typeof plan.repaymentAmount) => formatMoney(value, currency);
  // A plan with 3 of 12 paid gets its text from ofInstalmentsPaid(3, 12), and one with a total of
  // 0 gets no instalments prop at all. While loading, a no-break space holds the place of the
  // progress text, so that the line isn't empty.
  return (
    <FinProductHeader
      picture={asImage(plan.productImageUrl, {
        width: 72,
        height: 72,
        imagePackage: packageName,
        placeholder: productPicture('emi'),
        testID: '__pellorInstalmentHeaderPicture__',
      })}
      figure={{
        label: l10n.outstandingRepaymentAmount,
        value: money(plan.outstandingRepaymentAmount),
        testID: '__pellorInstalmentHeaderOutstandingRepaymentAmount__',
      }}
      facts={[
        { label: l10n.repaymentAmount, value: money(plan.repaymentAmount) },
        { label: l10n.nextInstalment, value: money(plan.nextInstalment) },
        { label: l10n.nextPaymentDueDate, value: formatDay(plan.nextPaymentDueDate) },
      ]}
      // Without their number, nobody knows how far the plan is.
      {...(total > 0 && {
        instalments: {
          paid,
          total,
          progressText: isLoading ? '\u00a0' : l10n.ofInstalmentsPaid(paid, total),
          completedText: l10n.youAreAllSet,
        },
      })}
      isLoading={isLoading}
    />
  );
}

interface InstallmentPartsProps {
  readonly installment: EmiItem;
  /**
   * Handed down from the plan by Installments, and undefined if the plan has none.
   */
  readonly currency: string | undefined;
}

/**
 * The opened row uses formatExactMoney, whereas the closed row above it shows its amount through
 * formatMoney.
 */
function InstallmentParts({ installment, currency }: InstallmentPartsProps) {
  const l10n = useL10n(L10nTiroSelfService);
  const { paidAmount, principleRepayment, interest } = installment;
  return (
    <OpenedFacts
      headline={{ label: l10n.paidAmount, value: formatExactMoney(paidAmount, currency) }}
      facts={[
        { label: l10n.principleRepaymnet, value: formatExactMoney(principleRepayment, currency) },
        { label: l10n.interest, value: formatExactMoney(interest, currency) },
      ]}
    />
  );
}
