/*
 * Draws the dashboard's block of latest posts: a heading with a button to the whole blog, then
 * placeholders or cards. Its state comes from a BlogSectionBloc, which blogSectionOf ties to the
 * component, so that the dashboard needs to pass only the ordinary section props.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HeadingButton, spacing } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import type { BlogSectionProps } from 'tiro_home_core';
import { TiroVisibilityDetector, useTracking } from 'tiro_tracking';
import type { BlogSectionBloc } from '../../application/BlogSectionBloc.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { BlogPostCard, BlogPostCardLoading } from './BlogPostCard.tsx';

interface OwnProps extends BlogSectionProps {
  readonly bloc: BlogSectionBloc;
}

/** The latest posts, on the dashboard. Without any there is nothing to see. */
function BlogSection({ bloc, title, numberOfBlogPosts }: OwnProps) {
  const { isLoading, hasError } = useBloc(bloc);
  // Subscribed to separately from the bloc's own state, so the posts can be there whatever
  // isLoading and hasError say.
  const posts = useBloc(bloc.latest);
  const { viewAll } = useL10n(L10nTiroContent);
  const navigator = useNavigator();
  const { track } = useTracking(contentEvents);
  // A failure hides the section only when there are no posts to show; posts already held stay in
  // view. The return has to stay below the hooks, which React needs to run in the same order on
  // each render.
  if (hasError && posts.length === 0) return null;
  const openAll = () => {
    track('homeDashboardBlogPostViewAllClick');
    void navigator.pushTyped(Screens.BlogsScreen, { arguments: undefined });
  };
  // While loading, there are as many placeholders as posts were asked for. A tapped card reports
  // its place, counted from zero, together with its id: the first post with id 42 gives 0_42.
  return (
    <TiroVisibilityDetector onVisible={() => track('homeDashboardBlogPostView')}>
      <View style={styles.section} testID="__homeScreenBlogSection__">
        <View style={styles.heading}>
          <View style={styles.title}>{title}</View>
          <HeadingButton text={viewAll} onPressed={openAll} testID="__blogSectionViewAllButton__" />
        </View>
        {isLoading
          ? Array.from({ length: numberOfBlogPosts }, (_, index) => (
              <BlogPostCardLoading key={String(index)} />
            ))
          : posts.map((post, index) => (
              <BlogPostCard
                key={post.id}
                post={post}
                onTap={() => track('homeDashboardBlogPostClick', { post: `${index}_${post.id}` })}
              />
            ))}
      </View>
    </TiroVisibilityDetector>
  );
}

/**
 * Each call makes a new component type. Call it once and keep the result: called during a render,
 * it would make React unmount the section and build it again each time.
 */
export const blogSectionOf =
  (bloc: BlogSectionBloc): ComponentType<BlogSectionProps> =>
  (props) => <BlogSection {...props} bloc={bloc} />;

const styles = StyleSheet.create({
  section: { gap: spacing.s, paddingHorizontal: spacing.m },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
