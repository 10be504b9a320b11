/*
 * Shows the instalment plans of one account under three tabs: active, finished and cancelled. One
 * request to the repository brings the three lists together, and LoadedView hands them to the tabs
 * once they are there. Each tab is drawn by the same local function, which differs just in its
 * list and in the text for an empty one. The rows themselves come from BnplPlanRow.
 */
import { View } from 'react-native';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { GrowingList, ListDivider, spacing } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, TabbedPages } from 'sarvo_ui_components';
import type { ContractsRouteArgs } from 'tiro_domain';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useProductContent } from '../../../page/useProductContent.ts';
import { NothingYet } from '../../../statements/NothingYet.tsx';
import { useProductTracking } from '../../../tracking/productTracking.ts';
import type { BnplInstallmentPlan } from '../BnplAccount.ts';
import { bnplRepository } from '../bnplRepository.ts';
import { BnplPlanRow } from './BnplPlanRow.tsx';

/** All instalment plans of a buy-now-pay-later account. */
export function BnplPlansScreen({ accountNumber }: ContractsRouteArgs) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  const { track } = useProductTracking('bnpl', accountNumber);
  // The view is tracked when the screen is opened and does not wait for the plans to load.
  useOnOpened(() => track('bnplTransactionInstallmentScheduleScreenView'));
  const content = useProductContent(() => bnplRepository(di).getInstallmentPlans(accountNumber));
  // A list that the reply leaves out becomes an empty one, so the tab shows its own "nothing yet"
  // text. Dividers stand before each row but the first: three plans have two. The key joins id and
  // signedAt, because a plan may come without an id and would then share its key with others like
  // it.
  const page = (plans: readonly BnplInstallmentPlan[] = [], none: SelfServiceText) => (
    <StickyFooterShadow
      content={
        <View style={{ padding: spacing.s }}>
          {plans.length === 0 && <NothingYet title={l10n.nothingToSeeHereYet} subtitle={l10n[none]} />}
          <GrowingList
            items={plans}
            keyOf={({ id, signedAt }) => `${id} ${signedAt}`}
            renderItem={(plan, index) => (
              <>
                {index > 0 && <ListDivider />}
                <BnplPlanRow {...{ accountNumber, plan }} />
              </>
            )}
          />
        </View>
      }
    />
  );
  return (
    <SarvoScaffold
      testID="__bnplInstallmentsScreen__"
      appBar={<SarvoAppBar title={l10n.bnplInstallmentPlans} />}
      body={
        <LoadedView content={content} screenName="BnplInstallmentsScreen">
          {({ activeInstalmentPlans, finishedInstalmentPlans, cancelledInstalmentPlans }) => (
            <TabbedPages
              pages={[
                { title: l10n.bnplActive, content: page(activeInstalmentPlans, 'bnplYouHaveNoActive') },
                { title: l10n.bnplFinished, content: page(finishedInstalmentPlans, 'bnplYouHaveNoFinished') },
                {
                  title: l10n.bnplCancelled,
                  content: page(cancelledInstalmentPlans, 'bnplYouHaveNoCancelled'),
                },
              ]}
            />
          )}
        </LoadedView>
      }
    />
  );
}
