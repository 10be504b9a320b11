export { faqCategorySearchScreen } from './FaqCategorySearchScreen.tsx';
export { faqDetailScreen } from './FaqDetailScreen.tsx';
export { faqItemScreen } from './FaqItemScreen.tsx';
export { faqMenuScreen } from './FaqMenuScreen.tsx';
export { faqSearchScreen } from './FaqSearchScreen.tsx';
export { faqTopicScreen } from './FaqTopicScreen.tsx';
export { helpCenterScreen } from './HelpCenterScreen.tsx';
