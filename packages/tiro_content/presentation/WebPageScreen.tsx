import { useDependency } from 'sarvo_core';
import { isOnHost, WebPages } from 'sarvo_shared_core';
import { type WebViewArguments, WebViewScreen } from 'sarvo_ui_components';

/** Any page that a link leads to. Those of others are asked for over a secure connection only. */
export function WebPageScreen(page: WebViewArguments) {
  const { ownHosts } = useDependency(WebPages);
  const isOwn = URL.canParse(page.url) && isOnHost(new URL(page.url), ownHosts);
  const url = isOwn ? page.url : page.url.replace(/^http:/i, 'https:');
  return <WebViewScreen arguments={{ ...page, url }} />;
}
