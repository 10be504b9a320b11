/** Starts the app anew, if its host answers: a page that can't be loaded would leave nothing. */
export async function reloadPage(): Promise<void> {
  const signal = AbortSignal.timeout(5000);
  const isThere = await fetch('/', { method: 'HEAD', cache: 'no-store', signal }).then(
    (response) => response.ok,
    () => false,
  );
  if (isThere) window.location.reload();
}
