/*
 * Puts a `ServiceQuestion` to the customer as a notice, dialog or bottom sheet, depending on
 * `about`, and gives the answer as true, false or undefined. The hook collects texts, navigator
 * and tracking during render and returns an async function to be called later, once per question.
 * That function tracks what is shown and, for the smaller service and the health package, what is
 * answered.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showNotice, showQuestion, showSarvoBottomSheet } from 'sarvo_ui';
import type { ServiceQuestion } from '../../domain/offers/serviceRules.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { FallbackVas } from '../shared/FallbackVas.tsx';
import { useServiceDetails } from './useServiceDetails.ts';
import { VasPicture } from './VasPicture.tsx';
import { vasKinds } from './vasKinds.ts';

/**
 * Asks what there is to ask before an offer is confirmed. Gives whether the customer wants the service after
 * all, and nothing if they want to think about it.
 */
export function useServiceQuestions() {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const showDetails = useServiceDetails();
  const tracking = loanTracking(di);

  // `add` is the button for true and `decline` the one for false.
  const ask = (question: string, explanation: string, add: string, decline: string) =>
    showQuestion(navigator, { title: question, text: explanation, button: add, otherButton: decline });

  const offerSmaller = (
    { service, isSecured }: Extract<ServiceQuestion, { about: 'smallerService' }>,
    instalment: number | undefined,
  ) => {
    // A service without a type borrows the texts and picture of `norviklite`, which is also the
    // one kind with a `fallbackDescription`.
    const { name, detailDescription, fallbackDescription, picture } = vasKinds[service.type ?? 'norviklite'];
    // The sheet gets a plain boolean from the details: turning back there counts as false, the
    // same as declining. The answer to the question itself is what the sheet closes with.
    return showSarvoBottomSheet<boolean>(navigator, () => (
      <FallbackVas
        name={l10n[name]}
        description={l10n[fallbackDescription ?? detailDescription]}
        picture={<VasPicture motif={picture} />}
        amount={service.amount}
        monthlyInstalment={instalment}
        isSecured={isSecured}
        onShowDetails={async () => (await showDetails(service)) === true}
      />
    ));
  };

  const tellNotEligible = async () => {
    tracking.trackScreen('vas_noteligible');
    const isConfirmed = await showNotice(navigator, {
      title: l10n.unableJoinCiTitle,
      text: l10n.unableJoinCiDescription,
      button: l10n.okGotIt,
      testID: '__vasCiOverlay__',
      buttonTestID: '__overlayCiOkButton__',
    });
    // A notice that ends without confirmation leaves only the screen event.
    if (isConfirmed) tracking.track('loanOriginationVasNoteligableClick');
  };

  /** `instalment`: of the loan with the smaller service. */
  return async (question: ServiceQuestion, instalment: number | undefined): Promise<boolean | undefined> => {
    // There is nothing to choose here, so the caller gets the same undefined as for a question
    // left open. This case has a screen event of its own and must return before `vas_popup` is
    // tracked.
    if (question.about === 'notEligible') {
      await tellNotEligible();
      return undefined;
    }
    tracking.trackScreen('vas_popup');
    if (question.about === 'protectionPlan') {
      const { addPlanInclusions, addPlanInclusionsDetail, dontAdd } = l10n;
      // Returns ahead of the add and decline events below, so for the protection plan only the
      // popup is tracked. Its title is the text of the add button with a question mark.
      return ask(`${addPlanInclusions}?`, addPlanInclusionsDetail, addPlanInclusions, dontAdd);
    }
    // Whatever is neither handled above nor a `smallerService` gets the health package texts, so a
    // new value of `about` would end up there unless it has its own branch.
    const isWanted =
      question.about === 'smallerService'
        ? await offerSmaller(question, instalment)
        : await ask(l10n.haDialog1, l10n.haDialog2, l10n.addHealthPackage, l10n.riskIt);
    // Strict comparisons, because undefined is no answer and must count neither as adding nor as
    // declining.
    if (isWanted === true) tracking.track('loanOriginationVasPopusAdd');
    if (isWanted === false) tracking.track('loanOriginationVasPopusDecline');
    return isWanted;
  };
}
