import type { UserWidget } from './dashboard.ts';

/** The blocks that home brings itself, by the identifier that the back-end sends. */
export const dashboardIds = {
  heroBanner: '980689de-94cf-4a9e-a0ff-0ad0be8569f2',
  blogSection: 'db61ba03-a2ef-4f97-af82-cf983b7c33dd',
  gamesBanner: '90502516-4645-450d-afdd-e0df1225ee12',
  incomeOffer: '3c4708aa-ab9a-4d6b-a70b-b072ef1c81fc',
  installments: '4df193c6-59c2-44e1-a318-e919bed9aa6b',
  loanOffers: '834b25f9-6400-43b1-aef5-673687afce60',
  actionBelt: '4940a5fd-8e41-4fce-a941-650b99f0e89e',
  posLoanBanner: '6baed515-9741-4c5b-a9a5-20ddbe92dcb4',
  financialLiteracy: 'ad8baf84-742d-4ae5-a82d-6a73e220687f',
} as const;

/** Shown while the back-end has no list. Some are of blocks that are no longer, and take no room. */
export const defaultWidgets: readonly UserWidget[] = [
  dashboardIds.heroBanner,
  '75963c5d-cada-4a2d-a690-964cdfba2a02',
  dashboardIds.installments,
  '0d62268b-8aea-4adb-a145-4fee126e1164',
  dashboardIds.actionBelt,
  dashboardIds.loanOffers,
  dashboardIds.blogSection,
  dashboardIds.incomeOffer,
  'c92be8c8-a83b-4ec1-a3a1-4d0d33037d94',
].map((id) => ({ id }));
