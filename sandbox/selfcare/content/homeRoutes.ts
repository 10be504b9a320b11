/*
 * Puts together the home screen: banners, pending actions, widgets and short ways to pay. Widgets
 * depend on the customer's status, which selects a list of names that are then turned into the ids
 * the app knows. Banners are made from the stored promotions, while dashboard offers are left to
 * the offers module. Pending actions are worked out from the account and its loan application on
 * each request, so an action goes away once its cause does.
 */
import { Hono } from 'hono';
import {
  ActionBeltWidgetsApi,
  AppFeedbackApi,
  BannerApi,
  PendingActionsApi,
  UserWidgetsApi,
} from 'selfcareapi';
import type { PendingActionResponse } from 'selfcareapi/pendingActions';
import type { UserStatusEnum } from 'selfcareapi/widgets';
import type { Account } from '../../identity/IdentityState.ts';
import { hasContractsToPair } from '../../identity/pairing.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import type { World } from '../../World.ts';
import { findFlow } from '../../workflow/flows.ts';
import { pageOf } from '../paging.ts';
import { serveApi, serveExamples } from '../serveApi.ts';
import articles from './articles.json' with { type: 'json' };
import { campaignOffers, offersFor } from './offers.ts';

/**
 * The names are the vocabulary of the widget lists below, which are typed by them, so a misspelt
 * name fails the type check.
 */
const parts = {
  promotions: '980689de-94cf-4a9e-a0ff-0ad0be8569f2',
  products: '4df193c6-59c2-44e1-a318-e919bed9aa6b',
  quickActions: '4940a5fd-8e41-4fce-a941-650b99f0e89e',
  applicationRefresh: 'ddac9c8e-dc82-481a-a6c5-d3e011188af0',
  loanOffers: '834b25f9-6400-43b1-aef5-673687afce60',
  incomeOffer: '3c4708aa-ab9a-4d6b-a70b-b072ef1c81fc',
  blog: 'db61ba03-a2ef-4f97-af82-cf983b7c33dd',
  financialTips: 'ad8baf84-742d-4ae5-a82d-6a73e220687f',
} as const;

/**
 * Guests and registered customers share this list, so a change here reaches both.
 */
const strangers = ['promotions', 'quickActions', 'incomeOffer', 'loanOffers', 'blog'] as const;

/** The home screen by the customer's status, from the top. */
const widgets: Record<UserStatusEnum, readonly (keyof typeof parts)[]> = {
  guest: strangers,
  registered: strangers,
  // What is owed comes before what is on offer.
  client: [
    'products',
    'applicationRefresh',
    'quickActions',
    'promotions',
    'loanOffers',
    'incomeOffer',
    'blog',
    'financialTips',
  ],
  activeClient: [],
};

const loanPayment = '6e1ad0a7-fe86-467e-a97e-9d8ac41a6e5a';

/** Short ways to pay a loan, a phone, electricity and water. */
const actionBelt = [
  loanPayment,
  'd168ff14-d852-4f01-a63e-7713d30ba66f',
  'd3bf1433-331d-4db7-a3b4-827c53223dc5',
  'a0b08a78-5474-46a7-a0c9-2b06f307c67b',
];

/**
 * emis is looked at only if lumars is null or undefined. An empty list would count as present.
 */
const isIndian = (account?: Account) => Boolean(account?.lumars ?? account?.emis);

const banners = serveApi(BannerApi, {
  // The kind asked for goes into the ids and the ctaType field but doesn't filter: every kind gets
  // the same promotions. Distinct ids keep the same promotion apart when it is shown in two
  // places.
  contentActiveBannersGet({ ctaType = 'homepageMain', ...page }, { origin, language }) {
    const isEnglish = language.startsWith('en');
    const banners = articles.promotions.map(({ id, title, link, en }, orderNum) => {
      const imageId = isEnglish ? `${id}-en` : id;
      return {
        id: `${ctaType}-${id}`,
        title: isEnglish ? en.title : title,
        image: { id: imageId, url: `${origin}/image/${imageId}/`, tags: ['imageDetail' as const] },
        ctaType,
        link,
        isActive: true,
        orderNum,
      };
    });
    return pageOf(banners, page);
  },
  bannerDashboardGet: (_args, caller) => offersFor(caller),
  bannerDeeplinkPost: ({ body }, caller) => campaignOffers(body, caller),
});

/**
 * Gives one action while the loan application is under way, and none if there is no flow or its
 * step is an end.
 */
function pendingApplication(world: World, account: Account): PendingActionResponse[] {
  const flow = findFlow(world, account, 'loan-unified');
  if (!flow || flow.step.isEnd) return [];
  // A step with seconds to wait is reported as scoring. Zero or no waiting time means that the
  // customer has something to choose.
  const dataLoanPending = flow.step.secondsToWait ? 'scoring' : 'selection';
  const metadata = { ProductType: flow.initData.productType };
  return [{ id: flow.id, type: 'loanPending', dataLoanPending, metadata }];
}

const pendingActions = serveApi(PendingActionsApi, {
  pendingActionsGet(_args, { world, account }) {
    // The order is fixed: the application, contracts to sign, the password, then pairing. A caller
    // without an account gets an empty list.
    const items: PendingActionResponse[] = account ? pendingApplication(world, account) : [];
    // Each new loan adds its own action, with the contract number in the id to keep several apart.
    // Accounts without loans fall back to an empty list.
    for (const { contractNumber, type } of account?.loans?.filter((it) => it.isNew) ?? []) {
      const metadata = { ApplicationCode: contractNumber, ProductType: type };
      items.push({ id: `sign-${contractNumber}`, type: 'signContract', metadata });
    }
    if (account?.mustChangePassword) items.push({ id: 'password', type: 'userMustChangePassword' });
    if (account && hasContractsToPair(account)) items.push({ id: 'pairing', type: 'cuidPairing' });
    return { items };
  },
});

export const homeRoutes = new Hono<SandboxEnv>()
  .route('/', banners)
  .route('/', pendingActions)
  .route('/', serveExamples(AppFeedbackApi))
  .route(
    '/',
    serveApi(UserWidgetsApi, {
      // Keeps the order of the list, which is the order on the screen. An activeClient gets no
      // widgets, as that list is empty.
      userWidgetsGet: ({ status }) => ({ widgets: widgets[status].map((part) => ({ id: parts[part] })) }),
    }),
  )
  .route(
    '/',
    serveApi(ActionBeltWidgetsApi, {
      // The products of India are paid for on their own pages. The short way would find nothing to pay.
      actionBeltWidgetsGet: (_args, { account }) => ({
        widgetIds: actionBelt.filter((id) => id !== loanPayment || !isIndian(account)),
      }),
      v2ActionBeltWidgetsGet: () => ({ widgets: [] }),
    }),
  );
