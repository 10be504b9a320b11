import type { HtmlDocumentProps } from './HtmlDocumentProps.ts';

/** A page of the back-end's. It runs no scripts and leads nowhere. */
export function HtmlDocument({ title, html }: HtmlDocumentProps) {
  return <iframe title={title} srcDoc={html} sandbox="" style={{ flex: 1, border: 0 }} />;
}
