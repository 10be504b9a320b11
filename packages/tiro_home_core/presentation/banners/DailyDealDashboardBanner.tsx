/*
 * Draws the content banners from the home bloc as a carousel of tappable pictures. The bloc's
 * state decides between a placeholder, nothing at all and the carousel. Page changes, visibility
 * and taps go to the tracking hook, and a tap also opens the banner's link if it has one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency } from 'sarvo_core';
import { asImage, PagedCarousel, radius, spacing, usePageWidth } from 'sarvo_ui';
import { useIsInFront } from 'sarvo_ui_components';
import { IDeeplinkService } from 'tiro_domain';
import { TiroVisibilityDetector } from 'tiro_tracking';
import { HomeBlocToken } from '../../application/home/HomeBloc.ts';
import type { ContentBanner } from '../../domain/ContentBanner.ts';
import { BannerLoading } from './BannerLoading.tsx';
import { useDealTracking } from './useDealTracking.ts';

/** The lender's current promotions. */
export function DailyDealDashboardBanner() {
  const bloc = useDependency(HomeBlocToken);
  const banners = useBloc(bloc, (state) => state.contentBanners);
  const areLoading = useBloc(bloc, (state) => state.areBannersLoading);
  const links = useDependency(IDeeplinkService);
  // Called even while there are no banners, because hooks must run in the same order on every
  // render. The early returns below have to stay after the last hook.
  const tracking = useDealTracking(banners);
  // Analytics count each that comes.
  const isInFront = useIsInFront();
  const pageWidth = usePageWidth();
  // Takes off the two side margins that the picture style adds, so that picture and margins
  // together fill one carousel page. The height is half of what remains: a width of 320 gives 160.
  const width = pageWidth - 2 * spacing.m;
  const height = width / 2;
  // Tested before the empty list, or a list that is empty while it loads would hide the
  // placeholder.
  if (areLoading) {
    return (
      <View style={styles.block}>
        <BannerLoading height={height} />
      </View>
    );
  }
  if (banners.length === 0) return null;

  // The click is tracked first and for every banner; one without a link does nothing further.
  const open = ({ link }: ContentBanner, index: number) => {
    tracking.click(index);
    if (link) void links.deeplinkOrLaunch(link);
  };
  return (
    <TiroVisibilityDetector onVisible={tracking.view}>
      <View style={styles.block}>
        <PagedCarousel
          pages={banners}
          keyOf={({ id, imageId }) => `${id} ${imageId}`}
          width={pageWidth}
          interval={isInFront ? 5000 : undefined}
          onPageChanged={tracking.changePage}
          drawPage={(banner, index) => (
            <Pressable
              role="button"
              aria-label={banner.title ?? ''}
              onPress={() => open(banner, index)}
              style={styles.picture}
              testID="__homeScreenDailyDealBanner__"
            >
              {asImage(banner.image.url, { width, height, fit: 'cover', cache: true, showShimmer: true })}
            </Pressable>
          )}
        />
      </View>
    </TiroVisibilityDetector>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: spacing.m },
  picture: { marginHorizontal: spacing.m, borderRadius: radius.l, overflow: 'hidden' },
});
