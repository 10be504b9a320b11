import { KubPdfViewer, PdfDocument } from 'kub_pdf';
import { useDependency, useEntry } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { useL10n } from 'sarvo_l10n';
import { Failure, Logger, WebPages } from 'sarvo_shared_core';
import { HorizontalButtonsLayout, PrimaryButton } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { PdfFullScreenArgument } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { SharePdfButton } from './SharePdfButton.tsx';

/** A document that lies anywhere, to be read and saved, and perhaps agreed to. */
export function PdfFullScreen({ url, title, showAgreeButton = false }: PdfFullScreenArgument) {
  const logger = useDependency(Logger);
  const { site } = useDependency(WebPages);
  const { iAgree } = useL10n(L10nTiroSelfService);
  const { close } = useEntry();
  const content = useLoaded(() =>
    attempt(() => PdfDocument.fromURL(new URL(url, site).href, title), {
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
      bottomNavigationBar={
        showAgreeButton && (
          <HorizontalButtonsLayout
            primaryButton={
              // Nobody agrees to what they could not see.
              <PrimaryButton text={iAgree} onPressed={content.value && (() => close(true))} />
            }
          />
        )
      }
    />
  );
}
