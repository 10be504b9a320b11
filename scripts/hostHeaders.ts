/**
 * What the app's host has to send with each answer. Scripts are the app's own, and pages and calls go only to the hosts
 * that this build knows.
 */
export async function hostHeaders(): Promise<Readonly<Record<string, string>>> {
  // They read the build's variables as they load.
  const { hosts } = await import('../packages/tiro_config/settings/hosts.ts');
  const { webPages } = await import('../packages/tiro_config/settings/webPages.ts');
  const { isLocalBackEnd } = await import('../packages/tiro_config/settings/backEnd.ts');
  const originsOf = (addresses: readonly string[]) =>
    [...new Set(addresses.filter(Boolean).map((address) => new URL(address).origin))].join(' ');
  // Each journey has a local back-end of its own.
  const local = isLocalBackEnd ? ' http://localhost:* http://127.0.0.1:*' : '';
  const called = [
    hosts.apiBaseUrl,
    hosts.identityBaseUrl,
    hosts.flagApiRoot,
    hosts.imageBaseUrl,
    hosts.siteUrl,
    hosts.cardGatewayUrl,
    hosts.testCardGatewayUrl,
    hosts.analyticsUrl,
    hosts.messagesUrl,
    hosts.ipEchoUrl,
    ...(process.env.OTHER_HOSTS ?? '').split(' '),
  ];
  const chat = originsOf([hosts.chatUrl]);
  const allowed = `(self${chat && ` "${chat}"`})`;
  const policy = {
    'default-src': "'self'",
    'script-src': "'self' 'wasm-unsafe-eval'",
    'style-src': "'self' 'unsafe-inline'",
    'img-src': `'self' data: blob: https:${local}`,
    'connect-src': `'self' data: blob: ${originsOf(called)}${local}`,
    'frame-src': `'self' ${originsOf([hosts.chatUrl, webPages.videoPlayer])}${local}`,
    'object-src': "'none'",
    'base-uri': "'none'",
    'form-action': "'none'",
    'frame-ancestors': "'none'",
  };
  return {
    'Content-Security-Policy': Object.entries(policy)
      .map(([name, sources]) => `${name} ${sources}`)
      .join('; '),
    // Or a page that led a customer here could later put another one in its tab. "same-origin" would also cut off the tabs
    // that open from here: the app sees by theirs whether a video call is still held.
    'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
    'Permissions-Policy': `camera=${allowed}, geolocation=(self), microphone=${allowed}`,
    'Referrer-Policy': 'strict-origin-when-cross-origin',
    'X-Content-Type-Options': 'nosniff',
    'Strict-Transport-Security': 'max-age=31536000',
  };
}
