import { lazyWidget } from 'sarvo_ui';

/** A markdown text in the app's type scale, as high as its content. The parser loads with the first one. */
export const Markdown = lazyWidget(async () => (await import('./MarkdownView.tsx')).MarkdownView);
