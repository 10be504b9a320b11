/**
 * Where a script is missing for a moment, its host may answer with the page, and browsers may keep that for a year.
 * Tells whether it was so, and the script is there now.
 */
async function replacePages() {
  const isPage = async (script, cache) => {
    const reply = await fetch(script.src, { cache, signal: AbortSignal.timeout(5000) });
    return /html/.test(reply.headers.get('content-type'));
  };
  const scripts = [...document.querySelectorAll('script[src^="/_expo/"]')];
  const replace = async (script) =>
    (await isPage(script, 'force-cache')) && !(await isPage(script, 'reload'));
  const replaced = await Promise.all(scripts.map((script) => replace(script).catch(() => false)));
  return replaced.includes(true);
}

// The address alone may bring the same page from the browser's cache, with files that its host no longer has.
document.querySelector('#late a')?.addEventListener('click', async (event) => {
  event.preventDefault();
  // What hangs would hold up the rest.
  window.stop();
  await replacePages();
  window.location.reload();
});

// Only the app's first file asks for the others again. Where the network has lost that one, the page loads anew, once.
window.addEventListener('load', async () => {
  if ('__loadBundleAsync' in window) return;
  const isReplaced = await replacePages();
  const [navigation] = performance.getEntriesByType('navigation');
  const isHostThere = () =>
    fetch('/', { cache: 'no-store' }).then(
      (reply) => reply.ok,
      () => false,
    );
  if (isReplaced || (navigation?.type !== 'reload' && (await isHostThere()))) window.location.reload();
});
