/*
 * Shows a question with its answer, lets the customer say whether it helped, and offers the
 * contact details below. The vote lives in a FaqVote bloc owned by this screen: the chips send a
 * choice to it, and its state decides which chip looks selected. Opening, voting, going to the
 * contacts and turning back are tracked with the same place. Turning back also tells the bloc to
 * keep the vote.
 */
import { KubStorageProvider } from 'kub_storage';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOnOpened, useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, SarvoIcon, SarvoText, SelectableChip, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { TiroTrackingServiceToken, useTracking } from 'tiro_tracking';
import { FaqVote } from '../../application/FaqVote.ts';
import type { FaqItemArguments } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { FaqVotes } from '../../infrastructure/FaqVotes.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContactUsInfo } from '../shared/ContactUsInfo.tsx';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';

/** A question, its answer, and whether that helped. */
export function FaqItemScreen({ document: { id, subCategoryId, title, text } }: FaqItemArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const { track } = useTracking(contentEvents);
  // Shared by the content events of this screen so that they can be matched: question a7 in
  // subcategory s2 gives "a7_s2".
  const place = { faq: `${id}_${subCategoryId}` };
  useOnOpened(() => track('faqDetailScreenView', place));
  // Built in a function so that the screen makes one bloc for itself and not a new one per render.
  // The callback reports a vote as an analytics event of its own, such as
  // "faq_a7_helpful_vote_yes", apart from the click events that choose sends.
  const bloc = useOwnBloc(
    () =>
      new FaqVote(new FaqVotes(di.get(KubStorageProvider)), id, (vote) =>
        di.get(TiroTrackingServiceToken).trackAnalyticsEvent({
          action: 'click',
          category: 'user_action_faq',
          label: `faq_${id}_helpful_vote_${vote ? 'yes' : 'no'}`,
        }),
      ),
  );
  // The one place on this screen that calls keep. A choice is passed to the bloc right away, but
  // keeping it is left until the customer turns back.
  useOnTurnedBack(() => {
    track('faqDetailClickGoBack', place);
    bloc.keep();
  });
  // Compared with true and with false below, not just tested for truth, so that neither chip is
  // selected while there is no vote.
  const vote = useBloc(bloc);
  // Tracks each tap, also one on the chip that is already selected; what the choice does to the
  // vote is left to the bloc.
  const choose = (isHelpful: boolean) => {
    track(isHelpful ? 'faqDetailClickHelpfulYes' : 'faqDetailClickHelpfulNo', place);
    bloc.choose(isHelpful);
  };
  return (
    <SarvoScaffold
      testID="__faqItemScreen__"
      appBar={<SarvoAppBar title={l10n.helpCenterDetail} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading title={title} />
              <View style={styles.text}>
                <ContentMarkdown text={text} />
              </View>
              <View style={styles.question}>
                <SarvoText.subtitle2 textAlign="center">{l10n.helpCenterQuestion}</SarvoText.subtitle2>
                <View style={styles.answers}>
                  <SelectableChip
                    isSelected={vote === true}
                    onTap={() => choose(true)}
                    label={l10n.helpCenterAnswerYes}
                    leading={<SarvoIcon name="thumbs_up_outline" size={16} />}
                    testID="__faqItemVoteYes__"
                  />
                  <SelectableChip
                    isSelected={vote === false}
                    onTap={() => choose(false)}
                    label={l10n.helpCenterAnswerNo}
                    leading={<SarvoIcon name="thumbs_down_outline" size={16} />}
                    testID="__faqItemVoteNo__"
                  />
                </View>
              </View>
              <ContactUsInfo onTap={() => track('faqDetailClickContactUs', place)} />
            </>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: spacing.m },
  question: { gap: spacing.m, padding: spacing.l },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: spacing.m },
});
