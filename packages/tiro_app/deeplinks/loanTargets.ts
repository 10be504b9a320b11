/*
 * Opens the loan screens that links stand for: the wizard, the open applications, a campaign's
 * offer, the signature and the choice of a shop. The targets wrapped in alone first ask whoever is
 * busy, and run only once that customer agrees to leave. The signature makes its own, narrower
 * check instead, and the shop makes none.
 */
import { INewPendingActionsRepository, now, type PendingActionModel } from 'sarvo_shared_core';
import { Screens } from 'tiro_domain';
import type { DeeplinkContext, Open } from './DeeplinkContext.ts';
import { alone, leadHome } from './leadHome.ts';
import { home } from './targets.ts';
import { tellLinkProblem } from './tellLinkProblem.ts';

function openWizard({ core }: DeeplinkContext, productType: string | undefined, fromPendingAction: boolean) {
  return core.navigator.pushTyped(Screens.GetLoanWizard, {
    arguments: { parameters: productType === undefined ? undefined : { productType }, fromPendingAction },
  });
}

export const loanWizard = alone(({ core }) =>
  core.navigator.pushTyped(Screens.GetLoanWizard, { arguments: { fromPendingAction: false } }),
);

export const unifiedLoanWizard = alone((context) =>
  openWizard(context, context.link.query('ProductType'), false),
);

/** Goes on with the customer's open application, or lists them. */
export const openApplications = alone(async (context) => {
  const { core } = context;
  // A missing repository and a failed load both give undefined, which is told as a problem. An
  // empty list is a proper answer and leads home instead.
  const loaded = await core.di.getIfRegistered(INewPendingActionsRepository)?.load();
  const isApplication = ({ type }: PendingActionModel) => type === 'signContract' || type === 'loanPending';
  const items = loaded?.unwrapOr(undefined)?.filter(isApplication);
  if (items === undefined) return tellLinkProblem();
  const [first] = items;
  if (first === undefined) return home(context);
  // With one application a list would offer no choice, so the wizard opens with its ProductType
  // and fromPendingAction true. Two or more are listed.
  if (items.length === 1) return openWizard(context, first.metadata?.ProductType, true);
  return core.navigator.pushTyped(Screens.PendingActionsScreen, { arguments: { items, listLayout: false } });
});

/** Most campaigns lead home. */
export const campaignOffer = alone(({ core, link: { model } }) => {
  const { source, medium, campaign } = model;
  return core.navigator.pushTyped(Screens.OfferDeeplinkScreen, {
    arguments: { utmSource: source, utmMedium: medium, utmCampaign: campaign },
  });
});

export const loanSignature: Open = async ({ core, link }) => {
  const { navigator } = core;
  // Who only waits in their application for the lender's word goes on at once.
  const isBusy = navigator.isOpen(Screens.LoanSignatureScreen) || navigator.stack.hasInput;
  // A customer who stays keeps their screen, and the link ends here without opening anything.
  if (isBusy && !(await leadHome(core))) return;
  void navigator.pushTyped(Screens.LoanSignatureScreen, {
    arguments: { applicationCode: link.query('ApplicationCode'), productType: link.query('ProductType') },
  });
};

/** The shop where the customer sees the motorbike. */
export const twoWheelerShop: Open = ({ core }) =>
  core.navigator.pushTyped(Screens.PosSelectionScreen, {
    arguments: {
      applicationCode: '',
      processType: '',
      isExistingUser: true,
      isUnifiedText: true,
      documents: [],
      endBookingDate: now().add({ days: 9 }),
      appointmentType: 'twoWheeler',
      // The shop screen calls this once a shop is chosen, and GotRequest goes on top of it.
      onPosSelected: () => void core.navigator.pushTyped(Screens.GotRequest),
    },
  });
