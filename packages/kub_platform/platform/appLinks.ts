/**
 * What a link opens, the best first. Pages for Android's browsers name an app by
 * `intent://pay#Intent;scheme=bank;package=com.bank;end`, which nothing else there understands.
 */
export function appLinks(url: string): readonly string[] {
  const [, address, written] = /^intent:(.*)#Intent;(.*)$/.exec(url) ?? [];
  if (written === undefined) return [url];
  const parts = new URLSearchParams(written.replaceAll(';', '&'));
  const [scheme, page, app] = ['scheme', 'S.browser_fallback_url', 'package'].map((name) => parts.get(name));
  return [
    ...(scheme ? [`${scheme}:${address}`] : []),
    ...(page?.startsWith('https://') ? [page] : []),
    ...(app ? [`market://details?id=${app}`] : []),
  ];
}
