import type { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';
import type { PromosApi } from 'selfcareapi/promotions';
import type { Promotion, PromotionHeader } from 'tiro_domain';
import { ApiPromosDetailExtension, ApiPromosListExtension } from 'tiro_mappers';
import { attemptContent, type Content } from './attemptContent.ts';

interface PromotionServices {
  readonly api: PromosApi;
  readonly images: ImageServiceBase;
  readonly logger: Logger;
}

export class PromotionsRepository {
  readonly #services: PromotionServices;

  constructor(services: PromotionServices) {
    this.#services = services;
  }

  getPromos = (categoryId: string | undefined, page: number): Content<Page<PromotionHeader>> =>
    this.#attempt(async () =>
      ApiPromosListExtension.toDomain(
        await this.#services.api.promosGet({ enabled: true, categoryId, page, pageSize: 10 }),
        this.#services.images,
      ),
    );

  getPromoById = (id: string): Content<Promotion> =>
    this.#attempt(async () => {
      const { subsections, ...promotion } = ApiPromosDetailExtension.toDomain(
        await this.#services.api.promosIdGet({ id }),
        this.#services.images,
      );
      return { ...promotion, subsections: subsections.map((it) => ({ ...it, imageUrl: this.#urlOf(it) })) };
    });

  getRelatedPromos = (id: string): Content<readonly PromotionHeader[]> =>
    this.#attempt(
      async () =>
        ApiPromosListExtension.toDomain(
          await this.#services.api.promosIdRelatedGet({ id }),
          this.#services.images,
        ).items,
    );

  /** Sections name their pictures by id, as all do; an address stands for itself. */
  #urlOf({ imageUrl }: { readonly imageUrl: string }): string {
    if (imageUrl === '' || imageUrl.includes(':')) return imageUrl;
    return this.#services.images.getUrlFromId(imageUrl) ?? '';
  }

  #attempt<T>(call: () => Promise<T>): Content<T> {
    return attemptContent(this.#services.logger, 'promotions', call);
  }
}
