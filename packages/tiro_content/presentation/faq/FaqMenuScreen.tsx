/*
 * Shows the question categories as rows that unfold, and loads in two steps. The screen first
 * loads the categories; a Category then mounts its Questions on the first tap, and these load
 * their own list. One repository is made by the screen and passed down to both levels. Tapping a
 * question tracks it and opens FaqDetailScreen with the document.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { getFormattedAnalyticsText } from 'sarvo_shared_core';
import { ExpansionHeaderRow, ListDivider } from 'sarvo_ui';
import {
  LoadedView,
  MenuListView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
  useLoaded,
} from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { ContentScreens } from '../../domain/screens.ts';
import type { TextDocument } from '../../domain/TextDocument.ts';
import { type DocumentsRepository, documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { faqRows } from './faqRows.ts';

/** All questions, by group. */
export function FaqMenuScreen() {
  const { di } = useSarvoCore();
  const { menuFaq } = useL10n(L10nTiroContent);
  const documents = documentsRepository(di);
  // Passed on without its object, so the repository's method must not depend on "this".
  const categories = useLoaded(documents.getFaqCategories);
  return (
    <SarvoScaffold
      testID="__faqScreen__"
      appBar={<SarvoAppBar title={menuFaq} />}
      body={
        <LoadedView content={categories} screenName="faq_screen">
          {(items) => (
            <StickyFooterShadow
              content={items.map((category) => (
                <Fragment key={category.subCategoryId}>
                  <Category category={category} documents={documents} />
                  <ListDivider />
                </Fragment>
              ))}
            />
          )}
        </LoadedView>
      }
    />
  );
}

/**
 * The repository comes from the screen, so the categories don't each fetch one from the service
 * locator.
 */
interface CategoryProps {
  readonly category: TextDocument;
  readonly documents: DocumentsRepository;
}

/** Its questions load when it is first opened. */
function Category({ category: { title, subCategoryId }, documents }: CategoryProps) {
  // Turns true on the first tap and is not set back. Closing the row is a tap too, but it changes
  // nothing here, so the questions stay among the row's children and are not asked for anew
  // because of this flag.
  const [wasOpened, setWasOpened] = useState(false);
  return (
    <ExpansionHeaderRow title={title} onTap={() => setWasOpened(true)} testID={`__faq${subCategoryId}__`}>
      {wasOpened && <Questions subCategoryId={subCategoryId} documents={documents} />}
    </ExpansionHeaderRow>
  );
}

/**
 * A component of its own because a hook can't be called conditionally: with useLoaded inside
 * Category, opening the screen would ask for the questions of all categories at once.
 */
function Questions({
  subCategoryId,
  documents,
}: { readonly subCategoryId: string } & Pick<CategoryProps, 'documents'>) {
  const { di, navigator } = useSarvoCore();
  const faqs = useLoaded(() => documents.getFaqDocuments(subCategoryId));
  // The label names the subcategory before the formatted text, so clicks can be told apart by
  // category.
  const open = (document: TextDocument) => {
    di.get(TiroTrackingServiceToken).trackClickEvent({
      category: 'user_action_faq',
      label: `faq_${subCategoryId}_${getFormattedAnalyticsText(document.text)}`,
    });
    void navigator.pushTyped(ContentScreens.FaqDetailScreen, { arguments: { document } });
  };
  // The minimum height keeps an opened row from collapsing while its questions load. The list
  // doesn't scroll by itself, as it lies within the content of the whole page.
  return (
    <View style={{ minHeight: 56 }}>
      <LoadedView content={faqs} screenName="faq_screen">
        {(items) => <MenuListView scrollable={false} items={faqRows(items, open)} />}
      </LoadedView>
    </View>
  );
}
