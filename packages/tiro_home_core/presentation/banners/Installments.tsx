/*
 * Shows existing clients an overview of their products, under a heading with a button that opens
 * the loans tab. Two feature flags decide separately whether the old and the new cards are drawn,
 * and both get the same props. The heading is a component of its own that does its own tracking
 * and switches tabs through a context.
 */
import { type ComponentType, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, HeadingTitle, SarvoText, spacing } from 'sarvo_ui';
import { TiroTrackingServiceToken, TiroVisibilityDetector, useTracking } from 'tiro_tracking';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import type { ProductCardsProps } from '../../domain/IProductOverview.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { SelectTabContext } from '../main/SelectTabContext.ts';
import { useFlags } from '../useFlags.ts';

/**
 * This flag takes away the old cards and does not bring the new ones; the flag below does that.
 * With this one off and the other on, both kinds are drawn.
 */
const hideOldCards = 'us_77418_hide_old_loan_cards';
const newCards = 'us_77418_new_loan_cards';
/**
 * Kept outside the component so that useFlags gets the same array on every render.
 */
const flags = [hideOldCards, newCards] as const;

interface InstallmentsProps {
  readonly InstallmentsOverview: ComponentType<ProductCardsProps>;
  readonly InstallmentsOverviewNew: ComponentType<ProductCardsProps>;
}

/** The products of those who have any. Both generations of cards may show at once. */
export function Installments({ InstallmentsOverview, InstallmentsOverviewNew }: InstallmentsProps) {
  // Selects just the sign-on state. Without a profile it is undefined, which counts as not being a
  // client, so nothing shows.
  const status = useBloc(useDependency(HomeBlocToken), (state) => state.userProfileModel?.signOnState);
  const { track } = useTracking(dashboardEvents);
  const isOn = useFlags(flags);
  if (status !== 'client') return null;
  // They don't grow in: all buttons of home stand below them.
  const cards = { direction: 'horizontal', header: <MyLoans />, bottomPadding: true } as const;
  return (
    <TiroVisibilityDetector onVisible={() => track('homeDashboardInstallmentsOverviewBannerView')}>
      {!isOn(hideOldCards) && <InstallmentsOverview {...cards} />}
      {isOn(newCards) && <InstallmentsOverviewNew {...cards} />}
    </TiroVisibilityDetector>
  );
}

function MyLoans() {
  const { myLoans, showAll } = useL10n(L10nTiroHome);
  const tracking = useDependency(TiroTrackingServiceToken);
  const { track } = useTracking(dashboardEvents);
  const selectTab = useContext(SelectTabContext);
  // One tap is reported through two channels, the dashboard events and the general tracking
  // service, before the tab changes.
  const openLoans = () => {
    track('homeDashboardInstallmentsOverviewViewAllClick');
    tracking.trackClickEvent({ category: 'user_action_dashboard', label: 'see_all_loans' });
    selectTab('loans');
  };
  return (
    <View style={styles.header}>
      <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.title}>
        {myLoans}
      </SarvoText.subtitle1>
      <HeadingTitle value={myLoans}>
        <HeadingButton text={showAll} onPressed={openLoans} testID="__myLoansSectionShowAllButton__" />
      </HeadingTitle>
    </View>
  );
}

/**
 * The title takes up the free width, which pushes the button to the far end of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.m },
  title: { flex: 1 },
});
