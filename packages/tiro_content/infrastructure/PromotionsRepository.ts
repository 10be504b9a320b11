import { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { PromosApi } from 'selfcareapi/promotions';
import type { Promotion, PromotionHeader } from 'tiro_domain';
import { ApiPromosDetailExtension, ApiPromosListExtension } from 'tiro_mappers';
import { attempt, type Content } from './attempt.ts';

export class PromotionsRepository {
  readonly #api: PromosApi;
  readonly #images: ImageServiceBase;
  readonly #logger: Logger;

  constructor(di: ServiceLocator) {
    this.#api = di.get(PromosApi);
    this.#images = di.get(ImageServiceBase);
    this.#logger = di.get(Logger);
  }

  getPromos = (categoryId: string | undefined, page: number): Content<Page<PromotionHeader>> =>
    this.#attempt(async () =>
      ApiPromosListExtension.toDomain(
        await this.#api.promosGet({ enabled: true, categoryId, page, pageSize: 10 }),
        this.#images,
      ),
    );

  getPromoById = (id: string): Content<Promotion> =>
    this.#attempt(async () => {
      const { subsections, ...promotion } = ApiPromosDetailExtension.toDomain(
        await this.#api.promosIdGet({ id }),
        this.#images,
      );
      return { ...promotion, subsections: subsections.map((it) => ({ ...it, imageUrl: this.#urlOf(it) })) };
    });

  getRelatedPromos = (id: string): Content<readonly PromotionHeader[]> =>
    this.#attempt(
      async () =>
        ApiPromosListExtension.toDomain(await this.#api.promosIdRelatedGet({ id }), this.#images).items,
    );

  /** Sections name their pictures by id, as all do; an address stands for itself. */
  #urlOf({ imageUrl }: { readonly imageUrl: string }): string {
    if (imageUrl === '' || imageUrl.includes(':')) return imageUrl;
    return this.#images.getUrlFromId(imageUrl) ?? '';
  }

  #attempt<T>(call: () => Promise<T>): Content<T> {
    return attempt(this.#logger, 'promotions', call);
  }
}
