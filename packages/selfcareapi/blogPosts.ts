/*
 * Describes the reading of blog posts, as a list, singly or by relation to another post, and the
 * marking of favourites. Reading sends the content language as a header, whereas the favourites'
 * calls send only a post's id. They give no post back: the mark is read from isFavorite, so a post
 * that was loaded earlier has to be updated or loaded again.
 */
import {
  type ApiClient,
  boolean,
  dateTime,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  post,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { contentLanguage } from './contentLanguage.ts';

const Author = model({
  name: text,
  role: text,
  icon: text,
});

/** Whether a link or video is meant for somebody before or after their first purchase. */
const TouchPoint = oneOf('preSales', 'postSales');

/**
 * Spells its key touchpoint, in small letters, although the constant is TouchPoint.
 */
const Link = model({
  created: dateTime,
  updated: dateTime,
  updatedBy: text,
  title: text,
  url: text,
  touchpoint: TouchPoint,
});

const YouTube = model({
  created: dateTime,
  updated: dateTime,
  updatedBy: text,
  title: text,
  description: text,
  url: text,
  touchpoint: TouchPoint,
});

/**
 * The bare "text" is a field named text whose type is the imported text. Importing that under
 * another name would need the field written out in full. A post has both a categoryId and a
 * blogPostCategoryId, and the list's filters use the latter name.
 */
export const BlogPostResponseV2 = model({
  localizedImageId: text,
  localizedThumbnailId: text,
  id: text,
  created: dateTime,
  updated: dateTime,
  updatedBy: text,
  author: Author,
  title: text,
  text,
  url: text,
  carousel: boolean,
  categoryId: text,
  blogPostCategoryId: text,
  isFavorite: boolean,
  otherYouTubes: listOf(YouTube),
  otherLinks: listOf(Link),
  validFrom: dateTime,
  validTo: dateTime,
});
export type BlogPostResponseV2 = TypeOf<typeof BlogPostResponseV2>;

const BlogPostResponseListV2 = model({
  items: listOf(BlogPostResponseV2),
  page: integer,
  pageSize: integer,
  totalCount: integer,
});

/**
 * Only pageSize is required in the list's query. One filter picks a category and another leaves
 * one out. Related posts come in the same paged shape, but that call has no query to ask for a
 * further page.
 */
export const BlogPostV2Api = defineApi('BlogPostV2Api', 'tiro_api_zud', {
  contentV2BlogPostsAllGet: get('/content/v2/blog-posts-all', {
    headers: { contentLanguage },
    query: {
      page: integer,
      pageSize: required(integer),
      blogPostCategoryId: text,
      onlyFavorites: boolean,
      search: text,
      excludeBlogPostCategoryId: text,
    },
    reply: BlogPostResponseListV2,
  }),
  contentV2BlogPostsAllBlogPostIdGet: get('/content/v2/blog-posts-all/{blogPostId}', {
    headers: { contentLanguage },
    reply: BlogPostResponseV2,
  }),
  contentV2BlogPostsAllBlogPostIdRelatedGet: get('/content/v2/blog-posts-all/{blogPostId}/related', {
    headers: { contentLanguage },
    reply: BlogPostResponseListV2,
  }),
});
export type BlogPostV2Api = ApiClient<typeof BlogPostV2Api>;

const UserBlogPostFavoritesDto = model({
  blogPostId: text,
});

/**
 * Adding and removing take the same body, so the path alone decides which of the two happens.
 */
export const BlogPostApi = defineApi('BlogPostApi', 'tiro_api_zud', {
  contentBlogPostsFavoritesAddPost: post('/content/blog-posts/favorites/add', {
    body: UserBlogPostFavoritesDto,
  }),
  contentBlogPostsFavoritesRemovePost: post('/content/blog-posts/favorites/remove', {
    body: UserBlogPostFavoritesDto,
  }),
});
export type BlogPostApi = ApiClient<typeof BlogPostApi>;
