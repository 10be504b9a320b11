import { Hono } from 'hono';
import {
  ActionBeltWidgetsApi,
  AppFeedbackApi,
  BannerApi,
  PendingActionsApi,
  UserWidgetsApi,
} from 'selfcareapi';
import type { PendingActionResponse } from 'selfcareapi/pendingActions';
import { hasContractsToPair } from '../../identity/pairing.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi } from '../serveApi.ts';
import articles from './articles.json' with { type: 'json' };
import { pageOf } from './page.ts';

/** The parts of the home screen, from the top. */
const widgets = [
  '980689de-94cf-4a9e-a0ff-0ad0be8569f2',
  '75963c5d-cada-4a2d-a690-964cdfba2a02',
  '4df193c6-59c2-44e1-a318-e919bed9aa6b',
  '0d62268b-8aea-4adb-a145-4fee126e1164',
  '4940a5fd-8e41-4fce-a941-650b99f0e89e',
  '834b25f9-6400-43b1-aef5-673687afce60',
  'db61ba03-a2ef-4f97-af82-cf983b7c33dd',
  '3c4708aa-ab9a-4d6b-a70b-b072ef1c81fc',
  'c92be8c8-a83b-4ec1-a3a1-4d0d33037d94',
];

/** Short ways to pay a loan, a phone, electricity and water. */
const actionBelt = [
  '6e1ad0a7-fe86-467e-a97e-9d8ac41a6e5a',
  'd168ff14-d852-4f01-a63e-7713d30ba66f',
  'd3bf1433-331d-4db7-a3b4-827c53223dc5',
  'a0b08a78-5474-46a7-a0c9-2b06f307c67b',
];

const banners = serveApi(BannerApi, {
  contentActiveBannersGet: ({ ctaType = 'homepageMain', ...page }, { origin }) =>
    pageOf(
      articles.promotions.map(({ id, title }, orderNum) => ({
        id: `${ctaType}-${id}`,
        title,
        image: { id, url: `${origin}/image/${id}/`, tags: ['imageDetail' as const] },
        ctaType,
        link: `promo/${id}`,
        isActive: true,
        orderNum,
      })),
      page,
    ),
  bannerDashboardGet: () => ({ offerBanners: [] }),
  bannerDeeplinkPost: () => ({ offerBanners: [] }),
});

const pendingActions = serveApi(PendingActionsApi, {
  pendingActionsGet(_args, { account }) {
    const items: PendingActionResponse[] = [];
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
  .route('/', serveApi(AppFeedbackApi, {}))
  .route(
    '/',
    serveApi(UserWidgetsApi, { userWidgetsGet: () => ({ widgets: widgets.map((id) => ({ id })) }) }),
  )
  .route(
    '/',
    serveApi(ActionBeltWidgetsApi, {
      actionBeltWidgetsGet: () => ({ widgetIds: actionBelt }),
      v2ActionBeltWidgetsGet: () => ({ widgets: [] }),
    }),
  );
