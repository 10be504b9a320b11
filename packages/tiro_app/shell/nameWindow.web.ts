import { languageTag, Messages } from 'sarvo_l10n';

/** Pages come in several steps. */
const settling = 200;

/**
 * Names the browser's tab after the page in front, and tells screen readers the app's language. The history keeps these
 * names: only texts of the app itself get there, never a name, a number or a message.
 */
export async function nameWindow(): Promise<void> {
  const { L10nTiroUi } = await import('tiro_ui/texts');
  await Messages.ready();
  const show = () => {
    const { appTitle } = L10nTiroUi;
    const title = titlesInView().findLast((text) => Messages.isOwn(text));
    document.title = title === undefined || title === appTitle ? appTitle : `${title} - ${appTitle}`;
    document.documentElement.lang = languageTag(Messages.locale);
  };
  let isDue = false;
  const showSoon = () => {
    if (isDue) return;
    isDue = true;
    setTimeout(() => {
      isDue = false;
      show();
    }, settling);
  };
  show();
  Messages.subscribe(show);
  new MutationObserver(showSoon).observe(document.body, { childList: true, subtree: true });
}

/** Pages below are out of sight, except under a dialog. A title may also be a picture. */
function titlesInView(): string[] {
  const titles = [...document.querySelectorAll('h1')].filter((title) => title.checkVisibility());
  return titles.map((title) => title.textContent.trim()).filter((text) => text !== '');
}
