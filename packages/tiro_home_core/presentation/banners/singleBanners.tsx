import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { type Token, useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { SarvoEvent } from 'sarvo_shared_core';
import { asImage, radius, SectionHeading, spacing } from 'sarvo_ui';
import { hosts } from 'tiro_config';
import { IDeeplinkService, Screens } from 'tiro_domain';
import { TiroVisibilityDetector, useTrack } from 'tiro_tracking';
import {
  type BannerBloc,
  BannerEvent,
  GamesBannerBlocToken,
  PosLoanBannerBlocToken,
} from '../../application/banners/BannerBloc.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { BannerLoading } from './BannerLoading.tsx';

export function GamesBanner() {
  const { gamesBannerTitle } = useL10n(L10nTiroHome);
  const navigator = useNavigator();
  const open = () =>
    void navigator.pushTyped(Screens.WebViewScreen, {
      arguments: { title: gamesBannerTitle, url: hosts.gamesUrl, showNavigationBar: false, showMenu: false },
    });
  return (
    <SingleBanner
      bloc={GamesBannerBlocToken}
      title={gamesBannerTitle}
      label="games_banner"
      events={{ view: 'homeDashboardGamesBannerView', click: 'homeDashboardGamesBannerClick' }}
      onTap={open}
    />
  );
}

export function PosLoanBanner() {
  const { posLoanBannerTitle } = useL10n(L10nTiroHome);
  const links = useDependency(IDeeplinkService);
  return (
    <SingleBanner
      bloc={PosLoanBannerBlocToken}
      title={posLoanBannerTitle}
      label="pos_loan_banner"
      events={{ view: 'homeDashboardPosLoanBannerView', click: 'homeDashboardPosLoanBannerClick' }}
      onTap={(link) => void links.deeplinkOrLaunch(link)}
    />
  );
}

interface SingleBannerProps {
  readonly bloc: Token<BannerBloc>;
  readonly title: string;
  readonly label: string;
  readonly events: { readonly view: SarvoEvent; readonly click: SarvoEvent };
  readonly onTap: (link: string) => void;
}

/** One banner under a heading; neither while there is none. */
function SingleBanner({ bloc: blocToken, title, label, events, onTap }: SingleBannerProps) {
  const bloc = useDependency(blocToken);
  const { isLoading, isError, bannerImageUrl, bannerLink = '' } = useBloc(bloc);
  const track = useTrack('home_dashboard');
  const width = useWindowDimensions().width - 2 * spacing.m;
  const height = (width * 408) / 1080;
  useEffect(() => bloc.add(BannerEvent.initLoading()), [bloc]);
  if (isError) return null;

  const send = (action: 'view' | 'click') => track(events[action], label, action);
  return (
    <View style={styles.block}>
      <SectionHeading title={title} />
      {isLoading ? (
        <BannerLoading height={height} />
      ) : (
        <TiroVisibilityDetector onVisible={() => send('view')}>
          <Pressable
            role="button"
            aria-label={title}
            onPress={() => {
              send('click');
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
