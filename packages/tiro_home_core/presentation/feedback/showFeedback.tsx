import type { NavigatorEntry, SarvoCore, SarvoNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { showSarvoBottomSheet } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { feedbackJourneys } from '../../infrastructure/feedbackServices.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { FeedbackForm } from './FeedbackForm.tsx';
import { GeneralFeedbackForm } from './GeneralFeedbackForm.tsx';

/**
 * Whether the customer is still at the page where the form was asked for: nobody gets it in the midst of something else,
 * nor over another one.
 */
const isStillAt = (top: NavigatorEntry | undefined, { stack }: SarvoNavigator) =>
  stack.top === top && top?.isPage !== false;

/** Asks for an opinion on a finished journey, if the customer may be asked. Whoever gives none is asked later. */
export async function showFeedbackOverlay(
  { di, navigator }: SarvoCore,
  journeyId: string,
  top = navigator.stack.top,
): Promise<void> {
  const journeys = feedbackJourneys(di);
  await Messages.ready();
  if (!(await journeys.isEligibleToDisplay(journeyId)) || !isStillAt(top, navigator)) return;
  await showSarvoBottomSheet(navigator, () => <FeedbackForm journeyId={journeyId} />, {
    label: L10nTiroHome.feedback,
  });
  const status = await journeys.getJourneyStatus(journeyId);
  if (!status?.isComplete) await journeys.postponeJourney(journeyId);
}

/** Asks whether the customer is happy with the app. */
export async function showGeneralFeedbackOverlay(
  { di, navigator }: SarvoCore,
  top: NavigatorEntry | undefined,
): Promise<void> {
  await Messages.ready();
  if (!isStillAt(top, navigator)) return;
  trackingOf(di, dashboardEvents).track('appFeedbackSuggestionsView');
  await showSarvoBottomSheet(navigator, () => <GeneralFeedbackForm />, { label: L10nTiroHome.feedback });
}
