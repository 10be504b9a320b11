/**
 * A script for pages of providers, which stay in the web view. Phones ask once for the app, not for each page,
 * so that pages of other hosts have to be refused camera and microphone inside the page.
 */
export function guardDevices(ownHosts: readonly string[]): string {
  return `(() => {
    const isOwn = ${JSON.stringify(ownHosts)}.some(
      (host) => location.hostname === host || location.hostname.endsWith('.' + host));
    if (isOwn || !navigator.mediaDevices) return;
    const refuse = () => Promise.reject(new DOMException('Not allowed here', 'NotAllowedError'));
    for (const name of ['getUserMedia', 'getDisplayMedia'])
      Object.defineProperty(Object.getPrototypeOf(navigator.mediaDevices), name, { value: refuse });
    for (const name of ['getUserMedia', 'webkitGetUserMedia'])
      Object.defineProperty(Object.getPrototypeOf(navigator), name, { value: undefined });
  })();
  true;`;
}
