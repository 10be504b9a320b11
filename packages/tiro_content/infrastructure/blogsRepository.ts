import { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import { BlogPostApi, type BlogPostResponseV2, BlogPostV2Api } from 'selfcareapi/blogPosts';
import type { BlogPostDetails, BlogSectionPost } from '../domain/BlogPost.ts';
import { attemptContent } from './attemptContent.ts';

interface BlogFilter {
  readonly categoryId?: string | undefined;
  readonly excludeCategoryId?: string | undefined;
  readonly onlyFavourites?: boolean;
  readonly search?: string | undefined;
  readonly page?: number;
  readonly pageSize?: number;
}

/** The lender's articles, and which of them the customer likes. */
export function blogsRepository(di: ServiceLocator) {
  const posts = di.get(BlogPostV2Api);
  const favourites = di.get(BlogPostApi);
  const images = di.get(ImageServiceBase);
  const attempt = attemptContent(di.get(Logger), 'blogs');
  const toPost = (post: BlogPostResponseV2): BlogSectionPost => {
    const { id = '', title = '', updated, localizedImageId, localizedThumbnailId } = post;
    const imageUrl = images.getUrlFromId(localizedImageId ?? null) ?? '';
    const thumbnailUrl = images.getUrlFromId(localizedThumbnailId ?? null) ?? imageUrl;
    return { id, title, updated, imageUrl, thumbnailUrl };
  };
  return {
    getBlogPosts: (filter: BlogFilter) =>
      attempt<Page<BlogSectionPost>>(async () => {
        const { categoryId, excludeCategoryId, onlyFavourites, search, page = 1, pageSize = 10 } = filter;
        const { items = [], totalCount = 0 } = await posts.contentV2BlogPostsAllGet({
          page,
          pageSize,
          blogPostCategoryId: categoryId,
          excludeBlogPostCategoryId: excludeCategoryId,
          onlyFavorites: onlyFavourites,
          search: search || undefined,
        });
        return { items: items.map(toPost), totalCount };
      }),

    getRelatedBlogPosts: (blogPostId: string) =>
      attempt<readonly BlogSectionPost[]>(async () => {
        const { items = [] } = await posts.contentV2BlogPostsAllBlogPostIdRelatedGet({
          blogPostId,
        });
        return items.map(toPost);
      }),

    getBlogPost: (blogPostId: string) =>
      attempt<BlogPostDetails>(async () => {
        const contentLanguage = Messages.locale.slice(0, 2);
        const post = await posts.contentV2BlogPostsAllBlogPostIdGet({
          blogPostId,
          contentLanguage,
        });
        const { text = '', url = '', isFavorite = false, otherLinks = [], otherYouTubes = [] } = post;
        const videos = [...otherYouTubes.map((video) => video.url ?? ''), isVideo(url) ? url : ''];
        return {
          ...toPost(post),
          text,
          isFavourite: isFavorite,
          links: otherLinks.flatMap(({ url: link, title }) =>
            link ? { url: link, title: title || link } : [],
          ),
          videos: videos.filter((video) => video !== ''),
        };
      }),

    setFavourite: (blogPostId: string, isFavourite: boolean) =>
      attempt<void>(async () => {
        const body = { body: { blogPostId } };
        if (isFavourite) await favourites.contentBlogPostsFavoritesAddPost(body);
        else await favourites.contentBlogPostsFavoritesRemovePost(body);
      }),
  };
}
export type BlogsRepository = ReturnType<typeof blogsRepository>;

const isVideo = (url: string) => /^https:\/\/(www\.|m\.)?youtube\.com\/watch\b/.test(url);
