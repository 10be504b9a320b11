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

/**
 * Seconds without a piece of any file until those under way count as ones that hang. Networks make longer breaks than one
 * would think, and Firefox hands out nothing of a file that another request is bringing.
 */
const patience = 20;

/** Whether the page itself has got a file. */
const isThere = (file) =>
  performance.getEntriesByName(file).some(({ initiatorType }) => initiatorType !== 'fetch');

/**
 * Waits for the files that the page has asked for, as long as something of them comes: on a slow network, whoever began
 * anew with each try would never have them all. Tells whether there were any, and they came.
 */
async function awaitFiles() {
  const files = [...document.querySelectorAll('script[src^="/_expo/"], link[rel="preload"]')]
    .map(({ src, href }) => src ?? href)
    .filter((file) => performance.getEntriesByName(file).length === 0);
  const hanging = new AbortController();
  let silence = 0;
  const clock = setInterval(() => {
    if (++silence > patience) hanging.abort();
  }, 1000);
  const read = async (file) => {
    // Browsers give what has come so far, and the rest as it comes.
    const { body } = await fetch(file, { signal: hanging.signal });
    const reader = body.getReader();
    while (!(await reader.read()).done) silence = 0;
  };
  const ends = await Promise.allSettled(files.map(read));
  clearInterval(clock);
  // After a while, browsers bring a file that hangs for the request here, and the page goes on waiting for its own.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  return ends.length > 0 && ends.every(({ status }) => status === 'fulfilled') && files.every(isThere);
}

const late = document.querySelector('#late');
let isTrying = false;
late?.addEventListener('click', async (event) => {
  if (!event.target.matches('a')) return;
  // The address alone may bring the same page from the browser's cache, with files that its host no longer has.
  event.preventDefault();
  // Put there anew, the notice goes, and comes back after a while.
  late.parentNode.append(late);
  if (isTrying) return;
  isTrying = true;
  if (!(await awaitFiles())) {
    // What hangs would hold up the rest.
    window.stop();
    await replacePages();
    window.location.reload();
  }
  isTrying = false;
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
