/*
 * Holds the table of offers and turns it into banners in the caller's language, with image
 * addresses on the caller's origin. offersIn does the translating, bannersFor adds where the
 * journey starts and leaves out what the customer already has, and the two exported banner
 * functions build their replies on that. A campaign only overrides fields of those banners, so the
 * rule about credit cards holds there too. Nothing here is stored or changed.
 */
import type {
  DashboardResponse,
  DeeplinkRequest,
  IncomeBannerDto,
  OfferBannerDto,
} from 'selfcareapi/banners';
import type { Caller } from '../Caller.ts';

/**
 * The order matters: words picks by position.
 */
type Texts = readonly [vietnamese: string, english: string];
/**
 * The name of an image, which urlOf turns into an address such as /image/answer-car/ on the
 * caller's origin.
 */
type Picture = string;

interface Offer {
  readonly offerId: string;
  /**
   * bannersFor takes VCC for the credit card and hides it from those who have one.
   */
  readonly productType: 'ACL' | 'VCC';
  readonly amount: number;
  readonly picture: Picture;
  readonly productTitle: Texts;
  readonly productDescription: Texts;
  /**
   * {{amount}} is passed on unfilled, next to the amount as a number.
   */
  readonly subtitleAmount: Texts;
  readonly actionStatement: Texts;
  /**
   * Picture and both wordings lie flat in one tuple, so that the rest after the picture is a Texts
   * again. In steps the wordings are nested, as there are two of them.
   */
  readonly chips: readonly (readonly [Picture, ...Texts])[];
  readonly steps: readonly (readonly [Picture, title: Texts, description: Texts])[];
}

/**
 * The cash loan has to stay first, because the "newyear" campaign builds on the first banner.
 */
const offers: readonly Offer[] = [
  {
    offerId: 'cash-30',
    productType: 'ACL',
    amount: 30_000_000,
    picture: 'faqSubCategories-loan',
    productTitle: ['Vay tiền mặt', 'Cash loan'],
    productDescription: [
      'Nhận tiền trong ngày, trả góp đến 36 tháng.',
      'Money within a day, paid back in up to 36 months.',
    ],
    subtitleAmount: ['Số tiền đến {{amount}}', 'Up to {{amount}}'],
    actionStatement: ['Dành riêng cho bạn, không cần thế chấp', 'For you alone, without any security'],
    chips: [
      ['answer-house', 'Sửa nhà', 'Your home'],
      ['answer-car', 'Mua xe', 'A vehicle'],
      ['answer-cap', 'Học tập', 'Education'],
    ],
    steps: [
      [
        'answer-pencil',
        ['Điền hồ sơ', 'Tell us about you'],
        [
          'Chỉ mất vài phút, dừng lại lúc nào cũng được',
          'It takes a few minutes, and you can stop at any time',
        ],
      ],
      [
        'faqSubCategories-loan',
        ['Ký hợp đồng bằng mã OTP', 'Sign with a code'],
        ['Không cần đến cửa hàng', 'There is no need to visit a shop'],
      ],
      [
        'faqSubCategories-repayment',
        ['Nhận tiền', 'Get the money'],
        ['Vào tài khoản, thẻ hoặc ví của bạn', 'On your account, card or wallet'],
      ],
    ],
  },
  {
    offerId: 'card-20',
    productType: 'VCC',
    amount: 20_000_000,
    picture: 'faqSubCategories-card',
    productTitle: ['Thẻ tín dụng', 'Credit card'],
    productDescription: [
      'Miễn lãi đến 45 ngày cho mọi chi tiêu.',
      'Up to 45 days without interest on all you buy.',
    ],
    subtitleAmount: ['Hạn mức đến {{amount}}', 'Limit up to {{amount}}'],
    actionStatement: ['Chi tiêu trước, thanh toán sau', 'Spend now, pay later'],
    chips: [
      ['answer-bag', 'Mua sắm', 'Shopping'],
      ['answer-plane', 'Du lịch', 'Travelling'],
      ['answer-ball', 'Giải trí', 'Free time'],
    ],
    steps: [
      ['answer-pencil', ['Điền hồ sơ', 'Tell us about you'], ['Chỉ mất vài phút', 'It takes a few minutes']],
      [
        'faqSubCategories-card',
        ['Nhận thẻ tại nhà', 'Get the card at home'],
        ['Trong 5 đến 10 ngày', 'Within 5 to 10 days'],
      ],
    ],
  },
];

/**
 * Knows just the ids of the table. "income" and "cash-50", which banners below also carry, are not
 * among them.
 */
export const isOffered = (offerId: string): boolean => offers.some((it) => it.offerId === offerId);

type Reader = Pick<Caller, 'language' | 'origin'>;

/**
 * Any tag that begins with "en", such as en-US, gets English, and every other language gets
 * Vietnamese.
 */
const words = ({ language }: Reader, [vietnamese, english]: Texts) =>
  language.startsWith('en') ? english : vietnamese;

