/*
 * Draws the spots of the marketing platform in one of two layouts, chosen by a feature flag. One
 * is a sideways list of fixed spots. The other is a carousel whose pages depend on the home bloc's
 * record of which spots have content; a spot moves into the carousel once its entry there turns
 * true.
 */
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { PagedCarousel, radius, SarvoElevation, SideScroll, spacing, usePageWidth } from 'sarvo_ui';
import { useIsInFront } from 'sarvo_ui_components';
import type { SpotViewProps } from 'sas_collector';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import { BannerLoading } from './BannerLoading.tsx';

const fixedSpots = ['SPOT_HERO_01', 'SPOT_HERO_02', 'SPOT_HERO_03'];

interface SpotsProps {
  /**
   * HeroBanner renders this component only when the SDK offers a SpotView, so nothing below has to
   * deal with a missing one.
   */
  readonly SpotView: ComponentType<SpotViewProps>;
}

/** Banners that the marketing platform fills. */
export function SasHomeBanner(props: SpotsProps) {
  const isFixed = useFeatureFlag('us_77304_homepage_banners_listview');
  return isFixed ? <FixedSpots {...props} /> : <FilledSpots {...props} />;
}

function FixedSpots({ SpotView }: SpotsProps) {
  // Follows the window: a height of 800 gives 229.6. Each spot is lower than the list by
  // spacing.m, which is the padding the list keeps at its bottom, and gets its width from the
  // aspect ratio.
  const height = useWindowDimensions().height * 0.287;
  return (
    <View style={styles.block}>
      <SideScroll style={{ height }} contentContainerStyle={styles.list}>
        {fixedSpots.map((spotId) => (
          <SarvoElevation key={spotId} style={[styles.spot, { height: height - spacing.m }]}>
            <SpotView spotId={spotId} />
          </SarvoElevation>
        ))}
      </SideScroll>
    </View>
  );
}

function FilledSpots({ SpotView }: SpotsProps) {
  // The keys name the spots to draw and the values tell whether each has content. The two filters
  // split them, so a spot is either in the carousel or in the hidden view, never in both.
  const bannerState = useBloc(useDependency(HomeBlocToken), (state) => state.bannerState);
  const spots = Object.keys(bannerState);
  const filled = spots.filter((spotId) => bannerState[spotId]);
  const waiting = spots.filter((spotId) => !bannerState[spotId]);
  const width = usePageWidth();
  // Analytics count each that comes.
  const isInFront = useIsInFront();
  // Used for the carousel and the hidden view alike, so a waiting spot is drawn with the same
  // style as a visible one.
  const draw = (spotId: string) => (
    <SarvoElevation style={styles.spot}>
      <SpotView spotId={spotId} />
    </SarvoElevation>
  );
  // The placeholder stands in only while no spot is filled; the first one brings the carousel, and
  // later ones join it as further pages. The automatic turning stops while home is not in front.
  return (
    <View style={styles.block}>
      {filled.length === 0 ? (
        <BannerLoading height={210} />
      ) : (
        <PagedCarousel
          pages={filled}
          keyOf={(spotId) => spotId}
          width={width}
          interval={isInFront ? 8000 : undefined}
          drawPage={(spotId) => (
            <View style={styles.page} testID="__homeScreenSasBanner__">
              {draw(spotId)}
            </View>
          )}
        />
      )}
      {/* A spot is only filled while it is drawn: those without content wait out of sight. */}
      <View style={styles.hidden} aria-hidden>
        {waiting.map((spotId) => (
          <View key={spotId}>{draw(spotId)}</View>
        ))}
      </View>
    </View>
  );
}

/**
 * The hidden view has no height and lies outside the layout, so waiting spots take up no room. It
 * must stay mounted all the same, or they would not be drawn at all.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: spacing.m },
  list: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  page: { paddingHorizontal: spacing.m },
  spot: { aspectRatio: 16 / 11, borderRadius: radius.m, overflow: 'hidden' },
  hidden: { position: 'absolute', width: '100%', height: 0, overflow: 'hidden', opacity: 0 },
});
