import type { XmlElement } from './XmlElement.ts';

/**
 * What phones read otherwise: a lone "&" or "]]>" is text to them, and they know no entities of the document's own. All
 * else that could be mistaken for these is taken as it stands.
 */
const different =
  /<!\[CDATA\[[\s\S]*?\]\]>|<!--[\s\S]*?-->|<!DOCTYPE[^[>]*(\[[\s\S]*?\]\s*)?>|\]\]>|&(?!#?\w)/g;

function asBrowsersWant(part: string): string {
  if (part === '&') return '&amp;';
  if (part === ']]>') return ']]&gt;';
  return part.startsWith('<!DOCTYPE') ? '' : part;
}

/** The browser's own parser. It runs and loads nothing of what it reads. */
export function parseXml(content: string): XmlElement {
  const text = content.replace(different, asBrowsersWant);
  const document = new DOMParser().parseFromString(text, 'text/xml');
  // The browser's own is of some namespace, an element of the lender's is not.
  const error = Array.from(document.getElementsByTagName('parsererror')).find((it) => it.namespaceURI);
  if (error) throw new SyntaxError(error.textContent ?? '');
  document.normalize();
  return document.documentElement;
}
