/*
 * Shows the questions of one help topic as a list, with a search button in the bar and the contact
 * block below. The id from the route arguments drives both the load and the tracking, while the
 * title is shown as given, so the bar is filled before the questions arrive. LoadedPart takes the
 * load and its placeholder and hands the loaded questions to faqRows. A tapped row or the search
 * button first tracks its event and then pushes the next screen.
 */
import { useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoIconButton } from 'sarvo_ui';
import { LoadedPart, MenuListView, SarvoAppBar, useLoaded } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { ContentScreens, type FaqTopicArguments } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContactUsInfo } from '../shared/ContactUsInfo.tsx';
import { HelpPage } from '../shared/HelpPage.tsx';
import { FaqsPlaceholder } from './FaqsPlaceholder.tsx';
import { faqRows } from './faqRows.ts';

/** The questions of one topic. */
export function FaqTopicScreen({ subCategoryId, title }: FaqTopicArguments) {
  const { di, navigator } = useSarvoCore();
  const { faqSearchHint } = useL10n(L10nTiroContent);
  const faqs = useLoaded(() => documentsRepository(di).getFaqDocuments(subCategoryId));
  const { track } = useTracking(contentEvents);
  // Shared by the events that carry the topic alone; a tapped question builds its own value below.
  const topic = { topic: subCategoryId };
  useOnOpened(() => track('faqCategoryScreenView', topic));
  useOnTurnedBack(() => track('faqCategoryClickGoBack', topic));

  const search = () => {
    track('faqCategoryClickSearch', topic);
    void navigator.pushTyped(ContentScreens.FaqCategorySearchScreen, {
      arguments: { topicId: subCategoryId },
    });
  };
  return (
    <HelpPage
      testID="__faqTopicScreen__"
      onChat={() => track('faqCategoryClickChat')}
      appBar={
        <SarvoAppBar
          title={title}
          actions={[
            <SarvoIconButton
              key="search"
              icon="search_outline"
              label={faqSearchHint}
              onPressed={search}
              testID="__searchHelpCenterButton__"
            />,
          ]}
        />
      }
    >
      <LoadedPart content={faqs} screenName="faq_topic_screen" placeholder={<FaqsPlaceholder />}>
        {(items) => (
          <MenuListView
            scrollable={false}
            items={faqRows(items, (document, index) => {
              // The position counts from zero: the third question, with id 41 in topic 5, is
              // tracked as 2_41_5.
              track('faqCategoryClickFaq', { faq: `${index}_${document.id}_${subCategoryId}` });
              // The whole document goes along as the argument, not just its id.
              void navigator.pushTyped(ContentScreens.FaqItemScreen, { arguments: { document } });
            })}
          />
        )}
      </LoadedPart>
      <ContactUsInfo onTap={() => track('faqCategoryClickContactUs', topic)} />
    </HelpPage>
  );
}
