import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { TiroHomeSettings } from 'tiro_home_core';
import type { BlogSectionPosts } from '../application/BlogSectionBloc.ts';
import { blogsRepository } from './blogsRepository.ts';

const pageSize = 3;

/** Posts about money have a block of their own where the market shows it; they are not among the others then. */
export async function loadBlogSection(di: ServiceLocator): Promise<BlogSectionPosts | undefined> {
  const blogs = blogsRepository(di);
  const hasOwnBlock = di.get(IFeatureFlagRepository).isEnabledCached('f_78339_display_financial_literacy');
  const category = hasOwnBlock ? di.get(TiroHomeSettings).financialLiteracyCategoryId : undefined;
  const [latest, financial] = await Promise.all([
    blogs.getBlogPosts({ pageSize, excludeCategoryId: category }),
    category === undefined ? undefined : blogs.getBlogPosts({ pageSize, categoryId: category }),
  ]);
  if (latest.isErr()) return undefined;
  return {
    latest: latest.value.items,
    financialLiteracy: financial?.isOk() ? financial.value.items : [],
  };
}
