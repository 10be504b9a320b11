/*
 * Lists the customer's documents and opens the one that is tapped. LoadedView stands between the
 * request and the list, so the rows are built from loaded items, and an empty list gives way to a
 * picture with a text. A tap is tracked and then hands the whole document to the detail screen,
 * which therefore needs no lookup of its own.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { getFormattedAnalyticsText } from 'sarvo_shared_core';
import { SarvoIcon, useColorTheme } from 'sarvo_ui';
import { LoadedView, MenuListView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { ContentScreens } from '../../domain/screens.ts';
import type { UserDocument } from '../../domain/UserDocument.ts';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { IconWithText } from '../shared/IconWithText.tsx';

/**
 * Keyed by document type. A document without a type takes "other" and so gets "documents_outline";
 * a new type needs an entry here for the lookup in the rows to compile.
 */
const icons = { pdf: 'pdf_outline', md: 'markdown_outline', other: 'documents_outline' } as const;

/** The customer's own documents. */
export function DocumentsMenuScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  const { primary } = useColorTheme();
  // The method is handed over without its object, so it has to work without "this".
  const documents = useLoaded(documentsRepository(di).getUserProfileDocuments);
  // The title is put through the analytics formatter for the label, while the document travels on
  // unchanged.
  const open = (document: UserDocument) => {
    di.get(TiroTrackingServiceToken).trackClickEvent({
      category: 'user_action_documents',
      label: getFormattedAnalyticsText(document.title),
    });
    void navigator.pushTyped(ContentScreens.DocumentDetailScreen, { arguments: { document } });
  };
  return (
    <SarvoScaffold
      testID="__documentsMenuScreen__"
      appBar={<SarvoAppBar title={l10n.menuDocuments} />}
      body={
        <LoadedView
          content={documents}
          screenName="documents_menu"
          errorTitle={l10n.tiroContentErrorDocumentLoad}
        >
          {(items) =>
            items.length === 0 ? (
              <IconWithText asset="assets/no_documents.svg" text={l10n.documentsEmpty} />
            ) : (
              <MenuListView
                scrollable
                items={items.map((document, index) => ({
                  icon: <SarvoIcon name={icons[document.type ?? 'other']} size={22} color={primary} />,
                  title: document.title,
                  onTap: () => open(document),
                  testID: `__document${index}__`,
                }))}
              />
            )
          }
        </LoadedView>
      }
    />
  );
}
