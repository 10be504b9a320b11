/*
 * Reads promotions as pages, singly or as related ones, and fills the gaps in the replies. Every
 * reply goes through toHeader, so a list and a detail agree on defaults and picture addresses.
 * Errors are handled by the shared attempt wrapper.
 */
import { ImageServiceBase } from 'kub_platform';
import type { Page } from 'sarvo_bloc';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { type PromoHeader, PromosApi, type PromosResponse } from 'selfcareapi/promotions';
import type { Promotion, PromotionHeader } from '../domain/Promotion.ts';
import { attemptContent } from './attemptContent.ts';

/** What the lender's partners offer. */
export function promotionsRepository(di: ServiceLocator) {
  const api = di.get(PromosApi);
  const images = di.get(ImageServiceBase);
  const attempt = attemptContent(di.get(Logger), 'promotions');
  /** Pictures are named by id; an address stands for itself. */
  const urlOf = (image = '') =>
    image === '' || image.includes(':') ? image : (images.getUrlFromId(image) ?? '');

  // The spread comes first so that the fields below win: a title that arrives as a map by language
  // is overwritten by the localized string.
  const toHeader = (reply: PromoHeader): PromotionHeader => ({
    ...reply,
    id: reply.id ?? '',
    title: reply.localizedTitle ?? '',
    description: reply.localizedDescription ?? '',
    imageUrl: urlOf(reply.localizedImageId),
    categoryId: reply.categoryId ?? '',
    targetUrl: reply.targetUrl ?? '',
    enabled: reply.enabled ?? false,
  });
  const toPage = ({ totalCount = 0, items = [] }: PromosResponse): Page<PromotionHeader> => ({
    totalCount,
    items: items.map(toHeader),
  });
  return {
    // Asks for enabled promotions, ten at a time; an undefined category sets no particular one.
    getPromos: (categoryId: string | undefined, page: number) =>
      attempt(async () => toPage(await api.promosGet({ enabled: true, categoryId, page, pageSize: 10 }))),
    getPromoById: (id: string) =>
      attempt<Promotion>(async () => {
        // These two are taken out before toHeader spreads the rest, and are then added in the
        // app's own form.
        const { subsections = [], localizedCtaButtonText = '', ...reply } = await api.promosIdGet({ id });
        return {
          ...toHeader(reply),
          ctaBtnText: localizedCtaButtonText,
          subsections: subsections.map((it) => ({
            title: it.localizedTitle ?? '',
            description: it.localizedDescription ?? '',
            imageUrl: urlOf(it.localizedImageId),
          })),
        };
      }),
    // Gives the items alone; the total is dropped.
    getRelatedPromos: (id: string) => attempt(async () => toPage(await api.promosIdRelatedGet({ id })).items),
  };
}
