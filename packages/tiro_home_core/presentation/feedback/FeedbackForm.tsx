/*
 * Collects a rating, categories and a message about one journey, and shows thanks once they are
 * sent. The feedback bloc holds all the input: taps and typing become events, and the state that
 * comes back draws the form. Most of the customer's steps are also reported to analytics with the
 * journey's id. Categories are asked for only after a rating, and sending waits for both.
 */
import '../assets/pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useEntry, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import type { SarvoEvent } from 'sarvo_shared_core';
import {
  AssetSvgImage,
  LiveRegion,
  PrimaryButton,
  SarvoText,
  SectionHeading,
  spacing,
  TertiaryButton,
  ToggleArea,
  useColorTheme,
  useUnsaved,
} from 'sarvo_ui';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { FeedbackEvent } from '../../application/feedback/FeedbackBloc.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { CategoryChips } from './CategoryChips.tsx';
import { FeedbackComplete } from './FeedbackComplete.tsx';
import { FeedbackInputField } from './FeedbackInputField.tsx';
import { FeedbackSheet } from './FeedbackSheet.tsx';
import { useFeedbackBloc } from './useFeedbackBloc.ts';

/** Asks how a journey was that the customer has finished. */
export function FeedbackForm({ journeyId }: { readonly journeyId: string }) {
  const bloc = useFeedbackBloc(journeyId);
  const state = useBloc(bloc);
  const l10n = useL10n(L10nTiroHome);
  const sheet = useEntry();
  // Only a typed message counts as unsaved, not a rating or a category. A message of nothing but
  // spaces does not count, and neither does one that has been sent.
  useUnsaved(!state.isFeedbackCompleted && !!state.feedbackMessage?.trim());
  const service = useDependency(TiroTrackingServiceToken);
  // The action follows from the category: "screen_view" is reported as a view and everything else
  // as a click. Callers that leave the category out therefore report a click on
  // "feature_feedback".
  const track = (event: SarvoEvent, label: string, category = 'feature_feedback', text?: string) =>
    void service.trackFeedbackEvent({
      event,
      label,
      category,
      action: category === 'screen_view' ? 'view' : 'click',
      feedbackId: journeyId,
      featureFeedbackText: text,
    });
  // Stands before the return for completed feedback, as hooks must run on every render. The thanks
  // report their own view.
  useOnOpened(() => track('appFeatureFeedbackView', 'feature_feedback', 'screen_view'));

  // The thanks replace the form within the same sheet, so the Done button closes that sheet.
  if (state.isFeedbackCompleted) {
    return (
      <FeedbackComplete
        onShown={() => track('appFeatureFeedbackCompleteView', 'feature_feedback_complete', 'screen_view')}
        onDone={() => {
          track('appFeatureFeedbackDoneClick', 'done');
          sheet.close();
        }}
      />
    );
  }

  const { selectedRating: rating, feedbackCategories, selectedCategoryIds, feedbackMessage } = state;
  // An empty question from the state also falls back to the translated header, which ?? would let
  // through.
  const question = state.question || l10n.feedbackFormHeader;
  // The rating goes to the bloc before the categories are requested, so that it is already known
  // when they load. Choosing another rating requests them again.
  const rate = (value: number) => {
    track('appFeatureFeedbackValueClick', `feedback_value_${value}`);
    bloc.add(FeedbackEvent.selectRating(value));
    bloc.add(FeedbackEvent.loadFeedbackCategories());
  };
  // Can only run once there is a rating, because the button below has no handler until then.
  const submit = () => {
    // Rating 4 with categories a and b gives "submit_4_a|b"; with no category the label ends in
    // the underscore.
    const label = `submit_${rating}_${selectedCategoryIds.join('|')}`;
    track('appFeatureFeedbackSubmitClick', label, 'feature_feedback', feedbackMessage);
    // Carries no values, since the bloc has already received the rating, the categories and the
    // message through earlier events.
    bloc.add(FeedbackEvent.sendFeedback());
  };
  // The submit button also has no handler while categories load, so feedback cannot go out before
  // the customer has had a chance to see them. The category part stays away if none arrive, and
  // feedback can then be sent without them.
  return (
    <FeedbackSheet
      testID="__feedbackForm__"
      isError={state.isError}
      buttons={
        <>
          <PrimaryButton
            text={l10n.rateAppConfirm}
            isLoading={state.isSending}
            onPressed={rating === undefined || state.isCategoriesLoading ? undefined : submit}
            testID="__feedbackFormSubmitButon__"
          />
          <TertiaryButton
            text={l10n.commonNotNow}
            onPressed={() => {
              track('appFeatureFeedbackNotNowClick', 'not_now');
              sheet.close();
            }}
          />
        </>
      }
    >
      <SectionHeading title={question} />
      <RatingRow question={question} rating={rating} onRate={rate} />
      {rating !== undefined && feedbackCategories.length > 0 && (
        <>
          <SectionHeading
            title={rating === 5 ? l10n.feedbackFormTitleGreat : l10n.feedbackFormTitle}
            subtitle={l10n.feedbackFormSubtitle}
          />
          <CategoryChips
            categories={feedbackCategories}
            selectedIds={selectedCategoryIds}
            onToggled={(id, isSelected) => {
              track('appFeatureFeedbackCategoriesClick', `improve_options_${id}`);
              bloc.add(FeedbackEvent.selectCategory(id, isSelected));
            }}
          />
        </>
      )}
      <FeedbackInputField
        text={feedbackMessage}
        onChanged={(text) => bloc.add(FeedbackEvent.feedbackMessageChanged(text))}
      />
    </FeedbackSheet>
  );
}

