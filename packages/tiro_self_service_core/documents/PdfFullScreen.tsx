/*
 * Loads a PDF from an address given as an argument and shows it in a `PdfScreen`, with a button
 * for agreeing if that is wanted. The button stays without an action until `PdfScreen` hands its
 * footer the loaded document. Pressing it closes the screen with `true`.
 */
import { PdfDocument } from 'kub_pdf';
import { useDependency, useEntry } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { useL10n } from 'sarvo_l10n';
import { Failure, Logger, WebPages } from 'sarvo_shared_core';
import { FooterButton } from 'sarvo_ui';
import type { PdfFullScreenArgument } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { PdfScreen } from './PdfScreen.tsx';

/** A document that lies anywhere, to be read and saved, and perhaps agreed to. */
export function PdfFullScreen({ url, title, showAgreeButton = false }: PdfFullScreenArgument) {
  const logger = useDependency(Logger);
  const { site } = useDependency(WebPages);
  const { iAgree } = useL10n(L10nTiroSelfService);
  const { close } = useEntry();
  // A relative `url`, such as "/terms.pdf", is resolved against `site`; a full address is used as
  // it is.
  const load = () =>
    attempt(() => PdfDocument.fromURL(new URL(url, site).href, title), {
      unexpected: Failure('unexpected'),
      logger,
      message: 'Unexpected error in loading a document',
    });
  return (
    <PdfScreen
      title={title}
      load={load}
      screenName="pdf_full_screen"
      footer={(pdf) =>
        showAgreeButton && (
          // Nobody agrees to what they could not see.
          <FooterButton text={iAgree} onPressed={pdf && (() => close(true))} />
        )
      }
    />
  );
}
