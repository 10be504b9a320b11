/*
 * Searches the questions of all topics through the back-end. FaqSearchPage reports the text, the
 * screen keeps it when it is empty or long enough, and a non-empty one mounts Results, which sends
 * the request. The topics load separately into a Loader that the screen owns and Results merely
 * reads, so they outlast the single searches and their absence doesn't hold up the answers.
 */
import { useState } from 'react';
import { Loader } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LoadedView, useLoaded, useReload } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { ContentScreens } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { documentsRepository, type FaqTopic } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { IconWithText } from '../shared/IconWithText.tsx';
import { FaqSearchPage, FoundFaqs } from './FaqSearchPage.tsx';
import { groupFaqs } from './groupFaqs.ts';

/**
 * Shorter texts are not searched for: "em" is passed over, "emi" goes through.
 */
const shortestSearch = 3;

/** Searches all questions. */
export function FaqSearchScreen() {
  const { di } = useSarvoCore();
  const { faqSerachProposal } = useL10n(L10nTiroContent);
  const [search, setSearch] = useState('');
  // Held here and not in Results, which is mounted anew for each search and would otherwise load
  // the topics each time.
  const topics = useOwnBloc(() => new Loader<readonly FaqTopic[]>());
  useReload(() => void topics.load(() => documentsRepository(di).getFaqTopCategories()));
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('helpCenterSearchScreenView'));
  return (
    <FaqSearchPage
      name="faqSearchScreen"
      onSearch={(text) => {
        // A text that is too short leaves the last search standing: cutting "loan" down to "lo"
        // still shows the results for "loan". Clearing the field brings back the proposal.
        if (text === '' || text.length >= shortestSearch) setSearch(text);
      }}
    >
      {search === '' ? (
        <IconWithText asset="assets/faq_search_proposal.svg" text={faqSerachProposal} />
      ) : (
        <Results key={search} search={search} topics={topics} />
      )}
    </FaqSearchPage>
  );
}

interface ResultsProps {
  readonly search: string;
  readonly topics: Loader<readonly FaqTopic[]>;
}

/**
 * Expects a new key for each search, as the screen gives it. The fresh mount starts a new request
 * and leaves no answers of the previous text on the screen.
 */
function Results({ search, topics }: ResultsProps) {
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(contentEvents);
  const found = useLoaded(async () => {
    // The topics are read after this wait, so those that arrive during the search still count. If
    // they come later, this list stays grouped without them.
    const faqs = await documentsRepository(di).searchFaqCategories(search);
    // Without the topics' names the answers are still worth having. Those that come later would move them.
    return faqs.map((items) => groupFaqs(items, topics.state.value ?? []));
  });
  return (
    <LoadedView content={found} screenName="faq_search_screen">
      {(items) => (
        <FoundFaqs
          rows={items.map((item, index) => {
            // Grouping mixes headers with questions. A header becomes a row without a tap handler,
            // and the check leaves just questions for the lines below.
            if ('header' in item) return { title: item.header, isHeader: true };
            const { id, title, subCategoryId } = item;
            const open = () => {
              // The index counts the headers too: with a header at 0, the first question below it
              // is tracked as 1.
              track('helpCenterSearchClickFaq', { faq: `${index}_${id}_${subCategoryId}` });
              void navigator.pushTyped(ContentScreens.FaqItemScreen, { arguments: { document: item } });
            };
            return { title, onTap: open, testID: `__faq_${id}__` };
          })}
        />
      )}
    </LoadedView>
  );
}
