export { documentDetailScreen } from './DocumentDetailScreen.tsx';
export { documentsMenuScreen } from './DocumentsMenuScreen.tsx';
