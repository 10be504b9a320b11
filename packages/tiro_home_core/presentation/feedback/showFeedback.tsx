import type { SarvoCore } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { showSarvoBottomSheet } from 'sarvo_ui';
import { trackingOf } from 'tiro_tracking';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { feedbackJourneys } from '../../infrastructure/feedbackServices.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { FeedbackForm } from './FeedbackForm.tsx';
import { GeneralFeedbackForm } from './GeneralFeedbackForm.tsx';

/** Asks for an opinion on a finished journey, if the customer may be asked. Whoever gives none is asked later. */
export async function showFeedbackOverlay({ di, navigator }: SarvoCore, journeyId: string): Promise<void> {
  const journeys = feedbackJourneys(di);
  const { top } = navigator.stack;
  await Messages.ready();
  // Nobody is asked in the midst of something else.
  if (!(await journeys.isEligibleToDisplay(journeyId)) || navigator.stack.top !== top) return;
  await showSarvoBottomSheet(navigator, () => <FeedbackForm journeyId={journeyId} />, {
    label: L10nTiroHome.feedback,
  });
  const status = await journeys.getJourneyStatus(journeyId);
  if (!status?.isComplete) await journeys.postponeJourney(journeyId);
}

/** Asks whether the customer is happy with the app. */
export async function showGeneralFeedbackOverlay({ di, navigator }: SarvoCore): Promise<void> {
  await Messages.ready();
  trackingOf(di, dashboardEvents).track('appFeedbackSuggestionsView');
  await showSarvoBottomSheet(navigator, () => <GeneralFeedbackForm />, { label: L10nTiroHome.feedback });
}
