/*
 * Puts a translated heading and some space around a blog section that the caller provides, and
 * asks that section for three posts.
 */
import type { ComponentType } from 'react';
import { useL10n } from 'sarvo_l10n';
import { HeadingTitle, SarvoPadding, SarvoText, spacing } from 'sarvo_ui';
import type { BlogSectionProps } from '../../domain/IBlogSection.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';

interface BlogSectionWithTitleProps {
  /**
   * Comes in as a prop, so this component relies on the props of the section and not on a
   * particular implementation.
   */
  readonly BlogSection: ComponentType<BlogSectionProps>;
}

/** The latest posts of the blog. */
export function BlogSectionWithTitle({ BlogSection }: BlogSectionWithTitleProps) {
  const { tipsAndStories } = useL10n(L10nTiroHome);
  const title = (
    <SarvoText.subtitle1 role="heading" aria-level={2}>
      {tipsAndStories}
    </SarvoText.subtitle1>
  );
  return (
    <SarvoPadding value={spacing.m} bottom>
      <HeadingTitle value={tipsAndStories}>
        <BlogSection title={title} numberOfBlogPosts={3} />
      </HeadingTitle>
    </SarvoPadding>
  );
}
