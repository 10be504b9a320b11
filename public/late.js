// The address alone may bring the same page from the browser's cache, with files that its host no longer has.
document.querySelector('#late a')?.addEventListener('click', (event) => {
  event.preventDefault();
  window.location.reload();
});

// Only the app's first file asks for the others again. Where the network has lost that one, the page loads anew, once.
window.addEventListener('load', async () => {
  const [navigation] = performance.getEntriesByType('navigation');
  if ('__loadBundleAsync' in window || navigation?.type === 'reload') return;
  const isHostThere = await fetch('/', { cache: 'no-store' }).then(
    (reply) => reply.ok,
    () => false,
  );
  if (isHostThere) window.location.reload();
});
