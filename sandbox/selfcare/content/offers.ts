import type { OfferBannerDto } from 'selfcareapi/banners';
import type { Caller } from '../Caller.ts';

const offers = [
  {
    offerId: 'cash-30',
    productType: 'ACL',
    amount: 30_000_000,
    picture: 'faqSubCategories-loan',
    vi: ['Vay tiền mặt', 'Nhận tiền trong ngày, trả góp đến 24 tháng.', 'Số tiền đến {{amount}}'],
    en: ['Cash loan', 'Money within a day, paid back in up to 24 months.', 'Up to {{amount}}'],
  },
  {
    offerId: 'card-20',
    productType: 'VCC',
    amount: 20_000_000,
    picture: 'faqSubCategories-card',
    vi: ['Thẻ tín dụng', 'Miễn lãi đến 45 ngày cho mọi chi tiêu.', 'Hạn mức đến {{amount}}'],
    en: ['Credit card', 'Up to 45 days without interest on all you buy.', 'Limit up to {{amount}}'],
  },
] as const;

/** What the customer can apply for. Guests sign up first. */
export const offersFor = ({ account, language, origin }: Caller): readonly OfferBannerDto[] =>
  offers.map(({ offerId, productType, amount, picture, vi, en }) => {
    const [productTitle, productDescription, subtitleAmount] = language.startsWith('en') ? en : vi;
    const imageUrl = `${origin}/image/${picture}/`;
    return {
      id: `banner-${offerId}`,
      offerId,
      productType,
      amount,
      productTitle,
      productDescription,
      subtitleAmount,
      imageUrl,
      offerImageUrl: imageUrl,
      journeyStartPoint: account ? 'EXIST_SCORING' : 'REG_DEDUP_BLOCK',
      workflowPath: 'loan-unified',
      workflowVersion: 'v2',
      chips: [],
      descriptions: [],
      steps: [],
    };
  });
