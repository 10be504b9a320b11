import { Hono } from 'hono';
import { BlogPostApi, BlogPostV2Api, DocumentV2Api, PromosApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import type { Caller } from '../Caller.ts';
import { serveApi } from '../serveApi.ts';
import { onDay } from '../values.ts';
import articles from './articles.json' with { type: 'json' };
import { pageOf } from './page.ts';

const { blogPosts, promotions, questions } = articles;

const byId = <T extends { id: string }>(all: readonly T[], id: string | number): T => {
  const found = all.find((it) => it.id === id);
  if (!found) throw refusal(404);
  return found;
};

const has = ({ title, text }: { title: string; text: string }, search = '') =>
  `${title} ${text}`.toLowerCase().includes(search.toLowerCase());

const blogPost = ({ world, account }: Caller, { id, category, title, text }: (typeof blogPosts)[number]) => ({
  id,
  title,
  text,
  localizedImageId: id,
  localizedThumbnailId: id,
  created: onDay(world, -30),
  updated: onDay(world, -30),
  author: { name: 'Ban biên tập', role: 'Tài chính cá nhân' },
  carousel: false,
  categoryId: `blogPostsCategories-${category}`,
  blogPostCategoryId: `blogPostsCategories-${category}`,
  isFavorite: world.selfcare.favourites.has(`${account?.id} ${id}`),
  otherYouTubes: [],
  otherLinks: [],
});

const blog = serveApi(BlogPostV2Api, {
  contentV2BlogPostsAllGet(
    { blogPostCategoryId, excludeBlogPostCategoryId, onlyFavorites, search, ...page },
    caller,
  ) {
    const found = blogPosts
      .filter((it) => has(it, search))
      .map((it) => blogPost(caller, it))
      .filter((it) => !blogPostCategoryId || it.categoryId === blogPostCategoryId)
      .filter((it) => it.categoryId !== excludeBlogPostCategoryId)
      .filter((it) => !onlyFavorites || it.isFavorite);
    return pageOf(found, page);
  },
  contentV2BlogPostsAllBlogPostIdGet: ({ blogPostId }, caller) =>
    blogPost(caller, byId(blogPosts, blogPostId)),
  contentV2BlogPostsAllBlogPostIdRelatedGet: ({ blogPostId }, caller) =>
    pageOf(
      blogPosts.filter((it) => it.id !== blogPostId).map((it) => blogPost(caller, it)),
      {},
    ),
});

const favourites = serveApi(BlogPostApi, {
  contentBlogPostsFavoritesAddPost({ body: { blogPostId } }, { world, account }) {
    world.selfcare.favourites.add(`${account?.id} ${blogPostId}`);
  },
  contentBlogPostsFavoritesRemovePost({ body: { blogPostId } }, { world, account }) {
    world.selfcare.favourites.delete(`${account?.id} ${blogPostId}`);
  },
});

const promotion = ({ world }: Caller, it: (typeof promotions)[number]) => ({
  id: it.id,
  localizedTitle: it.title,
  localizedDescription: it.description,
  validFrom: onDay(world, -10),
  validTo: onDay(world, 40),
  localizedImageId: it.id,
  categoryId: `promoCategories-${it.category}`,
  enabled: true,
  createdAt: onDay(world, -10),
});

const promos = serveApi(PromosApi, {
  promosGet: ({ categoryId, ...page }, caller) =>
    pageOf(
      promotions
        .map((it) => promotion(caller, it))
        .filter((it) => !categoryId || it.categoryId === categoryId),
      page,
    ),
  promosIdGet: ({ id }, caller) => ({
    ...promotion(caller, byId(promotions, id)),
    subsections: [
      { localizedTitle: 'Điều kiện', localizedDescription: 'Áp dụng một lần cho mỗi khách hàng.' },
    ],
    localizedCtaButtonText: 'Đăng ký ngay',
  }),
  promosIdRelatedGet: ({ id }, caller) =>
    pageOf(
      promotions.filter((it) => it.id !== id).map((it) => promotion(caller, it)),
      { pageSize: 3 },
    ),
});

const question = ({ id, category, title, text }: (typeof questions)[number]) => ({
  id,
  localizedTitle: title,
  localizedText: text,
  subCategoryId: `faqSubCategories-${category}`,
  version: 1,
});

const documents = serveApi(DocumentV2Api, {
  v2DocumentsCategoriesCategoryGet: ({ subCategoryId, search, ...page }) =>
    pageOf(
      questions
        .filter((it) => has(it, search))
        .map(question)
        .filter((it) => !subCategoryId || it.subCategoryId === subCategoryId),
      page,
    ),
  v2DocumentsDetailKeyGet: ({ key }) => question(byId(questions, key)),
  v2DocumentsCategoryHighlightedGet: () => pageOf(questions.map(question), { pageSize: 2 }),
  v2DocumentsCategorySubcategoriesGet: () => ({
    items: [...new Set(questions.map((it) => question(it).subCategoryId))],
  }),
});

export const articleRoutes = new Hono<SandboxEnv>()
  .route('/', blog)
  .route('/', favourites)
  .route('/', promos)
  .route('/', documents);
