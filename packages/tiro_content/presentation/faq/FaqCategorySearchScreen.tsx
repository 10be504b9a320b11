/*
 * Loads the questions of one topic and filters them on each render by the text that FaqSearchPage
 * reports. A new search changes local state and narrows the loaded list, so filtering itself sends
 * nothing to the back-end. A tapped result is tracked and opened with its whole document.
 */
import { useState } from 'react';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { LoadedView, useLoaded } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { ContentScreens, type FaqCategorySearchArguments } from '../../domain/screens.ts';
import { contentEvents } from '../../infrastructure/contentEvents.ts';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { FaqSearchPage, FoundFaqs } from './FaqSearchPage.tsx';
import { faqRows } from './faqRows.ts';

/** Searches the questions of one topic, on the device. */
export function FaqCategorySearchScreen({ topicId }: FaqCategorySearchArguments) {
  const { di, navigator } = useSarvoCore();
  const [search, setSearch] = useState('');
  const faqs = useLoaded(() => documentsRepository(di).getFaqDocuments(topicId));
  const { track } = useTracking(contentEvents);
  useOnOpened(() => track('faqCategorySearchScreenView'));
  // Looks for the search as one connected piece, ignoring case: "LOAN" finds "Your loan". The
  // empty text is part of every string, so the whole topic shows before anything is typed.
  const has = (text: string) => text.toLowerCase().includes(search.toLowerCase());
  return (
    <FaqSearchPage name="faqCategorySearchScreen" onSearch={setSearch}>
      <LoadedView content={faqs} screenName="faq_category_search_screen">
        {(items) => (
          <FoundFaqs
            rows={faqRows(
              items.filter(({ title, text }) => has(title) || has(text)),
              (document, index) => {
                // The rows are made from the filtered items, so the index tells the place among
                // the results, not within the topic: "2_a7_t1" is index 2, question a7, topic t1.
                track('faqCategorySearchFaqClick', { faq: `${index}_${document.id}_${topicId}` });
                void navigator.pushTyped(ContentScreens.FaqItemScreen, { arguments: { document } });
              },
              '__faq_',
            )}
          />
        )}
      </LoadedView>
    </FaqSearchPage>
  );
}
