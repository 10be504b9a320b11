export { DocumentDetailScreen } from './DocumentDetailScreen.tsx';
export { DocumentsMenuScreen } from './DocumentsMenuScreen.tsx';
