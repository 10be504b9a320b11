// First of all: it brings what loads the other files.
import 'expo';
import { registerRootComponent } from 'expo';
import { wakeStorage } from 'kub_storage/wake';
import type { ComponentType } from 'react';
import { keepAskingForCode } from 'sarvo_core/missingCode';
import { attempt, createRoot } from './Root.tsx';

/** The page shows the splash by itself (`public/index.html`), until React has something better to draw. */
export async function showApp(startApp: () => Promise<ComponentType>): Promise<void> {
  keepAskingForCode();
  wakeStorage();
  await backToWaitingTab();
  const start = async () => {
    await bringWhatIsMissing();
    return startApp();
  };
  const starting = pageIsRead().then(() => {
    fetchFirstPage();
    return attempt(start);
  });
  // They get ready while the rest is on its way.
  void import('react-dom/client');
  bringWhatIsMissing().catch(() => {}); // The start tries again.
  registerRootComponent(createRoot(start, await starting));
}

/** By then the scripts that the page names have run, and need not be asked for again. */
function pageIsRead(): Promise<unknown> {
  return new Promise((resolve) => {
    document.addEventListener('DOMContentLoaded', resolve, { once: true });
    if (document.readyState === 'complete') resolve(undefined);
    else window.addEventListener('load', resolve, { once: true });
  });
}

async function bringWhatIsMissing(): Promise<void> {
  const isOld = !('any' in AbortSignal && 'canParse' in URL && 'withResolvers' in Promise);
  await Promise.all([
    'Temporal' in globalThis || import('temporal-polyfill/global'),
    isOld && import('kub_platform/olderBrowsers'),
  ]);
}

/** A release's page lists what the first screen needs. It comes after the app, which it would slow down. */
function fetchFirstPage(): void {
  for (const link of document.querySelectorAll<HTMLLinkElement>('link[data-next]')) link.rel = 'preload';
}

/** Whoever comes back from another firm's page goes on in the tab that they left for it. A second app would lock both. */
async function backToWaitingTab(): Promise<void> {
  const { pathname, href } = window.location;
  if (!/^\/[a-z]+\/result\//.test(pathname)) return;
  const { passToWaitingTab } = await import('kub_platform/waitingTab');
  if (!(await passToWaitingTab(href))) return;
  window.close();
  // The tab runs on for a moment, in which no app needs to start.
  if (window.closed) await new Promise(() => {});
  // Not every browser closes it.
  window.history.replaceState(null, '', '/');
}
