/*
 * Describes the content screens as plain tuples of a type string, a route name and a loader.
 * Nothing is imported while the table is built: a loader fetches its module when it is called and
 * resolves to a ScreenBuilder. Loaders of one area go through a shared import function, so they
 * get the same module object.
 */
import type { ScreenBuilder } from 'sarvo_core';

const faq = () => import('./presentation/faq/screens.ts');
const promotions = () => import('./presentation/promotions/screens.ts');
/**
 * Serves three entries, two of which have the route name contactus/menu. Code that searches the
 * table by route name would find both, so the type string is what distinguishes them.
 */
const contact = () => import('./presentation/contact/screens.ts');
const documents = () => import('./presentation/documents/screens.ts');
const blog = () => import('./presentation/blog/screens.ts');

/**
 * The position carries the meaning: type comes before routeName, and as both are strings, the
 * compiler would not notice if they were swapped. The labels are there for readers and editors and
 * do not exist at run time.
 */
type Screen = readonly [type: string, routeName: string, load: () => Promise<ScreenBuilder>];

/** What belongs together loads together, with the first of it that is opened. */
export const screensOf = (insiderBaseUrl: string): readonly Screen[] => [
  ['BlogDetailsScreen', 'blog/blog_details_screen', async () => (await blog()).blogDetailsScreen],
  ['BlogsScreen', 'blogs', async () => (await blog()).blogsScreen],
  ['DocumentsMenuScreen', 'documents/menu', async () => (await documents()).documentsMenuScreen],
  ['DocumentDetailScreen', 'documents/viewer', async () => (await documents()).documentDetailScreen],
  [
    'AboutUsScreen',
    'aboutus/menu',
    async () => (await import('./presentation/about/AboutUsScreen.tsx')).aboutUsScreen(insiderBaseUrl),
  ],
  [
    'WebViewScreen',
    'aboutus/becomeinsider',
    async () => (await import('./presentation/WebPageScreen.tsx')).webPageScreen,
  ],
  ['ObsoleteContactUsScreen', 'contactus/menu', async () => (await contact()).obsoleteContactUsScreen],
  ['ContactUsScreen', 'contactus/menu', async () => (await contact()).contactUsScreen],
  [
    'GrievanceOfficerScreen',
    'contactus/grievance_officer',
    async () => (await contact()).grievanceOfficerScreen,
  ],
  ['FaqMenuScreen', 'faq/menu', async () => (await faq()).faqMenuScreen],
  ['FaqDetailScreen', 'faq/detail', async () => (await faq()).faqDetailScreen],
  ['HelpCenterScreen', 'help_center', async () => (await faq()).helpCenterScreen],
  ['FaqSearchScreen', 'faq_search', async () => (await faq()).faqSearchScreen],
  ['FaqCategorySearchScreen', 'faq_category_search', async () => (await faq()).faqCategorySearchScreen],
  ['FaqTopicScreen', 'faq/topic', async () => (await faq()).faqTopicScreen],
  ['FaqItemScreen', 'faq/item', async () => (await faq()).faqItemScreen],
  [
    'FixedDocumentScreen',
    'fixed-document',
    async () => (await import('./presentation/documents/FixedDocumentScreen.tsx')).fixedDocumentScreen,
  ],
  ['PromotionsScreen', 'promotions', async () => (await promotions()).promotionsScreen],
  [
    'PromotionDetailScreen',
    'promotions/promotion_detail',
    async () => (await promotions()).promotionDetailScreen,
  ],
];
