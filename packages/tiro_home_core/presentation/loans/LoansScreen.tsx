/*
 * Draws the loans tab as one scrolling column, with the customer's own loans first and the offers
 * below them. The sign-on state from the home bloc decides what the upper part shows, while the
 * props, which may be partly or wholly absent, go on to the offers untouched. Each opening is
 * tracked.
 */
import { useBloc } from 'sarvo_bloc';
import { useDependency, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { navigateToAuthEntryPoint } from 'tiro_auth';
import type { LoansScreenArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import { IOfferBanners } from '../../domain/IOfferBanners.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { TabScrollView } from '../TabScrollView.tsx';
import { CustomerLoans } from './CustomerLoans.tsx';
import { NoLoans } from './NoLoans.tsx';
import { Offers } from './Offers.tsx';

/** The customer's loans, and those that they can apply for. */
export function LoansScreen(offers: Partial<LoansScreenArguments>) {
  const core = useSarvoCore();
  const { tiroMainFinanceAppbarTitle } = useL10n(L10nTiroHome);
  const { backgroundGreyDark } = useColorTheme();
  // Undefined as long as there is no profile. Only 'client' gets the list of loans and only
  // 'registered' goes without the sign-in button, so a missing profile is treated like a guest.
  const status = useBloc(useDependency(HomeBlocToken), (state) => state.userProfileModel?.signOnState);
  const { trackScreen } = useTracking(dashboardEvents);
  useOnOpened(() => {
    trackScreen('loan_dashboard');
    // The banners need not be registered. Without them this step is skipped and the screen opens
    // all the same.
    core.di.getIfRegistered(IOfferBanners)?.trackAgain();
  });
  return (
    <SarvoScaffold
      testID="__loansScreen__"
      backgroundColor={backgroundGreyDark}
      safeAreaSettings={{ left: true, top: true, right: true, bottom: false }}
      appBar={<SarvoAppBar title={tiroMainFinanceAppbarTitle} leading="none" />}
      body={
        <TabScrollView testID="__loansScreenScrollable__">
          {status === 'client' ? (
            <CustomerLoans />
          ) : (
            <NoLoans onSignIn={status === 'registered' ? undefined : () => navigateToAuthEntryPoint(core)} />
          )}
          <Offers {...offers} />
        </TabScrollView>
      }
    />
  );
}