/**
 * These values also form the translation keys and the names of the pictures, so another rating
 * needs a text and two pictures, plain and selected.
 */
const ratings = [1, 2, 3, 4, 5] as const;

interface RatingRowProps {
  readonly question: string;
  /**
   * Undefined until the customer chooses, which leaves every face unselected and shows no name
   * below the row.
   */
  readonly rating: number | undefined;
  readonly onRate: (rating: number) => void;
}

function RatingRow({ question, rating, onRate }: RatingRowProps) {
  const l10n = useL10n(L10nTiroHome);
  const { textSuccess } = useColorTheme();
  // Ratings start at one and this array at zero, hence the rating - 1 further down: rating 4 reads
  // names[3].
  const names = ratings.map((value) => l10n[`feedbackRating${value}`]);
  return (
    <View>
      <View role="radiogroup" aria-label={question} style={styles.ratings}>
        {ratings.map((value, index) => (
          <ToggleArea
            key={value}
            role="radio"
            isChecked={value === rating}
            label={names[index]}
            onPress={() => onRate(value)}
            style={styles.face}
          >
            <AssetSvgImage
              package="tiro_home_core"
              name={`assets/images/feedback/rating_${value}${value === rating ? '_selected' : ''}.svg`}
              height={48}
            />
          </ToggleArea>
        ))}
      </View>
      <LiveRegion text={rating === undefined ? undefined : names[rating - 1]}>
        {rating !== undefined && (
          <SarvoText.body2
            textAlign="center"
            color={rating === 5 ? textSuccess : undefined}
            style={styles.rating}
          >
            {names[rating - 1]}
          </SarvoText.body2>
        )}
      </LiveRegion>
    </View>
  );
}

/**
 * The negative margin of a face cancels its padding, so the larger touch area does not change the
 * spacing of the row.
 */
const styles = StyleSheet.create({
  ratings: { flexDirection: 'row', justifyContent: 'space-evenly' },
  /** Tapped around its picture too. */
  face: { padding: spacing.xs, margin: -spacing.xs },
  rating: { marginTop: spacing.s },
});
