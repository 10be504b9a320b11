/*
 * Builds the content routes, each tying a screen key and a route name to an async loader. A loader
 * runs a dynamic import when it is called and picks one export of the module, so building the list
 * loads no presentation code. Screens of one area share an import function, while three screens
 * import a file of their own. The base URL passed in by the caller goes no further than the
 * about-us loader.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { HelpEntries, Screens } from 'tiro_domain';
import { ContentScreens } from './domain/screens.ts';

// What belongs together loads together, with the first of it that is opened.
const faq = () => import('./presentation/faq/screens.ts');
/**
 * Two entries use this function, yet the module is evaluated once: after the first load, a further
 * import of the same path yields the same module object.
 */
const promotions = () => import('./presentation/promotions/screens.ts');
/**
 * Two entries take different exports of this module under one route name, contactus/menu. Their
 * screen keys tell them apart, so the route name alone does not identify a screen.
 */
const contact = () => import('./presentation/contact/screens.ts');
/**
 * FixedDocumentScreen does not come through here although its file lies in the same folder; its
 * loader imports that file directly.
 */
const documents = () => import('./presentation/documents/screens.ts');
const blog = () => import('./presentation/blog/screens.ts');

/**
 * The about-us module exports a function, which its loader calls with insiderBaseUrl to get the
 * screen. The other loaders hand over the export as it is.
 */
export const contentRoutes = (insiderBaseUrl: string): readonly SarvoRoute[] => [
  screenRoute(
    Screens.BlogDetailsScreen,
    { routeName: 'blog/blog_details_screen' },
    async () => (await blog()).BlogDetailsScreen,
  ),
  screenRoute(Screens.BlogsScreen, { routeName: 'blogs' }, async () => (await blog()).BlogsScreen),
  screenRoute(
    Screens.DocumentsMenuScreen,
    { routeName: 'documents/menu' },
    async () => (await documents()).DocumentsMenuScreen,
  ),
  screenRoute(
    ContentScreens.DocumentDetailScreen,
    { routeName: 'documents/viewer' },
    async () => (await documents()).DocumentDetailScreen,
  ),
  screenRoute(Screens.AboutUsScreen, { routeName: 'aboutus/menu' }, async () =>
    (await import('./presentation/about/AboutUsScreen.tsx')).aboutUsScreen(insiderBaseUrl),
  ),
  screenRoute(
    Screens.WebViewScreen,
    { routeName: 'aboutus/becomeinsider' },
    async () => (await import('./presentation/WebPageScreen.tsx')).WebPageScreen,
  ),
  screenRoute(
    ContentScreens.ObsoleteContactUsScreen,
    { routeName: 'contactus/menu' },
    async () => (await contact()).ObsoleteContactUsScreen,
  ),
  screenRoute(
    Screens.ContactUsScreen,
    { routeName: 'contactus/menu' },
    async () => (await contact()).CurrentContactUsScreen,
  ),
  screenRoute(
    ContentScreens.GrievanceOfficerScreen,
    { routeName: 'contactus/grievance_officer' },
    async () => (await contact()).GrievanceOfficerScreen,
  ),
  screenRoute(HelpEntries.FaqMenuScreen, { routeName: 'faq/menu' }, async () => (await faq()).FaqMenuScreen),
  screenRoute(
    ContentScreens.FaqDetailScreen,
    { routeName: 'faq/detail' },
    async () => (await faq()).FaqDetailScreen,
  ),
  screenRoute(
    HelpEntries.HelpCenterScreen,
    { routeName: 'help_center' },
    async () => (await faq()).HelpCenterScreen,
  ),
  screenRoute(
    ContentScreens.FaqSearchScreen,
    { routeName: 'faq_search' },
    async () => (await faq()).FaqSearchScreen,
  ),
  screenRoute(
    ContentScreens.FaqCategorySearchScreen,
    { routeName: 'faq_category_search' },
    async () => (await faq()).FaqCategorySearchScreen,
  ),
  screenRoute(
    ContentScreens.FaqTopicScreen,
    { routeName: 'faq/topic' },
    async () => (await faq()).FaqTopicScreen,
  ),
  screenRoute(
    ContentScreens.FaqItemScreen,
    { routeName: 'faq/item' },
    async () => (await faq()).FaqItemScreen,
  ),
  screenRoute(
    Screens.FixedDocumentScreen,
    { routeName: 'fixed-document' },
    async () => (await import('./presentation/documents/FixedDocumentScreen.tsx')).FixedDocumentScreen,
  ),
  screenRoute(
    Screens.PromotionsScreen,
    { routeName: 'promotions' },
    async () => (await promotions()).PromotionsScreen,
  ),
  screenRoute(
    ContentScreens.PromotionDetailScreen,
    { routeName: 'promotions/promotion_detail' },
    async () => (await promotions()).PromotionDetailScreen,
  ),
];
