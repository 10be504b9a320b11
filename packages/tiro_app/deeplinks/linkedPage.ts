import { showNotice } from 'sarvo_ui';
import { L10nTiroApp as l10n } from '../l10n/L10nTiroApp.ts';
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
    showNotice(core.navigator, { title: l10n.forbiddenDomain, text: host, button: l10n.close }),
  );
};
