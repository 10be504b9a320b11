/*
 * Shows two separate banners, each a picture under a heading, through one common component. Each
 * wrapper picks the bloc, the title, the events and what a tap does. The common part asks the bloc
 * to load when it mounts, then shows a placeholder or the picture, and disappears when the bloc
 * reports an error.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { type Token, useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { asImage, radius, SectionHeading, spacing, usePageWidth } from 'sarvo_ui';
import { hosts } from 'tiro_config';
import { IDeeplinkService, Screens } from 'tiro_domain';
import { type EventOf, TiroVisibilityDetector, useTracking } from 'tiro_tracking';
import {
  type BannerBloc,
  BannerEvent,
  GamesBannerBlocToken,
  PosLoanBannerBlocToken,
} from '../../application/banners/BannerBloc.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { BannerLoading } from './BannerLoading.tsx';

export function GamesBanner() {
  const { gamesBannerTitle } = useL10n(L10nTiroHome);
  const navigator = useNavigator();
  // Takes no notice of the link that SingleBanner hands over: the address comes from the
  // configured hosts.
  const open = () =>
    void navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: gamesBannerTitle, url: hosts.gamesUrl, showNavigationBar: false, showMenu: false },
    });
  // Without a configured address the banner is not mounted, so its bloc is not asked to load
  // either.
  if (!hosts.gamesUrl) return null;
  return (
    <SingleBanner
      testID="__gamesBanner__"
      bloc={GamesBannerBlocToken}
      title={gamesBannerTitle}
      events={{ view: 'homeDashboardGamesBannerView', click: 'homeDashboardGamesBannerClick' }}
      onTap={open}
    />
  );
}

/**
 * Opens the link that arrived with the banner, unlike the games banner with its fixed address.
 */
export function PosLoanBanner() {
  const { posLoanBannerTitle } = useL10n(L10nTiroHome);
  const links = useDependency(IDeeplinkService);
  return (
    <SingleBanner
      testID="__PosLoanBanner__"
      bloc={PosLoanBannerBlocToken}
      title={posLoanBannerTitle}
      events={{ view: 'homeDashboardPosLoanBannerView', click: 'homeDashboardPosLoanBannerClick' }}
      onTap={(link) => void links.deeplinkOrLaunch(link)}
    />
  );
}

/**
 * Limits the names of events to those in dashboardEvents, so a misspelt one fails to compile.
 */
type DashboardEvent = EventOf<typeof dashboardEvents>;

interface SingleBannerProps {
  /**
   * A token and not the bloc itself: SingleBanner resolves it, which lets one component serve
   * several blocs.
   */
  readonly bloc: Token<BannerBloc>;
  readonly title: string;
  readonly events: { readonly view: DashboardEvent; readonly click: DashboardEvent };
  readonly onTap: (link: string) => void;
  readonly testID: string;
}

/** One banner under a heading; neither while there is none. */
function SingleBanner({ bloc: blocToken, title, events, onTap, testID }: SingleBannerProps) {
  const bloc = useDependency(blocToken);
  const { isLoading, isError, bannerImageUrl, bannerLink = '' } = useBloc(bloc);
  const { track } = useTracking(dashboardEvents);
  // Leaves out the side margins that the picture style adds.
  const width = usePageWidth() - 2 * spacing.m;
  // Keeps the proportions of 1080 by 408: a width of 540 gives a height of 204. The placeholder
  // uses the same height, so the content below does not jump when the picture arrives.
  const height = (width * 408) / 1080;
  // Starts the loading after mounting, and again only if the token resolves to a different bloc.
  useEffect(() => bloc.add(BannerEvent.initLoading()), [bloc]);
  // Drops the heading along with the picture. It has to come after the hooks above.
  if (isError) return null;

  return (
    <View style={styles.block} testID={testID}>
      <SectionHeading title={title} />
      {isLoading ? (
        <BannerLoading height={height} />
      ) : (
        <TiroVisibilityDetector onVisible={() => track(events.view)}>
          <Pressable
            role="button"
            aria-label={title}
            onPress={() => {
              // Tracked before onTap, which may lead away from home.
              track(events.click);
              onTap(bannerLink);
            }}
            style={styles.picture}
          >
            {asImage(bannerImageUrl, { width, height, fit: 'cover', showShimmer: true })}
          </Pressable>
        </TiroVisibilityDetector>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: spacing.m },
  picture: { marginHorizontal: spacing.m, borderRadius: radius.m, overflow: 'hidden' },
});
