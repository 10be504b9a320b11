import type { PdfDocument } from 'kub_pdf';
import { shareFile } from 'kub_platform';
import { SarvoIconButton, useColorTheme, useControlNames } from 'sarvo_ui';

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
    await shareFile({
      path: await document.filePath(),
      name: document.fileName,
      mimeType: 'application/pdf',
    });
    onShared?.();
  };
  return (
    <SarvoIconButton
      icon="share_social_outline"
      iconSize={24}
      color={primary}
      label={names.share}
      onPressed={pdf && (() => void share(pdf))}
    />
  );
}
