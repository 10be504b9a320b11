/*
 * Maps promotion lists and details, taking the texts already localized by the back-end. Image URLs
 * need a service that the reply lacks, so it is merged into the reply as `images` before the field
 * rules run. List items and details share the header rules; details add subsections and a button
 * text.
 */
import type { ImageServiceBase } from 'kub_platform';
import type { PromoFull, PromoHeader, PromoSubsection, PromosResponse } from 'selfcareapi/promotions';
import type { Promotion, PromotionHeader, PromotionList, PromotionSubsection } from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, or } from '../mapping/rules.ts';

type ImageUrls = Pick<ImageServiceBase, 'getUrlFromId'>;

interface WithImages {
  readonly images: ImageUrls;
}

const headerRules = {
  id: or(''),
  title: ({ localizedTitle = '' }: PromoHeader) => localizedTitle,
  description: ({ localizedDescription = '' }: PromoHeader) => localizedDescription,
  validFrom: copy,
  validTo: copy,
  createdAt: copy,
  // Passes an absent id as null, and turns a null or undefined answer into empty text, so the
  // field stays a string.
  imageUrl: ({ images, localizedImageId }: PromoHeader & WithImages) =>
    images.getUrlFromId(localizedImageId ?? null) ?? '',
  categoryId: or(''),
  targetUrl: or(''),
  enabled: or(false),
};

const header = mapper<PromoHeader & WithImages, PromotionHeader>(headerRules);

const subsection = mapper<PromoSubsection, PromotionSubsection>({
  title: ({ localizedTitle = '' }) => localizedTitle,
  description: ({ localizedDescription = '' }) => localizedDescription,
  // Keeps the image id itself: subsections are mapped without `images`, so 'i2' stays 'i2'.
  imageUrl: ({ localizedImageId = '' }) => localizedImageId,
});

const promotion = mapper<PromoFull & WithImages, Promotion>({
  ...headerRules,
  subsections: ({ subsections = [] }) => subsections.map(subsection.toDomain),
  ctaBtnText: ({ localizedCtaButtonText = '' }) => localizedCtaButtonText,
});

export const ApiPromosListExtension = {
  toDomain: (
    { pageSize = 0, page = 0, totalCount = 0, items = [] }: PromosResponse,
    images: ImageUrls,
  ): PromotionList => ({
    pageSize,
    page,
    totalCount,
    items: items.map((item) => header.toDomain({ ...item, images })),
  }),
};

export const ApiPromosDetailExtension = {
  toDomain: (reply: PromoFull, images: ImageUrls): Promotion => promotion.toDomain({ ...reply, images }),
};
