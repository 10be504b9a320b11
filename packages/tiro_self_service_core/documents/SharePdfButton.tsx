import type { PdfDocument } from 'kub_pdf';
import { type Color, SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';
import { useSharePdf } from './useSharePdf.ts';

interface SharePdfButtonProps {
  /** Nothing until it is loaded. */
  readonly pdf: PdfDocument | undefined;
  /** Before the customer goes on in the other program, from which not everybody comes back. */
  readonly onSharing?: () => void;
  readonly onShared?: () => void;
  /** On a coloured bar; red without it. */
  readonly color?: Color;
}

/** Hands a document over to another program, or saves it. */
export function SharePdfButton({ pdf, onSharing, onShared, color }: SharePdfButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const sharePdf = useSharePdf();
  const share = async (document: PdfDocument) => {
    if (await sharePdf(document, onSharing)) onShared?.();
  };
  return (
    <SarvoIconButton
      icon="share_social_outline"
      color={color ?? primary}
      label={names.share}
      onPressed={pdf && (() => void share(pdf))}
    />
  );
}
