/*
 * Loads one document and shows it either in the PDF viewer or as Markdown. loaderOf picks the
 * source from the document's fields, and useLoaded runs the function it returns. The body then
 * goes by what was really loaded: a PdfDocument gets the viewer, a string the Markdown view.
 */
import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import { useState } from 'react';
import { View } from 'react-native';
import { type ServiceLocator, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { spacing } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import type { DocumentDetailScreenArguments } from '../../domain/screens.ts';
import type { UserDocument } from '../../domain/UserDocument.ts';
import type { Content } from '../../infrastructure/attemptContent.ts';
import { documentFiles } from '../../infrastructure/documentFiles.ts';
import { documentsRepository } from '../../infrastructure/documentsRepository.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';

/** One of the customer's documents, to be read. */
export function DocumentDetailScreen({ document }: DocumentDetailScreenArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroContent);
  // The initializer runs once per mount, so the loader stays the same function across renders. It
  // also ties the screen to its first document: another one handed to a mounted screen would
  // change the title but not the loader.
  const [load] = useState(() => loaderOf(di, document));
  const content = useLoaded(load);
  return (
    <SarvoScaffold
      testID="__documentDetailScreen__"
      appBar={<SarvoAppBar title={document.title || l10n.menuDocuments} />}
      body={
        <LoadedView
          content={content}
          screenName="document_detail"
          errorTitle={l10n.tiroContentErrorDocumentLoad}
        >
          {(shown) =>
            shown instanceof PdfDocument ? (
              <KubPdfViewer document={shown} />
            ) : (
              <StickyFooterShadow
                content={
                  <View style={{ padding: spacing.m }}>
                    <ContentMarkdown text={shown} />
                  </View>
                }
              />
            )
          }
        </LoadedView>
      }
    />
  );
}

/**
 * Returns a function instead of starting the request, so that useLoaded decides when to run it.
 */
function loaderOf(di: ServiceLocator, { path, textKey, title, type }: UserDocument) {
  // An empty path marks a text kept under textKey. The type plays no part in this case, and the
  // result is a string.
  if (path === '') {
    const documents = documentsRepository(di);
    return async (): Content<string> => (await documents.getDocumentById(textKey)).map(({ text }) => text);
  }
  // With a path the type decides: "pdf" wraps the bytes, anything else, a missing type included,
  // is decoded as UTF-8. TextDecoder puts replacement characters for malformed bytes here instead
  // of throwing.
  const files = documentFiles(di);
  return async (): Content<string | PdfDocument> =>
    (await files.load(path)).map((bytes) =>
      type === 'pdf' ? PdfDocument.fromBytes(bytes, title) : new TextDecoder().decode(bytes),
    );
}
