/*
 * Lists the blog's posts page by page, narrowed by a category tab and a search text. Both live in
 * this component's state and go into each page's request as well as into the key that tells
 * usePaged which list is wanted. Categories are loaded apart from the posts and only add tabs. The
 * placeholders for a further page are built once for the whole module.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IEnumerationsRepository } from 'sarvo_shared_core';
import { spacing, useColorTheme } from 'sarvo_ui';
import {
  CategoryTabs,
  categoryTabsHeight,
  PagedView,
  SarvoAppBar,
  SarvoScaffold,
  SearchBar,
  SearchFailed,
  useLoaded,
  usePaged,
} from 'sarvo_ui_components';
import type { BlogsArguments } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import type { BlogSectionPost } from '../../domain/BlogPost.ts';
import { blogsRepository } from '../../infrastructure/blogsRepository.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { useSearchPause } from '../shared/useSearchPause.ts';
import { BlogPostCard, BlogPostCardLoading } from './BlogPostCard.tsx';

/**
 * Id of the tab for the whole list, which is also the one marked as selected while no category has
 * been chosen.
 */
const all = '';
/**
 * Sits among the category ids without being one. The request turns it into onlyFavourites and
 * leaves categoryId out, so no real category may have this id.
 */
const favourites = 'favourites';
const pageSize = 10;
/** Beyond the one of the search field. */
const typingPause = 500;

/** The lender's blog, on its own or as one of the main screen's tabs. */
export function BlogsScreen({ hideBackButton = false, initialCategoryId }: Partial<BlogsArguments>) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const { backgroundGrey, backgroundGreyLight } = useColorTheme();
  // The argument only sets the first category; a later change of the prop does not move the
  // selection.
  const [category, setCategory] = useState(initialCategoryId);
  const [search, setSearch] = useState('');
  // The search bar gets its props from this hook, and the text reaches the list only when the hook
  // calls setSearch.
  const searching = useSearchPause(typingPause, setSearch);
  // Without them there is still the whole list.
  const categories = useLoaded(() => di.get(IEnumerationsRepository).getBlogPostsCategories());
  // The second argument identifies the query and changes with either the category or the search,
  // for example "favourites loan". Whatever else the request comes to depend on belongs in it too.
  const list = usePaged(
    (page) =>
      blogsRepository(di).getBlogPosts({
        page,
        pageSize,
        search,
        onlyFavourites: category === favourites,
        categoryId: category === favourites ? undefined : category,
      }),
    `${category} ${search}`,
  );
  const { track } = useTracking(contentEvents);
  // As a tab of the main screen the list has no back button, so turning back is not reported as a
  // click on one.
  useOnTurnedBack(() => {
    if (!hideBackButton) track('blogScreenBackButtonClick');
  });
  // Memoised so that PagedView gets the same function when only the state here changes. The index
  // counts from zero: the third post with id 42 is reported as 2_42.
  const drawCard = useCallback(
    (post: BlogSectionPost, index: number) => (
      <View style={styles.card}>
        <BlogPostCard
          post={post}
          onTap={() => track('blogScreenBlogPostClick', { post: `${index}_${post.id}` })}
        />
      </View>
    ),
    [track],
  );
  // The two fixed tabs come first and are there even without loaded categories. The id makes the
  // selection, while the key is what analytics get.
  const tabs = [
    { id: all, key: 'all', title: l10n.promotionsAllCategory },
    { id: favourites, key: 'favorites', title: l10n.blogsFavouriteFilter },
    ...(categories.value?.items ?? []),
  ];
  return (
    <SarvoScaffold
      testID="__blogsScreen__"
      backgroundColor={backgroundGreyLight}
      appBar={
        <SarvoAppBar
          leading={hideBackButton ? 'none' : 'goBack'}
          title={l10n.blogsSearchHint}
          searchBar={
            <SearchBar hintText={l10n.blogsSearchHint} backgroundColor={backgroundGrey} {...searching} />
          }
          bottomHeight={categoryTabsHeight + 1}
          bottom={
            <CategoryTabs
              tabs={tabs.map((tab) => ({ ...tab, testID: `__blogPostCategory__${tab.id}__` }))}
              testID="__blogsScreenCategoriesScrollable__"
              selectedId={category ?? all}
              onSelected={({ id }, index) => {
                // The tabs drawn are mapped from this same array in the same order, so the index
                // finds the right key. The fallback covers an index with no tab.
                track('blogScreenCategoryClick', { category: tabs[index]?.key ?? '' });
                setCategory(id);
              }}
            />
          }
        />
      }
      body={
        <PagedView
          list={list}
          renderItem={drawCard}
          beside={categories}
          more={nextPage}
          loadingText={l10n.waitWhileBlogsAreLoaded}
          screenName="blogs_screen"
          empty={
            <View style={styles.empty} testID="__blogsScreenEmptyState__">
              <SearchFailed />
            </View>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
  empty: { paddingTop: spacing.l },
});

/**
 * Nine placeholders, one fewer than a page of ten. This runs as the module loads and reads styles,
 * so it must stay below them; above, it would throw.
 */
const nextPage = Array.from({ length: pageSize - 1 }, (_, index) => (
  <View key={String(index)} style={styles.card}>
    <BlogPostCardLoading />
  </View>
));
