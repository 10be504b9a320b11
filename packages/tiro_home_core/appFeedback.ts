import { SarvoCore } from 'sarvo_core';
import { showToast } from 'sarvo_ui/frame';
import type { IAppFeedback } from 'tiro_domain';

const forms = () => import('./presentation/feedback/showFeedback.tsx');

/** Who asked for the form by a tap must hear why it does not come. */
async function tellOffline(): Promise<void> {
  const { L10nSarvoUiComponents } = await import('sarvo_ui_components/texts');
  showToast(L10nSarvoUiComponents.errorCheckInternetConnection, { isFailure: true });
}

/** The way to the feedback forms for the rest of the app. They load when one is due. */
export const appFeedback: IAppFeedback = {
  getJourneyToComplete: async () => {
    const { feedbackJourneys } = await import('./infrastructure/feedbackServices.ts');
    return feedbackJourneys(SarvoCore.I.di).getJourneyToComplete();
  },
  showFeedback(journeyId) {
    const core = SarvoCore.I;
    const { top } = core.navigator.stack;
    // Nobody waits for this question, so nobody hears where it can't be had.
    void forms().then(
      ({ showFeedbackOverlay }) => showFeedbackOverlay(core, journeyId, top),
      () => {},
    );
  },
  showGeneralFeedback() {
    const core = SarvoCore.I;
    const { top } = core.navigator.stack;
    void forms().then(({ showGeneralFeedbackOverlay }) => showGeneralFeedbackOverlay(core, top), tellOffline);
  },
};
