/** Acts as soon as the page is before the customer: now, if it is. Gives what calls it off. */
export function whenInFront(action: () => void): () => void {
  const page = globalThis.document;
  if (page?.visibilityState !== 'hidden') {
    action();
    return () => {};
  }
  const off = new AbortController();
  const onChange = () => {
    if (page.visibilityState === 'hidden') return;
    off.abort();
    action();
  };
  page.addEventListener('visibilitychange', onChange, { signal: off.signal });
  return () => off.abort();
}
