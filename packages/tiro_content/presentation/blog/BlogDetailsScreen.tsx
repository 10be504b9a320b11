/*
 * Shows one blog post, with buttons for sharing and for marking it as a favourite in the app bar
 * and related posts underneath. The post and its related posts are loaded separately: only the
 * post decides what LoadedView shows, while the related ones are added whenever they come. The app
 * bar is drawn from the start, and its buttons take no taps until the post is there. Once loaded,
 * the post goes to PostPage, which also reports how far the customer reads.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import {
  AssetSvgImage,
  ListItemRow,
  MainHeading,
  SarvoIconButton,
  SarvoText,
  SectionDivider,
  spacing,
  useControlNames,
  YoutubeVideoPlayer,
} from 'sarvo_ui';
import {
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  shareText,
  useLoaded,
} from 'sarvo_ui_components';
import { type BlogDetailsArguments, IDeeplinkService } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { Favourite } from '../../application/Favourite.ts';
import type { BlogPostDetails, BlogSectionPost } from '../../domain/BlogPost.ts';
import { type BlogsRepository, blogsRepository } from '../../infrastructure/blogsRepository.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import '../pictures.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';
import { HeroPage } from '../shared/HeroPage.tsx';
import { BlogPostCard } from './BlogPostCard.tsx';
import { useReadingDepth } from './useReadingDepth.ts';

export function BlogDetailsScreen({ blogId }: BlogDetailsArguments) {
  const { di } = useSarvoCore();
  const names = useControlNames();
  const blogs = blogsRepository(di);
  const content = useLoaded(() => blogs.getBlogPost(blogId));
  // No value counts as an empty list, so while the related posts are absent PostPage leaves out
  // their divider and heading, and the post itself is not held up.
  const { value: related = [] } = useLoaded(() => blogs.getRelatedBlogPosts(blogId));
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('blogScreenBlogPostView', { post: blogId }));
  // The link has to be finished before it can be shared, hence the await. For the post with id 7
  // it is made from the path blog/7.
  const share = async () => {
    const link = await di.get(IDeeplinkService).createDynamicLink(`blog/${blogId}`);
    await shareText(link);
  };
  // Undefined until the post has loaded, and both buttons depend on that. Share gets no handler.
  // The favourite button changes its key when the post comes, so React mounts a new one and its
  // bloc is created from the real isFavourite. With one fixed key, the bloc made before loading
  // would stay, and a favourite post would show an empty heart.
  const post = content.value;
  return (
    <SarvoScaffold
      testID="__blogDetailsScreen__"
      appBar={
        <SarvoAppBar
          actions={[
            <SarvoIconButton
              key="share"
              icon="share_social_outline"
              label={names.share}
              onPressed={post && (() => void share())}
              testID="__blogPostShareButton__"
            />,
            <FavouriteButton
              key={post ? 'favourite' : 'not known yet'}
              id={blogId}
              isFavourite={post?.isFavourite}
              blogs={blogs}
            />,
          ]}
        />
      }
      body={
        <LoadedView content={content} screenName="blog_details_screen">
          {(shown) => <PostPage post={shown} related={related} />}
        </LoadedView>
      }
    />
  );
}

interface FavouriteButtonProps {
  readonly id: string;
  /** None until the post has come: the button keeps its place beside the others. */
  readonly isFavourite: boolean | undefined;
  readonly blogs: BlogsRepository;
}

/**
 * The heart follows the bloc and not the prop: a tap calls toggle, and useBloc redraws the icon
 * from the new state. The callback given to Favourite saves the wanted state under this post's id.
 */
function FavouriteButton({ id, isFavourite, blogs }: FavouriteButtonProps) {
  const { blogsFavouriteFilter } = useL10n(L10nTiroContent);
  // An unknown state starts as false merely to have something to draw. The handler below is left
  // out in that case, so no change can be sent from a guess.
  const favourite = useOwnBloc(
    () => new Favourite(isFavourite === true, (wanted) => blogs.setFavourite(id, wanted)),
  );
  const isOn = useBloc(favourite);
  return (
    <SarvoIconButton
      isOn={isOn}
      icon={isOn ? 'heart_solid' : 'heart_outline'}
      label={blogsFavouriteFilter}
      onPressed={isFavourite === undefined ? undefined : () => favourite.toggle()}
      testID="__blogPostFavouriteButton__"
    />
  );
}

interface PostPageProps {
  readonly post: BlogPostDetails;
  readonly related: readonly BlogSectionPost[];
}

/**
 * Runs only with a loaded post, so the fields are read without checks for loading. Videos and
 * related posts are left out entirely when their lists are empty.
 */
function PostPage({ post, related }: PostPageProps) {
  const { di } = useSarvoCore();
  const { relatedPosts } = useL10n(L10nTiroContent);
  // The handler keeps the quarters it has reported in a ref, so scrolling up and down again
  // reports nothing twice, while a newly mounted page counts afresh. With content 3000 high in a
  // view of 1000, the end is at 2000; a jump to 1000 gives two quarters and sends 25% and then
  // 50%. A post that fits the view sends nothing.
  const onScroll = useReadingDepth();
  const { title, updated, text, imageUrl, videos, links } = post;
  return (
    <StickyFooterShadow
      list={
        <ScrollView tabIndex={0} testID="__blogScreenScrollView__" onScroll={onScroll}>
          <HeroPage imageUrl={imageUrl} testID="__blogPostImage__">
            <MainHeading title={title} subtitle={updated && mediumDate(updated)} testID="__blogPostTitle__" />
            <View style={styles.text} testID="__blogPostFullText__">
              <ContentMarkdown text={text} />
              {videos.length > 0 && (
                <View style={styles.videos} testID="__blogPostYoutubes__">
                  {videos.map((url, index) => (
                    <View key={url} style={styles.video}>
                      <YoutubeVideoPlayer
                        url={url}
                        autoPlay={false}
                        mute={false}
                        showFullScreenButton
                        testID={`__blogPostVideoPlayer_${index}__`}
                      />
                    </View>
                  ))}
                </View>
              )}
            </View>
            <View testID="__blogPostLinks__">
              {links.map(({ url, title: name }) => (
                <ListItemRow
                  key={url}
                  leading={
                    <AssetSvgImage package="tiro_content" name="assets/link.svg" width={56} height={56} />
                  }
                  title={name}
                  subtitle={URL.canParse(url) ? new URL(url).host : undefined}
                  showArrow
                  onTap={() => void di.get(IDeeplinkService).deeplinkOrLaunch(url, name)}
                />
              ))}
            </View>
          </HeroPage>
          {related.length > 0 && (
            <>
              <SectionDivider />
              <View style={styles.related}>
                <SarvoText.subtitle1 role="heading" aria-level={2}>
                  {relatedPosts}
                </SarvoText.subtitle1>
                {related.map((it) => (
                  <BlogPostCard key={it.id} post={it} />
                ))}
              </View>
            </>
          )}
        </ScrollView>
      }
    />
  );
}

/**
 * Hiding the overflow is what cuts the video player to the rounded corners of its wrapper.
 */
const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing.m, paddingBottom: spacing.l, gap: spacing.m },
  videos: { gap: spacing.m },
  video: { borderRadius: 14, overflow: 'hidden' },
  related: { padding: spacing.m, gap: spacing.s },
});
