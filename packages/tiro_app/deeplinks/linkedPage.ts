import type { ServiceLocator } from 'sarvo_core';
import { IEnumerationsRepository } from 'sarvo_shared_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroApp as l10n } from '../l10n/L10nTiroApp.ts';
import type { Open } from './DeeplinkContext.ts';
import { parseUrl } from './OpenedDeeplink.ts';
import { afterASecond, webPage } from './targets.ts';

/** "/webview?title=…&url=…": only pages that the back-end lists are shown inside the app. */
export const linkedPage: Open = async (context) => {
  const { core, link } = context;
  const address = link.query('url') ?? '';
  const url = parseUrl(address);
  // What was checked is what opens, not the text that it was read from.
  if (url && (await isInAllowedDomain(core.di, url))) return webPage(url.href, link.query('title'))(context);
  const host = url?.host ?? (address === '' ? '' : 'unknown');
  afterASecond(() =>
    showNotice(core.navigator, { title: l10n.forbiddenDomain, text: host, button: l10n.close }),
  );
};

/** Whether the back-end lists the page's host, or one that it belongs to. */
async function isInAllowedDomain(di: ServiceLocator, url: URL): Promise<boolean> {
  // A name before the host only looks like one.
  if (url.protocol !== 'https:' || url.username !== '' || url.password !== '') return false;
  const list = await di.get(IEnumerationsRepository).getDeeplinkDomainsWhitelist();
  const domains = list.unwrapOr(undefined)?.items?.map(({ key }) => key?.toLowerCase()) ?? [];
  return domains.some((domain) => domain && (url.host === domain || url.host.endsWith(`.${domain}`)));
}
