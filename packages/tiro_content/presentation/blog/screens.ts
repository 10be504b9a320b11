export { blogDetailsScreen } from './BlogDetailsScreen.tsx';
export { blogsScreen } from './BlogsScreen.tsx';
