import { PrimaryButton, SarvoText, showSarvoOverlay, useColorTheme } from 'sarvo_ui';
import type { Open } from './LinkContext.ts';
import { parseUrl } from './OpenedLink.ts';
import { afterASecond, webPage } from './targets.ts';

/** "/webview?title=…&url=…": only pages that the back-end lists are shown inside the app. */
export const linkedPage: Open = async (context) => {
  const { core, link, resolver } = context;
  const address = link.query('url') ?? '';
  const url = parseUrl(address);
  // What was checked is what opens, not the text that it was read from.
  if (url && (await resolver.isInAllowedDomain(url))) return webPage(url.href, link.query('title'))(context);
  const host = url?.host ?? (address === '' ? '' : 'unknown');
  afterASecond(() =>
    showSarvoOverlay(
      core.navigator,
      (dialog) => <PrimaryButton text="Close" onPressed={() => dialog.close()} />,
      { title: 'Forbidden domain', body: <Host name={host} /> },
    ),
  );
};

function Host({ name }: { readonly name: string }) {
  const { textPrimary } = useColorTheme();
  return (
    <SarvoText.body3 color={textPrimary} textAlign="center">
      {name}
    </SarvoText.body3>
  );
}
