/*
 * Serves blog posts, favourites, promotions and help texts out of one JSON file. Stored entries
 * are first put into the caller's language and into the shape of the API, and then filtered and
 * paged, so search and category filters see what the caller will see. Dates are set relative to
 * the world's day. The one thing that changes at run time is the set of favourites in the world,
 * which the favourite routes write and the blog reads.
 */
import { Hono } from 'hono';
import { BlogPostApi, BlogPostV2Api, DocumentV2Api, PromosApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { type Caller, inLanguageOf } from '../Caller.ts';
import { pageOf } from '../paging.ts';
import { serveApi } from '../serveApi.ts';
import { onDay } from '../values.ts';
import articles from './articles.json' with { type: 'json' };
import enumerations from './enumerations.json' with { type: 'json' };

const { blogPosts, promotions, questions, documents: texts } = articles;

/**
 * Ids are compared strictly, so a number doesn't match the stored text. An unknown id ends the
 * request with 404, and callers needn't check for undefined.
 */
const byId = <T extends { id: string }>(all: readonly T[], id: string | number): T => {
  const found = all.find((it) => it.id === id);
  if (!found) throw refusal(404);
  return found;
};

/**
 * Ignores case but not accents. A missing or empty search matches everything, since any text
 * includes the empty one.
 */
const has = ({ title, text }: { title: string; text: string }, search = '') =>
  `${title} ${text}`.toLowerCase().includes(search.toLowerCase());

/**
 * Turns the category's key into the id that clients filter by. It is undefined for a key that the
 * enumerations lack.
 */
const blogCategoryId = (category: string) =>
  enumerations.blogPostsCategories.find(({ key }) => key === category)?.id;

/**
 * Takes a stored post and returns the answer for this caller, with the favourite mark looked up by
 * account id and post id, parted by a space. The routes that add and remove favourites must build
 * that same key, or the mark won't follow them.
 */
const blogPost = (caller: Caller, post: (typeof blogPosts)[number]) => {
  const { world, account } = caller;
  const { id, category, title, text } = inLanguageOf(caller, post);
  return {
    id,
    title,
    text,
    localizedImageId: id,
    localizedThumbnailId: id,
    created: onDay(world, -30),
    updated: onDay(world, -30),
    author: { name: 'Ban biên tập', role: 'Tài chính cá nhân' },
    carousel: false,
    categoryId: blogCategoryId(category),
    blogPostCategoryId: blogCategoryId(category),
    isFavorite: world.selfcare.favourites.has(`${account?.id} ${id}`),
    otherYouTubes: [],
    otherLinks: [],
  };
};

const blog = serveApi(BlogPostV2Api, {
  contentV2BlogPostsAllGet(
    { blogPostCategoryId, excludeBlogPostCategoryId, onlyFavorites, search, ...page },
    caller,
  ) {
    // Posts are translated before the search, so an English caller searches the English text. The
    // filters add up: a post must pass all that were given.
    const found = blogPosts
      .map((it) => blogPost(caller, it))
      .filter((it) => has(it, search))
      .filter((it) => !blogPostCategoryId || it.categoryId === blogPostCategoryId)
      .filter((it) => it.categoryId !== excludeBlogPostCategoryId)
      .filter((it) => !onlyFavorites || it.isFavorite);
    return pageOf(found, page);
  },
  contentV2BlogPostsAllBlogPostIdGet: ({ blogPostId }, caller) =>
    blogPost(caller, byId(blogPosts, blogPostId)),
  // Related means every other post, in stored order and without regard to category.
  contentV2BlogPostsAllBlogPostIdRelatedGet: ({ blogPostId }, caller) =>
    pageOf(
      blogPosts.filter((it) => it.id !== blogPostId).map((it) => blogPost(caller, it)),
      {},
    ),
});

const favourites = serveApi(BlogPostApi, {
  contentBlogPostsFavoritesAddPost({ body: { blogPostId } }, { world, account }) {
    // The account id is part of the key, so one customer's favourites don't show for another.
    world.selfcare.favourites.add(`${account?.id} ${blogPostId}`);
  },
  contentBlogPostsFavoritesRemovePost({ body: { blogPostId } }, { world, account }) {
    world.selfcare.favourites.delete(`${account?.id} ${blogPostId}`);
  },
});

/**
 * The offer runs from 10 days before the world's day to 40 after it, so it stays open however far
 * the clock moves. English callers get a picture of their own, with "-en" added to the id.
 */
const promotion = (caller: Caller, found: (typeof promotions)[number]) => {
  const { world, language } = caller;
  const it = inLanguageOf(caller, found);
  return {
    id: it.id,
    localizedTitle: it.title,
    localizedDescription: it.description,
    validFrom: onDay(world, -10),
    validTo: onDay(world, 40),
    localizedImageId: language.startsWith('en') ? `${it.id}-en` : it.id,
    categoryId: `promoCategories-${it.category}`,
    enabled: true,
    createdAt: onDay(world, -10),
  };
};

const conditions = {
  vi: [
    { localizedTitle: 'Điều kiện', localizedDescription: 'Áp dụng một lần cho mỗi khách hàng.' },
    {
      localizedTitle: 'Cách tham gia',
      localizedDescription: 'Đăng ký trong ứng dụng trước khi ưu đãi kết thúc.',
    },
  ],
  en: [
    { localizedTitle: 'Conditions', localizedDescription: 'Once for each customer.' },
    { localizedTitle: 'How to take part', localizedDescription: 'Apply in the app before the offer ends.' },
  ],
};

const promos = serveApi(PromosApi, {
  // The filter compares the finished category id, so the caller must send it with its
  // "promoCategories-" prefix.
  promosGet: ({ categoryId, ...page }, caller) =>
    pageOf(
      promotions
        .map((it) => promotion(caller, it))
        .filter((it) => !categoryId || it.categoryId === categoryId),
      page,
    ),
  // The link is read from the stored entry, as the translated promotion doesn't carry it. An
  // unknown id already gives 404 in the first lookup.
  promosIdGet: ({ id }, caller) => ({
    ...promotion(caller, byId(promotions, id)),
    subsections: caller.language.startsWith('en') ? conditions.en : conditions.vi,
    localizedCtaButtonText: caller.language.startsWith('en') ? 'Apply now' : 'Đăng ký ngay',
    targetUrl: byId(promotions, id).link,
  }),
  promosIdRelatedGet: ({ id }, caller) =>
    pageOf(
      promotions.filter((it) => it.id !== id).map((it) => promotion(caller, it)),
      { pageSize: 3 },
    ),
});

/**
 * The prefix of subCategoryId must stay the same as in groups, because clients take the id from a
 * group and send it back to filter questions.
 */
const question = (caller: Caller, found: (typeof questions)[number]) => {
  const { id, category, title, text } = inLanguageOf(caller, found);
  return {
    id,
    localizedTitle: title,
    localizedText: text,
    subCategoryId: `faqSubCategories-${category}`,
    version: 1,
  };
};

const documents = serveApi(DocumentV2Api, {
  v2DocumentsCategoriesCategoryGet({ subCategoryId, search, ...page }, caller) {
    // Answers with groups when neither filter is given, and otherwise with questions. An empty
    // search still counts as given, so it returns questions, and all of them if no subcategory
    // narrows them.
    const all = questions.map((it) => question(caller, it));
    // Without a question to the server, it tells of the groups.
    if (subCategoryId === undefined && search === undefined) return pageOf(groups(caller), page);
    const found = all
      .filter((it) => has({ title: it.localizedTitle, text: it.localizedText }, search))
      .filter((it) => !subCategoryId || it.subCategoryId === subCategoryId);
    return pageOf(found, page);
  },
  // Looks among the longer documents, not among the questions, so a question's id is found here
  // only if a document shares it.
  v2DocumentsDetailKeyGet({ key }, caller) {
    const { id, title, text } = inLanguageOf(caller, byId(texts, key));
    return { id, localizedTitle: title, localizedText: text, version: 1 };
  },
  v2DocumentsCategoryHighlightedGet: (_args, caller) =>
    pageOf(
      questions.map((it) => question(caller, it)),
      { pageSize: 4 },
    ),
  // The Set drops repeats and keeps the order of first appearance. Subcategories without a
  // question don't appear here, though groups does list them.
  v2DocumentsCategorySubcategoriesGet: (_args, caller) => ({
    items: [...new Set(questions.map((it) => question(caller, it).subCategoryId))],
  }),
});

/**
 * Defined after the routes that use it. That works because they call it while answering a request,
 * when the whole module has been loaded.
 */
const groups = ({ language }: Caller) =>
  enumerations.faqSubCategories.map(({ key, title, english }) => ({
    id: `faq-group-${key}`,
    localizedTitle: language.startsWith('en') ? english : title,
    subCategoryId: `faqSubCategories-${key}`,
  }));

export const articleRoutes = new Hono<SandboxEnv>()
  .route('/', blog)
  .route('/', favourites)
  .route('/', promos)
  .route('/', documents);
