export { BlogDetailsScreen } from './BlogDetailsScreen.tsx';
export { BlogsScreen } from './BlogsScreen.tsx';
