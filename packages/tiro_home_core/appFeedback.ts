import { SarvoCore } from 'sarvo_core';
import type { IAppFeedback } from 'tiro_config';

const forms = () => import('./presentation/feedback/showFeedback.tsx');

/** The way to the feedback forms for the rest of the app. They load when one is due. */
export const appFeedback: IAppFeedback = {
  getJourneyToComplete: async () => {
    const { feedbackJourneys } = await import('./infrastructure/feedbackServices.ts');
    return feedbackJourneys(SarvoCore.I.di).getJourneyToComplete();
  },
  showFeedback: (journeyId) =>
    void forms().then(({ showFeedbackOverlay }) => showFeedbackOverlay(SarvoCore.I, journeyId)),
  showGeneralFeedback: () =>
    void forms().then(({ showGeneralFeedbackOverlay }) => showGeneralFeedbackOverlay(SarvoCore.I)),
};
