/*
 * Draws the front page of the help centre: a heading with a picture, the top questions, a belt of
 * topics and the contact block. The two lists load apart, each in its own LoadedPart, so one can
 * show its content while the other still shows a placeholder. Rows and topic buttons track an
 * event before they navigate: a question opens FaqItemScreen, a topic opens FaqTopicScreen. The
 * bare import of pictures.ts is needed for its side effect, as it registers the SVG that the
 * heading asks for by name.
 */
import { useTracking } from 'tiro_tracking';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { documentsRepository, type FaqTopic } from '../../infrastructure/documentsRepository.ts';
import '../pictures.ts';
import { useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  ActionBelt,
  AssetSvgImage,
  actionBeltLoadingItems,
  MainHeading,
  SarvoIconButton,
  SarvoPadding,
  SectionDivider,
  SectionTitle,
  spacing,
} from 'sarvo_ui';
import { CircularIconButton, LoadedPart, MenuListView, SarvoAppBar, useLoaded } from 'sarvo_ui_components';
import { ContentScreens } from '../../domain/screens.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContactUsInfo } from '../shared/ContactUsInfo.tsx';
import { HelpPage } from '../shared/HelpPage.tsx';
import { FaqsPlaceholder } from './FaqsPlaceholder.tsx';
import { faqRows } from './faqRows.ts';

/** The questions asked most, all topics, and the ways to a person. */
export function HelpCenterScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const documents = documentsRepository(di);
  // Both getters are handed over bare, so they are called without documents as their receiver and
  // must work without it.
  const topFaqs = useLoaded(documents.getTopFaqs);
  const topics = useLoaded(documents.getFaqTopCategories);
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('helpCenterScreenView'));
  useOnTurnedBack(() => track('helpCenterClickGoBack'));

  const search = () => {
    track('helpCenterClickSearch');
    void navigator.pushTyped(ContentScreens.FaqSearchScreen);
  };
  // The title goes along with the id because the topic's screen shows it as it comes and does not
  // look it up.
  const openTopic = ({ id, title }: FaqTopic) => {
    track('helpCenterClickFaqCategory', { topic: id });
    void navigator.pushTyped(ContentScreens.FaqTopicScreen, { arguments: { subCategoryId: id, title } });
  };
  return (
    <HelpPage
      testID="__helpCenterScreen__"
      onChat={() => track('helpCenterClickChat')}
      appBar={
        <SarvoAppBar
          title={l10n.helpCenter}
          actions={[
            <SarvoIconButton
              key="search"
              icon="search_outline"
              label={l10n.faqSearchHint}
              onPressed={search}
              testID="__searchHelpCenterButton__"
            />,
          ]}
        />
      }
    >
      <MainHeading
        title={l10n.helpCenterTitle}
        subtitle={l10n.helpCenterSubtitle}
        image={
          <AssetSvgImage package="tiro_content" name="assets/help_center_bg.svg" width={104} height={104} />
        }
      />
      <SectionDivider />
      <GroupTitle title={l10n.helpCenterFaqs} />
      <LoadedPart content={topFaqs} screenName={screenName} placeholder={<FaqsPlaceholder />}>
        {(documents) => (
          <MenuListView
            scrollable={false}
            items={faqRows(
              documents,
              (document, index) => {
                // The position counts from zero, so the first question, with id 41, is tracked as
                // 0_41. No topic is added, unlike on the screen of a single topic.
                track('helpCenterClickFaq', { faq: `${index}_${document.id}` });
                void navigator.pushTyped(ContentScreens.FaqItemScreen, { arguments: { document } });
              },
              '__topFaq_',
            )}
          />
        )}
      </LoadedPart>
      <SectionDivider />
      <GroupTitle title={l10n.helpCenterTopics} />
      <SarvoPadding value={spacing.m} bottom>
        <LoadedPart
          content={topics}
          screenName={screenName}
          placeholder={<ActionBelt items={actionBeltLoadingItems} minItemWidth={80} />}
        >
          {(items) => (
            <ActionBelt
              // Room for "Tài khoản và mật khẩu" on two lines.
              minItemWidth={86}
              fixedWidthItems
              items={items.map((topic) => {
                // The id steps in only where key is undefined: a topic with id 12 and no key gets
                // the test id __faqTopicButton_12__, one with the key cards gets
                // __faqTopicButton_cards__.
                const { id, title, key = id, imageUrl } = topic;
                // One handler for the item and for the button drawn as its child, so both track
                // and open the same topic.
                const onPressed = () => openTopic(topic);
                const testID = `__faqTopicButton_${key}__`;
                return {
                  id,
                  label: title,
                  imageUrl,
                  onPressed,
                  testID,
                  child: (
                    <CircularIconButton label={title} imageUrl={imageUrl} onTap={onPressed} testID={testID} />
                  ),
                };
              })}
            />
          )}
        </LoadedPart>
      </SarvoPadding>
      <ContactUsInfo onTap={() => track('helpCenterClickContactUs')} />
    </HelpPage>
  );
}

/** In line with the rows under it. */
const GroupTitle = ({ title }: { readonly title: string }) => (
  <SarvoPadding value={spacing.xs} left>
    <SectionTitle title={title.toUpperCase()} />
  </SarvoPadding>
);

/**
 * Given to both LoadedParts. It can stand below the component because it is read only at render,
 * when the module has already run.
 */
const screenName = 'help_center_screen';
