import type { ComponentType, ReactNode } from 'react';
import type { Cubit } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import type { BlogpostImage } from './BlogpostImage.ts';

interface BlogPostPreview {
  readonly id: string;
  readonly title: string;
  readonly image?: BlogpostImage | undefined;
}

export interface BlogSectionState {
  readonly isLoading: boolean;
  readonly hasError: boolean;
  /** Of the category that the home settings name. */
  readonly financialLiteracyBlogPosts: readonly BlogPostPreview[];
}

export interface BlogSectionProps {
  readonly title: ReactNode;
  readonly numberOfBlogPosts: number;
}

/** Posts of the blog on the dashboard. They are kept fresh by what `HomeEvents` tells. */
export interface IBlogSection {
  readonly bloc: Cubit<BlogSectionState>;
  /** Loads with the first dashboard that shows posts. */
  loadBlogSection(): Promise<ComponentType<BlogSectionProps>>;
}
export const IBlogSection = token<IBlogSection>('IBlogSection');