/** What there is to apply for, with `income` up to ten times as much. */
export const offersIn = (reader: Reader, income = Number.POSITIVE_INFINITY) =>
  offers.map(({ picture, chips, steps, amount, ...offer }) => {
    const say = (texts: Texts) => words(reader, texts);
    const urlOf = (id: Picture) => `${reader.origin}/image/${id}/`;
    // The amount is the smaller of the offer's own and ten times the income. An income of
    // 2,500,000 lowers the cash loan to 25,000,000 and leaves the card at 20,000,000. Without an
    // income the limit is infinite and changes nothing.
    return {
      offerId: offer.offerId,
      productType: offer.productType,
      amount: Math.min(amount, 10 * income),
      productTitle: say(offer.productTitle),
      productDescription: say(offer.productDescription),
      subtitleAmount: say(offer.subtitleAmount),
      actionStatement: say(offer.actionStatement),
      imageUrl: urlOf(picture),
      offerImageUrl: urlOf(picture),
      chips: chips.map(([id, ...texts]) => ({ title: say(texts), imageUrl: urlOf(id) })),
      steps: steps.map(([id, title, description]) => ({
        title: say(title),
        description: say(description),
        imageUrl: urlOf(id),
      })),
    };
  });

/** Guests sign up first. Whoever has a credit card is offered no other. */
function bannersFor(caller: Caller): readonly OfferBannerDto[] {
  // Undefined for guests and for customers without accounts, which counts as having no card. The
  // account's state is not looked at, so a closed credit card hides the offer as well.
  const hasCard = caller.account?.accounts?.some(({ kind }) => kind === 'creditCard');
  return offersIn(caller)
    .filter(({ productType }) => !(hasCard && productType === 'VCC'))
    .map((offer) => ({
      id: `banner-${offer.offerId}`,
      ...offer,
      descriptions: [],
      journeyStartPoint: caller.account ? 'EXIST_SCORING' : 'REG_DEDUP_BLOCK',
      workflowPath: 'loan-unified',
      workflowVersion: 'v2',
    }));
}

/**
 * Asks for the income rather than offering a product, so it has an id of its own and no
 * productType.
 */
const incomeBanner = (caller: Caller): IncomeBannerDto => ({
  id: 'banner-income',
  offerId: 'income',
  journeyStartPoint: 'EXIST_SCORING_OTP',
  workflowPath: 'loan-unified',
  workflowVersion: 'v2',
  offerImageUrl: `${caller.origin}/image/faqSubCategories-repayment/`,
  amount: 30_000_000,
  subtitleAmount: words(caller, ['Vay đến {{amount}}', 'Borrow up to {{amount}}']),
  scoringDescription: words(caller, [
    'Cho biết thu nhập để xem bạn có thể vay bao nhiêu.',
    'Tell your income and see how much you can borrow.',
  ]),
  userInputDescription: words(caller, ['Thu nhập hàng tháng', 'Monthly income']),
});

/**
 * For a guest the spread adds nothing, so the reply has no incomeBanner key at all.
 */
export const offersFor = (caller: Caller): DashboardResponse => ({
  offerBanners: bannersFor(caller),
  ...(caller.account && { incomeBanner: incomeBanner(caller) }),
});

/** What an offer for those who earn enough wants to know. */
const incomeQuestions = (caller: Caller): Partial<OfferBannerDto> => ({
  journeyStartPoint: 'EXIST_SCORING_IN',
  isIncomeOccupationRequired: true,
  minimumIncomeAmount: 5_000_000,
  occupationItems: [
    {
      code: 'O1',
      name: words(caller, ['Nhân viên', 'Employee']),
      imageUrl: `${caller.origin}/image/answer-bag/`,
    },
    {
      code: 'O3',
      name: words(caller, ['Sinh viên', 'Student']),
      imageUrl: `${caller.origin}/image/answer-cap/`,
    },
  ],
});

/** "income" asks for one first. "welcome" greets newcomers, who sign in first. "newyear" still promises what has expired. */
export function campaignOffers({ utmCampaign }: DeeplinkRequest, caller: Caller): DashboardResponse {
  // Starts from the usual banners, so a campaign does not bring the card offer back for someone
  // who has a card.
  const banners = bannersFor(caller);
  // Comes after the spread to replace the start point that bannersFor chose by whether there is an
  // account.
  if (utmCampaign === 'welcome')
    return { offerBanners: banners.map((it) => ({ ...it, journeyStartPoint: 'WELCOME_PAGE' })) };
  // The questions are spread last, since their journeyStartPoint has to win over the banner's.
  if (utmCampaign === 'income')
    return { offerBanners: banners.map((it) => ({ ...it, ...incomeQuestions(caller) })) };
  if (utmCampaign === 'newyear') {
    // This is the cash loan: it is first in the table, and the filter in bannersFor removes only
    // VCC.
    const [cash] = banners;
    // Keeps the wording and pictures of the cash loan under an id that isOffered denies, which is
    // how the promise turns out to have expired.
    return { offerBanners: [{ ...cash, offerId: 'cash-50', amount: 50_000_000, mandatoryOffer: true }] };
  }
  // An unknown campaign, or none, gets the usual banners without the income banner.
  return { offerBanners: banners };
}
