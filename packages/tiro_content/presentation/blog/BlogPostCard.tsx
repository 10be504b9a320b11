/*
 * Draws a blog post as a card with thumbnail, title and date, and a shimmering placeholder of the
 * same height for use while posts load. The card opens its post and reports the click by itself;
 * the screen around it can add its own tracking through onTap.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { mediumDate } from 'sarvo_shared_core';
import { asImage, radius, SarvoElevation, SarvoShimmer, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { BlogSectionPost } from '../../domain/BlogPost.ts';

interface BlogPostCardProps {
  readonly post: BlogSectionPost;
  /** Told of a tap; the card opens its post by itself. */
  readonly onTap?: () => void;
}

/**
 * Shared by the card, its square thumbnail and the placeholder, so a list keeps its height when
 * loaded cards take the place of loading ones.
 */
const cardHeight = 88;

export function BlogPostCard({ post: { id, title, updated, thumbnailUrl }, onTap }: BlogPostCardProps) {
  const { di, navigator } = useSarvoCore();
  const { white, textSecondary } = useColorTheme();
  // Navigation is started but not awaited, so the general click event and the caller's onTap
  // follow at once. Lists use onTap to report the position, which the card doesn't know.
  const open = () => {
    void navigator.pushTyped(Screens.BlogDetailsScreen, { arguments: { blogId: id } });
    di.get(TiroTrackingServiceToken).trackClickEvent({ category: 'blog_click', label: 'blog' });
    onTap?.();
  };
  return (
    <SarvoElevation style={styles.corners}>
      <Pressable
        role="link"
        onPress={open}
        style={[styles.card, styles.corners, { backgroundColor: white }]}
        testID={`__blogPostCard_${id}__`}
      >
        {asImage(thumbnailUrl, { width: cardHeight, height: cardHeight, fit: 'cover', showShimmer: true })}
        <View style={styles.texts}>
          <SarvoText.subtitle2 maxLines={2} overflow="ellipsis">
            {title}
          </SarvoText.subtitle2>
          <SarvoText.caption2 color={textSecondary}>{updated ? mediumDate(updated) : ''}</SarvoText.caption2>
        </View>
      </Pressable>
    </SarvoElevation>
  );
}

/** Keeps the place of one that is on its way. */
export function BlogPostCardLoading() {
  const { white } = useColorTheme();
  return (
    <SarvoShimmer isLoading>
      <View style={[styles.placeholder, { backgroundColor: white }]} />
    </SarvoShimmer>
  );
}

/**
 * The card hides its overflow so that the thumbnail, which fills the full height, follows the
 * rounded corners.
 */
const styles = StyleSheet.create({
  corners: { borderRadius: radius.m },
  card: { flexDirection: 'row', height: cardHeight, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'space-between', padding: spacing.s },
  placeholder: { height: cardHeight, borderRadius: 8 },
});
