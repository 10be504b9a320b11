import type { PdfDocument } from 'kub_pdf';
import { type Color, SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';
import { type PdfSharing, useSharePdf } from './useSharePdf.ts';

interface SharePdfButtonProps extends PdfSharing {
  /** Nothing until it is loaded. */
  readonly pdf: PdfDocument | undefined;
  /** On a coloured bar; red without it. */
  readonly color?: Color;
}

/** Hands a document over to another program, or saves it. */
export function SharePdfButton({ pdf, color, ...events }: SharePdfButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const share = useSharePdf();
  return (
    <SarvoIconButton
      icon="share_social_outline"
      color={color ?? primary}
      label={names.share}
      onPressed={pdf && (() => share(pdf, events))}
    />
  );
}
