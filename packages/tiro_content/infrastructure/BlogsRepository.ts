import type { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import { Messages } from 'sarvo_l10n';
import type { Logger } from 'sarvo_shared_core';
import type { BlogPostApi, BlogPostResponseV2, BlogPostV2Api } from 'selfcareapi/blogPosts';
import type { BlogPostDetails, BlogSectionPost } from '../domain/BlogPost.ts';
import { attemptContent, type Content } from './attemptContent.ts';

interface BlogFilter {
  readonly categoryId?: string | undefined;
  readonly excludeCategoryId?: string | undefined;
  readonly onlyFavourites?: boolean;
  readonly search?: string | undefined;
  readonly page?: number;
  readonly pageSize?: number;
}

interface BlogServices {
  readonly posts: BlogPostV2Api;
  readonly favourites: BlogPostApi;
  readonly images: ImageServiceBase;
  readonly logger: Logger;
}

export class BlogsRepository {
  readonly #services: BlogServices;

  constructor(services: BlogServices) {
    this.#services = services;
  }

  getBlogPosts = (filter: BlogFilter): Content<Page<BlogSectionPost>> =>
    this.#attempt(async () => {
      const { categoryId, excludeCategoryId, onlyFavourites, search, page = 1, pageSize = 10 } = filter;
      const { items = [], totalCount = 0 } = await this.#services.posts.contentV2BlogPostsAllGet({
        page,
        pageSize,
        blogPostCategoryId: categoryId,
        excludeBlogPostCategoryId: excludeCategoryId,
        onlyFavorites: onlyFavourites,
        search: search || undefined,
      });
      return { items: items.map(this.#toPost), totalCount };
    });

  getRelatedBlogPosts = (blogPostId: string): Content<readonly BlogSectionPost[]> =>
    this.#attempt(async () => {
      const { items = [] } = await this.#services.posts.contentV2BlogPostsAllBlogPostIdRelatedGet({
        blogPostId,
      });
      return items.map(this.#toPost);
    });

  getBlogPost = (blogPostId: string): Content<BlogPostDetails> =>
    this.#attempt(async () => {
      const contentLanguage = Messages.locale.slice(0, 2);
      const post = await this.#services.posts.contentV2BlogPostsAllBlogPostIdGet({
        blogPostId,
        contentLanguage,
      });
      const { text = '', url = '', isFavorite = false, otherLinks = [], otherYouTubes = [] } = post;
      const videos = [...otherYouTubes.map((video) => video.url ?? ''), isVideo(url) ? url : ''];
      return {
        ...this.#toPost(post),
        text,
        isFavourite: isFavorite,
        links: otherLinks.flatMap(({ url: link, title = link }) =>
          link && title ? { url: link, title } : [],
        ),
        videos: videos.filter((video) => video !== ''),
      };
    });

  setFavourite = (blogPostId: string, isFavourite: boolean): Content<void> =>
    this.#attempt(async () => {
      const body = { body: { blogPostId } };
      if (isFavourite) await this.#services.favourites.contentBlogPostsFavoritesAddPost(body);
      else await this.#services.favourites.contentBlogPostsFavoritesRemovePost(body);
    });

  #toPost = (post: BlogPostResponseV2): BlogSectionPost => {
    const { id = '', title = '', updated, localizedImageId, localizedThumbnailId } = post;
    const imageUrl = this.#services.images.getUrlFromId(localizedImageId ?? null) ?? '';
    const thumbnailUrl = this.#services.images.getUrlFromId(localizedThumbnailId ?? null) ?? imageUrl;
    return { id, title, updated, imageUrl, thumbnailUrl };
  };

  #attempt<T>(call: () => Promise<T>): Content<T> {
    return attemptContent(this.#services.logger, 'blogs', call);
  }
}

const isVideo = (url: string) => /^https:\/\/(www\.|m\.)?youtube\.com\/watch\b/.test(url);
