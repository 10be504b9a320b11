import { languageTag, Messages } from 'sarvo_l10n';

/** Names the browser's tab in the app's language, and tells screen readers which that is. */
export async function nameWindow(): Promise<void> {
  const { L10nTiroUi } = await import('tiro_ui/texts');
  await Messages.ready();
  const show = () => {
    document.title = L10nTiroUi.appTitle;
    document.documentElement.lang = languageTag(Messages.locale);
  };
  show();
  Messages.subscribe(show);
}
