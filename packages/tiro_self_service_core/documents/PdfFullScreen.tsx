import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import { useDependency } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { PdfFullScreenArgument } from 'tiro_domain';
import { SharePdfButton } from './SharePdfButton.tsx';

/** A document that lies anywhere, to be read and saved. */
export function PdfFullScreen({ url, title }: PdfFullScreenArgument) {
  const logger = useDependency(Logger);
  const content = useLoaded(() =>
    attempt(() => PdfDocument.fromURL(url, title), {
      unexpected: Failure('unexpected'),
      logger,
      message: 'Unexpected error in loading a document',
    }),
  );
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} actions={[<SharePdfButton key="share" pdf={content.value} />]} />}
      body={
        <LoadedView content={content} screenName="pdf_full_screen">
          {(pdf) => <KubPdfViewer document={pdf} />}
        </LoadedView>
      }
    />
  );
}
