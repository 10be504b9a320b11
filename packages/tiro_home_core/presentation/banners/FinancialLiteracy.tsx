/*
 * Shows a sideways row of blog post cards about finances, with a button that leads to all of them.
 * The posts come from the bloc that is passed in, and a feature flag decides whether the section
 * appears. Seeing a card, tapping it and tapping the button are each tracked, and a second flag
 * picks the destination of the button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository, useFeatureFlag } from 'sarvo_shared_core';
import {
  asImage,
  HeadingButton,
  radius,
  SarvoElevation,
  SarvoText,
  SectionHeading,
  SideScroll,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { type BlogsArguments, type MainScreenArguments, Screens } from 'tiro_domain';
import { TiroVisibilityDetector, useTracking } from 'tiro_tracking';
import type { BlogSectionState, IBlogSection } from '../../domain/IBlogSection.ts';
import { TiroHomeSettings } from '../../domain/TiroHomeSettings.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

/** Posts about the customer's own money. */
export function FinancialLiteracy({ bloc }: Pick<IBlogSection, 'bloc'>) {
  const { isLoading, hasError, financialLiteracyBlogPosts: posts } = useBloc(bloc);
  const { financialLiteracy, showAll } = useL10n(L10nTiroHome);
  const { track } = useTracking(dashboardEvents);
  const flags = useDependency(IFeatureFlagRepository);
  const { financialLiteracyCategoryId } = useDependency(TiroHomeSettings);
  const navigator = useNavigator();
  const isShown = useFeatureFlag('f_78339_display_financial_literacy');
  // The section has no placeholder and no error text: it stays away until posts have arrived. This
  // return follows all the hooks, which must run on every render.
  if (!isShown || isLoading || hasError || posts.length === 0) return null;

  // The flag for the promotions screen is read at the tap, so the destination follows its cached
  // value at that moment and not the one from the last render.
  const openAll = () => {
    track('homeDashboardFinancialLiteracyViewAllClick');
    // Both destinations start from these arguments, so the blog opens on the financial literacy
    // category either way. The back button is hidden here because this form is meant for a tab.
    const blogs: BlogsArguments = { hideBackButton: true, initialCategoryId: financialLiteracyCategoryId };
    const promotions: MainScreenArguments = { tab: 'promo', tabArguments: blogs };
    // The tab shows the blog unless the market has a screen of promotions.
    if (!flags.isEnabledCached('us_76983_enable_promos_screen')) {
      void navigator.toMainScreen({ arguments: promotions });
    } else {
      // A pushed screen needs its way back, so the copy turns the button on again. The override
      // must follow the spread, as the later property wins.
      void navigator.pushTyped(Screens.BlogsScreen, { arguments: { ...blogs, hideBackButton: false } });
    }
  };
  // The post's id serves both the event and the details screen, which gets nothing else about the
  // post.
  const open = (blogId: string) => {
    track('homeDashboardFinancialLiteracyItemClick', { post: blogId });
    void navigator.pushTyped(Screens.BlogDetailsScreen, { arguments: { blogId } });
  };
  return (
    <View style={styles.block}>
      <SectionHeading
        title={financialLiteracy}
        button={
          <HeadingButton text={showAll} onPressed={openAll} testID="__financialLiteracyViewAllButton__" />
        }
      />
      <SideScroll contentContainerStyle={styles.cards}>
        {posts.map((post) => (
          <TiroVisibilityDetector
            key={post.id}
            onVisible={() => track('homeDashboardFinancialLiteracyItemView', { post: post.id })}
          >
            <PostCard post={post} onPress={() => open(post.id)} />
          </TiroVisibilityDetector>
        ))}
      </SideScroll>
    </View>
  );
}

interface PostCardProps {
  /**
   * Taken from the bloc state's own type, so the card follows along when the shape of a post
   * changes.
   */
  readonly post: BlogSectionState['financialLiteracyBlogPosts'][number];
  readonly onPress: () => void;
}

function PostCard({ post: { title, image }, onPress }: PostCardProps) {
  const { white } = useColorTheme();
  return (
    <SarvoElevation style={styles.corners}>
      <Pressable
        role="link"
        onPress={onPress}
        style={[styles.card, styles.corners, { backgroundColor: white }]}
      >
        {asImage(image?.url, { width: cardWidth, height: 110, fit: 'cover' })}
        <SarvoText.subtitle2 maxLines={2} overflow="ellipsis" style={styles.title}>
          {title}
        </SarvoText.subtitle2>
      </Pressable>
    </SarvoElevation>
  );
}

/**
 * Shared by the card and its picture so that the picture reaches both edges.
 */
const cardWidth = 216;

/**
 * The card's fixed height of 166 leaves 56 below the picture of 110, which has to hold two lines
 * of title and their padding. Change these numbers together, because the card cuts off what sticks
 * out.
 */
const styles = StyleSheet.create({
  block: { paddingBottom: spacing.m },
  cards: { gap: spacing.s, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  corners: { borderRadius: radius.m },
  card: { width: cardWidth, height: 166, overflow: 'hidden' },
  title: { padding: spacing.s },
});
