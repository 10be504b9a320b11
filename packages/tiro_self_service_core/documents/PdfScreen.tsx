import { KubPdfViewer, type PdfDocument } from 'kub_pdf';
import { err, ok, type Result } from 'neverthrow';
import type { ReactNode } from 'react';
import { Failure } from 'sarvo_shared_core';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { SharePdfButton } from './SharePdfButton.tsx';
import type { PdfSharing } from './useSharePdf.ts';

interface PdfScreenProps extends PdfSharing {
  readonly title: string;
  readonly load: () => Promise<Result<PdfDocument, unknown>>;
  /** Names the screen in analytics. */
  readonly screenName: string;
  /** Given nothing until the customer can read the document. */
  readonly footer?: (pdf: PdfDocument | undefined) => ReactNode;
  readonly testID?: string;
}

/** One document, to be read and saved. */
export function PdfScreen({ title, load, screenName, footer, testID, ...sharing }: PdfScreenProps) {
  const content = useLoaded<PdfDocument>(async () =>
    // The back-end sends nothing while it still makes it.
    (await load()).andThen((pdf) => (pdf.bytes.length > 0 ? ok(pdf) : err(Failure('unexpected')))),
  );
  const share = <SharePdfButton key="share" pdf={content.value} {...sharing} />;
  return (
    <SarvoScaffold
      testID={testID}
      appBar={<SarvoAppBar title={title} actions={[share]} />}
      body={
        <LoadedView content={content} screenName={screenName}>
          {(pdf) => <KubPdfViewer document={pdf} />}
        </LoadedView>
      }
      bottomNavigationBar={footer?.(content.value)}
    />
  );
}
