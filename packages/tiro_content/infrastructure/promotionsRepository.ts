import { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { PromosApi } from 'selfcareapi/promotions';
import type { Promotion, PromotionHeader } from 'tiro_domain';
import { ApiPromosDetailExtension, ApiPromosListExtension } from 'tiro_mappers';
import { attemptContent } from './attemptContent.ts';

/** What the lender's partners offer. */
export function promotionsRepository(di: ServiceLocator) {
  const api = di.get(PromosApi);
  const images = di.get(ImageServiceBase);
  const attempt = attemptContent(di.get(Logger), 'promotions');
  /** Sections name their pictures by id, as all do; an address stands for itself. */
  const urlOf = (image: string) =>
    image === '' || image.includes(':') ? image : (images.getUrlFromId(image) ?? '');
  return {
    getPromos: (categoryId: string | undefined, page: number) =>
      attempt<Page<PromotionHeader>>(async () =>
        ApiPromosListExtension.toDomain(
          await api.promosGet({ enabled: true, categoryId, page, pageSize: 10 }),
          images,
        ),
      ),
    getPromoById: (id: string) =>
      attempt<Promotion>(async () => {
        const promotion = ApiPromosDetailExtension.toDomain(await api.promosIdGet({ id }), images);
        const subsections = promotion.subsections.map((it) => ({ ...it, imageUrl: urlOf(it.imageUrl) }));
        return { ...promotion, subsections };
      }),
    getRelatedPromos: (id: string) =>
      attempt<readonly PromotionHeader[]>(
        async () => ApiPromosListExtension.toDomain(await api.promosIdRelatedGet({ id }), images).items,
      ),
  };
}
