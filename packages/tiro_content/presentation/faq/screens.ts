export { FaqCategorySearchScreen } from './FaqCategorySearchScreen.tsx';
export { FaqDetailScreen } from './FaqDetailScreen.tsx';
export { FaqItemScreen } from './FaqItemScreen.tsx';
export { FaqMenuScreen } from './FaqMenuScreen.tsx';
export { FaqSearchScreen } from './FaqSearchScreen.tsx';
export { FaqTopicScreen } from './FaqTopicScreen.tsx';
export { HelpCenterScreen } from './HelpCenterScreen.tsx';
