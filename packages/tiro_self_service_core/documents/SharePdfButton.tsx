import type { PdfDocument } from 'kub_pdf';
import { SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';
import { sharePdf } from './sharePdf.ts';

interface SharePdfButtonProps {
  /** Nothing until it is loaded. */
  readonly pdf: PdfDocument | undefined;
  readonly onShared?: () => void;
}

/** Hands a document over to another program, or saves it. */
export function SharePdfButton({ pdf, onShared }: SharePdfButtonProps) {
  const names = useControlNames();
  const { primary } = useColorTheme();
  const share = async (document: PdfDocument) => {
    await sharePdf(document);
    onShared?.();
  };
  return (
    <SarvoIconButton
      icon="share_social_outline"
      color={primary}
      label={names.share}
      onPressed={pdf && (() => void share(pdf))}
    />
  );
}
