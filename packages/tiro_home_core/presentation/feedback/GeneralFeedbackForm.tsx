/*
 * Draws the form about the app as a whole from the state of a feedback bloc, and turns presses and
 * typing into tracking calls and bloc events. Thumbs down opens the categories and the text field;
 * thumbs up needs nothing more before submitting. Once the state says the feedback is completed, a
 * closing view replaces the form and its button closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import {
  AppearAnimation,
  PrimaryButton,
  SarvoProgressIndicator,
  SectionHeading,
  spacing,
  useUnsaved,
} from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { FeedbackEvent, type FeedbackState } from '../../application/feedback/FeedbackBloc.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';
import { requestStoreReview } from '../../infrastructure/storeReview.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { CategoryChips } from './CategoryChips.tsx';
import { FeedbackComplete } from './FeedbackComplete.tsx';
import { FeedbackInputField } from './FeedbackInputField.tsx';
import { FeedbackSheet } from './FeedbackSheet.tsx';
import { RateSwitch } from './RateSwitch.tsx';
import { useFeedbackBloc } from './useFeedbackBloc.ts';

/** Asks whether the customer is happy with the app, and who isn't, why. */
export function GeneralFeedbackForm() {
  const bloc = useFeedbackBloc();
  const state = useBloc(bloc);
  const l10n = useL10n(L10nTiroHome);
  const sheet = useEntry();
  // Text of blanks alone does not count as unsaved, nor does anything after completion. Like the
  // other hooks here, it must stay above the early return below, since React needs the same hooks
  // in each render.
  useUnsaved(!state.isFeedbackCompleted && !!state.feedbackMessage?.trim());
  const flags = useDependency(IFeatureFlagRepository);
  const { track } = useTracking(dashboardEvents);

  if (state.isFeedbackCompleted) {
    return (
      <FeedbackComplete
        onShown={() => track('appFeedbackCompleteView')}
        onDone={() => {
          track('appFeedbackDoneClick');
          sheet.close();
        }}
      />
    );
  }

  const { selectedRating, feedbackCategories, selectedCategoryIds, feedbackMessage } = state;
  // Strictly 0: an undefined rating means no choice yet and must not open the negative part.
  const isUnhappy = selectedRating === 0;
  const rate = (isHappy: boolean) => {
    track(isHappy ? 'appFeedbackThumbUpClick' : 'appFeedbackThumbDownClick');
    // `isUnhappy` still holds the rating of the last render, so the view is tracked on the change
    // to thumbs down and not when that thumb is pressed again.
    if (!isHappy && !isUnhappy) track('appFeedbackNegativeView');
    bloc.add(FeedbackEvent.selectRating(isHappy ? 1 : 0));
    // Categories already in the state are reused. While the list is empty, another press on thumbs
    // down asks for them again.
    if (!isHappy && feedbackCategories.length === 0) bloc.add(FeedbackEvent.loadFeedbackCategories());
  };
  const submit = () => {
    if (isUnhappy) {
      track('appFeedbackNegativeSubmitClick');
      bloc.add(FeedbackEvent.sendNegativeFeedback());
      return;
    }
    track('appFeedbackSubmitClick');
    bloc.add(FeedbackEvent.sendPositiveFeedback());
    // Only happy customers get here, as the unhappy branch has returned. The promise is not
    // awaited, so `submit` ends at once.
    if (flags.isEnabledCached('us_64046_allow_native_rating_dialog')) void requestStoreReview();
  };
  return (
    <FeedbackSheet
      testID="__generalFeedbackForm__"
      isError={state.isError}
      buttons={
        <PrimaryButton
          text={l10n.rateAppConfirm}
          isLoading={state.isSending}
          onPressed={canSubmit(state) ? submit : undefined}
          testID="__feedbackFormSubmitButon__"
        />
      }
    >
      <SectionHeading title={l10n.feedbackFormHeader} />
      <RateSwitch
        question={l10n.feedbackFormHeader}
        isHappy={selectedRating === undefined ? undefined : !isUnhappy}
        onRate={rate}
      />
      {isUnhappy &&
        (state.isCategoriesLoading ? (
          <View style={styles.loading}>
            <SarvoProgressIndicator />
          </View>
        ) : (
          <AppearAnimation>
            <SectionHeading title={l10n.feedbackFormTitle} subtitle={l10n.feedbackFormSubtitle} />
            <CategoryChips
              categories={feedbackCategories}
              selectedIds={selectedCategoryIds}
              onToggled={(id, isSelected) => {
                track('appFeedbackNegativeImproveOptionClick', { category: id });
                bloc.add(FeedbackEvent.selectCategory(id, isSelected));
              }}
            />
            <FeedbackInputField
              text={feedbackMessage}
              onChanged={(text) => bloc.add(FeedbackEvent.feedbackMessageChanged(text))}
            />
          </AppearAnimation>
        ))}
    </FeedbackSheet>
  );
}

/** Whoever is unhappy is to say why. */
function canSubmit(state: FeedbackState): boolean {
  const { selectedRating, isCategoriesLoading, feedbackMessage = '', selectedCategoryIds } = state;
  // Loading blocks the button for either rating: who switches from down to up while categories
  // load still has to wait.
  if (selectedRating === undefined || isCategoriesLoading) return false;
  // Rating 1 is enough by itself. Rating 0 with the message "  " and no category gives false; one
  // selected category or one visible character gives true.
  return selectedRating > 0 || feedbackMessage.trim() !== '' || selectedCategoryIds.length > 0;
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', padding: spacing.l },
});
