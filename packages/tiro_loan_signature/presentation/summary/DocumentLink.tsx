import { useNavigator } from 'sarvo_core';
import { SarvoText, SarvoTextSpan, spacing, useColorTheme } from 'sarvo_ui';
import { Screens } from 'tiro_domain';

interface DocumentLinkProps {
  /** Of a PDF. */
  readonly url: string;
  /** Of the screen that shows it. */
  readonly title: string;
  readonly link: string;
  /** What the sentence says around the link. */
  readonly before?: string;
  readonly after?: string;
}

/** A sentence that leads to a document. */
export function DocumentLink({ url, title, link, before, after }: DocumentLinkProps) {
  const navigator = useNavigator();
  const { textInfo, textSecondary } = useColorTheme();
  const open = () => void navigator.pushTyped(Screens.PdfFullScreen, { arguments: { url, title } });
  return (
    <SarvoText.body2 color={textSecondary} style={{ padding: spacing.m }}>
      {before}
      <SarvoTextSpan.body2 color={textInfo} onPress={open}>
        {link}
      </SarvoTextSpan.body2>
      {after}
    </SarvoText.body2>
  );
}
