import type { ScreenBuilder } from 'sarvo_core';

const faq = () => import('./presentation/faq/screens.ts');

type Screen = readonly [type: string, routeName: string, load: () => Promise<ScreenBuilder>];

/** What belongs together loads together, with the first of it that is opened. */
export const screens: readonly Screen[] = [
  ['FaqMenuScreen', 'faq/menu', async () => (await faq()).faqMenuScreen],
  ['FaqDetailScreen', 'faq/detail', async () => (await faq()).faqDetailScreen],
  ['HelpCenterScreen', 'help_center', async () => (await faq()).helpCenterScreen],
  ['FaqSearchScreen', 'faq_search', async () => (await faq()).faqSearchScreen],
  ['FaqCategorySearchScreen', 'faq_category_search', async () => (await faq()).faqCategorySearchScreen],
  ['FaqTopicScreen', 'faq/topic', async () => (await faq()).faqTopicScreen],
  ['FaqItemScreen', 'faq/item', async () => (await faq()).faqItemScreen],
];
